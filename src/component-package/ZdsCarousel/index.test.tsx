import {fireEvent, render, screen} from '@testing-library/react-native';
import {ZdsText} from '../ZdsText';
import {ZdsCarousel} from '.';

test('where the first item is the narrowest, the last one still has a page of its own', () => {
  const items = ['R5', 'R10', 'R30', 'R50', 'R100', 'R250', 'R500'].map(id => ({id}));
  render(<ZdsCarousel testId="amounts" items={items} itemsPerPage={5} template={({id}) => <ZdsText>{id}</ZdsText>} />);
  const list = screen.getByTestId('amounts');
  fireEvent(screen.getByText('R5'), 'layout', {nativeEvent: {layout: {width: 43}}});
  fireEvent(list, 'layout', {nativeEvent: {layout: {width: 412}}});
  fireEvent(list, 'contentSizeChange', 483, 80);

  expect(screen.queryByText('R500')).toBeNull();
  fireEvent.scroll(list, {nativeEvent: {contentOffset: {x: 71}, layoutMeasurement: {width: 412}}});
  expect(screen.getByText('R500')).toBeVisible();
});

import {render, screen} from '@testing-library/react-native';
import {Text, TextInput} from '.';

test.each([
  ['text', Text],
  ['input', TextInput],
])('a bare %s has the brand face, and no style turns font scaling back on', (_kind, Component) => {
  render(
    <>
      <Component testID="bare" />
      <Component testID="styled" style={{fontSize: 20}} />
    </>,
  );
  expect(screen.getByTestId('bare')).toHaveStyle({fontFamily: 'OrvaneSans-Regular'});
  expect(screen.getByTestId('bare')).toHaveProp('allowFontScaling', false);
  expect(screen.getByTestId('styled')).toHaveProp('allowFontScaling', false);
});

test('a record in the place of a text is left out', () => {
  render(<Text>Balance: {{value: 5} as never}</Text>);
  expect(screen.getByText('Balance:')).toBeOnTheScreen();
});

import {runOnFakeClock, wait} from '@test/clock';
import {NavigationContext} from '@react-navigation/native';
import {render} from '@testing-library/react-native';
import {useLayoutEffect, type ContextType} from 'react';
import {Layer} from '@/core/layout/Layer';
import {isPressMeant} from './movement';
import {useNoteMovement} from './useNoteMovement';

runOnFakeClock();

/** Something to buy, which a late answer changes. */
function Offer({answer}: {answer: string}) {
  const noteMovement = useNoteMovement();
  useLayoutEffect(noteMovement, [noteMovement, answer]);
  return null;
}

const sheet = (content?: React.ReactNode) => <Layer onRequestClose={() => {}}>{content}</Layer>;
const screenThatIs = (isFocused: boolean) => ({isFocused: () => isFocused}) as ContextType<typeof NavigationContext>;

test.each<[string, boolean, (offer: React.ReactNode) => React.ReactNode]>([
  ['on the open screen', false, offer => offer],
  ['in the open sheet', false, offer => sheet(offer)],
  [
    'under a sheet',
    true,
    offer => (
      <>
        {offer}
        {sheet()}
      </>
    ),
  ],
  [
    'under another sheet',
    true,
    offer => (
      <>
        {sheet(offer)}
        {sheet()}
      </>
    ),
  ],
  ['on a covered screen', true, offer => <NavigationContext value={screenThatIs(false)}>{offer}</NavigationContext>],
])('what arrives %s: a press just after it is meant: %s', (_place, isMeant, page) => {
  const drawn = (answer: string) => <>{page(<Offer answer={answer} />)}</>;
  const {rerender, unmount} = render(drawn('before'));
  wait(400);
  rerender(drawn('after'));
  wait(200);
  expect(isPressMeant()).toBe(isMeant);
  unmount();
  wait(1000);
});

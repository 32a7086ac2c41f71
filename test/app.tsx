// The whole app in a component test, on a fake clock, against the stand-in services. Import this first.
import {pass, runOnFakeClock} from './clock';
import {keepSessionOf, type DemoName} from './session';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Dimensions} from 'react-native';
import type {ReactTestRendererJSON} from 'react-test-renderer';
import {App} from '@/app/App';
import {navigateByName, navigationRef} from '@/core/navigation/navigationRef';
import type {IRoutes, IRoutesStack} from '@/core/navigation/routeNames';
import {useAppRating} from '@/shell/rating/appRating';

export {pass};

runOnFakeClock();
beforeEach(() => {
  // What one test bought would have the next one asked for a rating.
  useAppRating.setState(useAppRating.getInitialState());
  const window = {width: 400, height: 850, scale: 2, fontScale: 1};
  Dimensions.set({window, screen: window});
});

/** Nobody presses what he has not read, and the app sells nothing to those who do. */
export const read = () => act(() => jest.advanceTimersByTimeAsync(500));

export async function goTo(stack: IRoutesStack, name: IRoutes, params?: object) {
  act(() => navigateByName(stack, {screen: name, params}));
  await pass();
}

type Part = ReactTestRendererJSON | ReactTestRendererJSON[] | string | null;

/** What a part of the screen says, line by line, also to those who cannot see it. */
function wordsOf(part: Part): string[] {
  if (Array.isArray(part)) return part.flatMap(wordsOf);
  if (typeof part === 'string') return [part];
  if (!part || part.props['aria-hidden']) return [];
  const inside = (part.children ?? []).flatMap(wordsOf);
  if (part.type === 'Text') return [inside.join('')];
  const label = part.props['aria-label'] ?? part.props.accessibilityLabel;
  return label && !inside.includes(label) ? [label, ...inside] : inside;
}

/** Starts the app. A failed look-up then prints what the screen says, not the app's whole tree. */
export function startApp() {
  const app = render(<App />);
  const {toJSON} = app;
  Object.assign(app, {toJSON: () => wordsOf(toJSON())});
}

/** Starts the app signed in, and opens a screen above the home. */
export async function openAs(who: DemoName, ...target: Parameters<typeof goTo> | []) {
  keepSessionOf(who);
  startApp();
  await pass();
  if (target.length !== 0) await goTo(...target);
}

/** Reads, presses the uppermost button of that name, `times` in quick succession, and waits for what follows. */
export async function press(name: string | RegExp, times = 1) {
  await read();
  const button = screen.getAllByRole('button', {name}).at(-1)!;
  for (let count = 0; count < times; count++) fireEvent.press(button);
  await pass();
}

/** Flips the switch of that name, `times` in quick succession, and waits for what follows. */
export async function flip(name: string, times = 1) {
  for (let count = 0; count < times; count++) fireEvent.press(screen.getByRole('switch', {name}));
  await pass();
}

/** Types into the uppermost field with that label. */
export const typeInto = (label: string, text: string) =>
  fireEvent.changeText(screen.getAllByLabelText(label).at(-1)!, text);

/** Types into the uppermost field with that label key by key, as people do; "<" is Backspace. */
export function typeKeys(label: string | RegExp, keys: string) {
  for (const key of keys) {
    const field = screen.getAllByLabelText(label).at(-1)!;
    const text = String(field.props.value ?? '');
    fireEvent(field, 'keyPress', {nativeEvent: {key: key === '<' ? 'Backspace' : key}});
    fireEvent.changeText(field, key === '<' ? text.slice(0, -1) : text + key);
  }
}

export const currentRoute = () => navigationRef.getCurrentRoute();
export const currentScreen = () => currentRoute()?.name;

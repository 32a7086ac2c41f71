// For parts that no route shows: a screen of the whole app that holds whatever a test gives it. Import this first.
import {openAs, pass} from './app';
import type {DemoName} from './session';
import {act} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {navigate} from '@/core/navigation/navigationRef';

let mockGuest: ReactNode;

jest.mock('@/shell/NotFoundScreen', () => ({NotFoundScreen: () => mockGuest}));

/** Shows `guest` above the current screen of the running app. */
export async function show(guest: ReactNode) {
  mockGuest = guest;
  act(() => navigate('NotFoundScreen'));
  await pass();
}

export async function showAs(who: DemoName, guest: ReactNode) {
  await openAs(who);
  await show(guest);
}

import {sandbox} from './sandbox';
import {signInAs, type DemoName} from './session';
import {act, renderHook} from '@testing-library/react-native';
import type {Change} from '@/core/changes/change';
import {useChange} from '@/core/changes/useChange';
import {dismissLoading} from '@/core/stores/overlay';
import {useErrors} from '@/core/stores/useErrors';
import {useViewState} from '@/core/stores/useViewState';
import {isOperation, type Fault} from '../sandbox/faults';

const REASON = 'Not with this number, says the service';

type Row = {
  change: Change<never, unknown>;
  input: unknown;
  /** The end of the path of the call that changes something. */
  operation: string;
  as: DemoName;
  /** What else the service says when it refuses inside a good status. */
  refusal?: object;
};

/** One entry for the table of an area's changes. Its types see to it that the input fits the change. */
export const row = <Input, Answer>(
  change: Change<Input, Answer>,
  input: Input,
  operation: string,
  as: DemoName,
  refusal?: object,
): Row => ({change: change as Row['change'], input, operation, as, refusal});

const told = () => (useViewState.getState().viewState === 'error' ? useErrors.getState().errorData : undefined);
const textOf = (words: object | undefined) => JSON.stringify(words ?? {});

/**
 * What must hold for whatever changes something at a service. The journal and what the user is told are the judge. How a
 * screen draws an ending of its own needs a test of its own.
 */
export function testChanges(rows: Record<string, Row>) {
  async function start({change, input, operation, as}: Row, fault: Fault) {
    await signInAs(as);
    sandbox.fail(operation, fault);
    const before = sandbox.journal.length;
    const {result, unmount} = renderHook(() => useChange(change));
    let running: ReturnType<typeof result.current.run>;
    await act(async () => void (running = result.current.run(input as never)));
    const calls = () => sandbox.journal.slice(before).filter(({path}) => isOperation(operation, path)).length;
    return {running, unmount, calls, end: () => act(async () => await running)};
  }

  let pauses = 0;
  beforeEach(() => {
    // Nobody spends within half a second after an earlier order has ended.
    pauses += 1000;
    jest.spyOn(performance, 'now').mockImplementation(() => Date.now() + pauses);
    // The change tells the developer's log that it failed, which is what these tests are for.
    jest.spyOn(console, 'warn').mockImplementation(() => {});
  });
  afterEach(() => {
    useViewState.getState().setViewState('root');
    dismissLoading();
  });

  describe.each(Object.entries(rows))('%s', (_name, given) => {
    test('a no inside a good status is a refusal, with the words of the service or of the app', async () => {
      const body = {statusMessage: 'Error', message: REASON, ...given.refusal};
      const {end, calls} = await start(given, {body});
      const ending = await end();
      expect([ending?.kind, calls()]).toEqual(['refused', 1]);
      expect(told()?.title).toBeTruthy();
    });

    test('carried out, but its answer lost: never called a failure, and sent once', async () => {
      const {end, calls} = await start(given, {isCarriedOut: true, status: 504});
      const ending = await end();
      expect([ending?.kind, calls()]).toEqual(['unconfirmed', 1]);
      expect(textOf(told())).not.toMatch(/can['’]t be|could not be|couldn['’]t be|failed|technical/i);
      expect(told()?.title).toBeTruthy();
    });

    test('whoever leaves while it runs is told what became of it', async () => {
      let answer = () => {};
      const {end, unmount} = await start(given, {
        ...(given.change.words?.done ? {} : {body: {statusMessage: 'Error', ...given.refusal}}),
        until: new Promise<void>(resolve => (answer = resolve)),
      });
      unmount();
      answer();
      await end();
      expect(told()).toMatchObject({errorTriggerEvent: 'Done'});
      expect(textOf(told())).toContain(given.change.about?.(given.input as never) ?? '');
    });
  });
}

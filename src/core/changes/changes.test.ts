import {runOnFakeClock} from '@test/clock';
import {onlineManager, QueryObserver} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import {NotSentError, RequestError} from '@/core/gateway/request';
import {pause} from '@/core/helpers/pause';
import {asOfThisPress} from '@/core/interaction/movement';
import {keys} from '@/core/query/keys';
import {queryClient} from '@/core/query/queryClient';
import {announceSignOut} from '@/core/session/signOuts';
import {closeResult, dismissLoading, showResult} from '@/core/stores/overlay';
import {useErrors} from '@/core/stores/useErrors';
import {useViewState} from '@/core/stores/useViewState';
import {carryOut, change, type Change} from './change';
import {SPENDING} from './locks';
import {useChange} from './useChange';

const view = () => useViewState.getState().viewState;
const told = () => (view() === 'error' ? useErrors.getState().errorData : undefined);
const failing = (status?: number, data: unknown = {}) =>
  new RequestError(
    'Request failed',
    status === undefined ? undefined : {status, data, config: {url: '', method: 'post'}},
  );

const renaming = (send: Change<string, unknown>['send'], more: Partial<Change<string, unknown>> = {}) =>
  change({lock: 'name', about: name => `Rename to ${name}`, send, words: {done: () => ({title: 'Renamed.'})}, ...more});

/** A change whose answer comes when the test gives it. */
function held(more?: Partial<Change<string, unknown>>) {
  let answer: (value: unknown) => void = () => {};
  const send = jest.fn(() => new Promise<unknown>(resolve => (answer = resolve)));
  return {
    definition: renaming(send, more),
    send,
    answer: (value: unknown = {ok: true}) => act(async () => answer(value)),
  };
}

const begin = (run: () => unknown) => act(async () => void run());

runOnFakeClock();
beforeEach(() => {
  jest.advanceTimersByTime(500);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  announceSignOut();
  useViewState.getState().setViewState('root');
});
afterEach(() => {
  onlineManager.setOnline(true);
  queryClient.clear();
});

describe('how a change ended', () => {
  const withCause = Object.assign(new Error('sharing'), {cause: failing(400)});

  test.each<[string, unknown, string, string]>([
    ['a good answer', {statusMessage: 'Success'}, 'done', 'Renamed.'],
    ['an empty answer', null, 'done', 'Renamed.'],
    [
      'a no inside a good status',
      {statusMessage: 'Failed', message: 'Insufficient funds'},
      'refused',
      'Insufficient funds',
    ],
    ['a code inside a good status', {statusCode: 402, statusMessage: 'Barred'}, 'refused', 'Barred'],
    ['an order that waits', {statusMessage: 'Pending'}, 'unconfirmed', "We couldn't confirm your change."],
    ['a 402', failing(402, {message: 'Insufficient funds'}), 'refused', 'Insufficient funds'],
    ['a refusal behind an error of the client’s own', withCause, 'refused', 'There seems to be a technical issue.'],
    ['a 500 with a reason', failing(500, {dsResponse: {statusMessage: 'Barred'}}), 'refused', 'Barred'],
    ['a 500 that explains itself', failing(500, {dsResponse: {message: 'No edits left'}}), 'refused', 'No edits left'],
    [
      'a 500 with a stock phrase',
      failing(500, {message: 'Internal Server Error', statusMessage: 'Error'}),
      'unconfirmed',
      "We couldn't confirm your change.",
    ],
    [
      'a 504 that gives a reason',
      failing(504, {message: 'The limit was not changed'}),
      'unconfirmed',
      "We couldn't confirm your change.",
    ],
    ['a 408', failing(408), 'unconfirmed', "We couldn't confirm your change."],
    ['a web page in place of the answer', failing(200, '<html>'), 'unconfirmed', "We couldn't confirm your change."],
    ['no answer', failing(), 'unconfirmed', "We couldn't confirm your change."],
    [
      'a call that never left the phone',
      new NotSentError('no address'),
      'refused',
      'There seems to be a technical issue.',
    ],
    [
      'an error of the app itself',
      new TypeError('undefined is not a function'),
      'unconfirmed',
      "We couldn't confirm your change.",
    ],
  ])('%s', async (_case, answer, kind, title) => {
    const send = async () => {
      if (answer instanceof Error) throw answer;
      return answer;
    };
    const ending = await carryOut(renaming(send), 'Ann');
    expect([ending.kind, 'words' in ending && ending.words?.title]).toEqual([kind, title]);
  });

  test('what the service said of an order that may have been charged is told without its courtesies and gaps', async () => {
    const said = {title: 'Oops!', message: 'Top up first.', description: 'Move to %v tomorrow.'};
    const ending = await carryOut(
      renaming(() => Promise.reject(failing(500, said)), {lock: SPENDING}),
      'Ann',
    );
    const description = 'Top up first.\nCheck your balance before you try again.';
    expect(ending).toMatchObject({kind: 'unconfirmed', words: {description}});
  });

  test('without a network nothing is sent, and the user is told that', async () => {
    onlineManager.setOnline(false);
    const send = jest.fn();
    const ending = await carryOut(renaming(send), 'Ann');
    expect(send).not.toHaveBeenCalled();
    expect(ending).toMatchObject({kind: 'refused', words: {title: 'You are offline.'}});
  });

  test('an empty answer of a service that has its own word for success leaves it open', async () => {
    const ending = await carryOut(
      renaming(async () => ({}), {judge: () => 'done'}),
      'Ann',
    );
    expect(ending.kind).toBe('unconfirmed');
  });
});

describe('telling', () => {
  test('the app’s sheet tells a user who is still there, and names the change to one who has left', async () => {
    const here = held();
    const hook = renderHook(() => useChange(here.definition));
    await begin(() => hook.result.current.run('Ann'));
    await here.answer();
    expect(told()).toMatchObject({title: 'Renamed.'});
    expect(told()?.subDescription).toBeUndefined();
    closeResult();

    await act(() => jest.advanceTimersByTimeAsync(1000));
    await begin(() => hook.result.current.run('Bea'));
    hook.unmount();
    await here.answer();
    expect(told()).toMatchObject({title: 'Renamed.', subDescription: 'Rename to Bea', errorTriggerEvent: 'Done'});
  });

  test('a service’s title that is no text does not keep the outcome from a user who has left', async () => {
    const {definition, answer} = held({words: {done: () => ({title: 5 as never, description: 'Welcome, Ann.'})}});
    const {result, unmount} = renderHook(() => useChange(definition));
    await begin(() => result.current.run('Ann'));
    unmount();
    await answer();
    expect(told()).toMatchObject({title: '5', subDescription: 'Rename to Ann'});
  });

  test('a screen with an ending of its own draws it until it closes it, and the app’s sheet stays away', async () => {
    const {definition, answer} = held();
    const {result} = renderHook(() => useChange(definition, {ownEnding: true, ownLoader: true}));
    let running: ReturnType<typeof result.current.run>;
    await begin(() => (running = result.current.run('Ann')));
    expect(view()).toBe('root');
    await answer();
    expect(await running!).toMatchObject({kind: 'done', isTold: false});
    expect([result.current.ending?.kind, told()]).toEqual(['done', undefined]);
    act(() => result.current.close());
    expect(result.current.ending).toBeUndefined();
  });

  test('a success that the screen itself shows is told only to a user who has left', async () => {
    const {definition, answer} = held();
    const {result, unmount} = renderHook(() => useChange(definition, {ownSuccess: true}));
    await begin(() => result.current.run('Ann'));
    await answer();
    expect(told()).toBeUndefined();

    await act(() => jest.advanceTimersByTimeAsync(1000));
    await begin(() => result.current.run('Bea'));
    await answer({statusMessage: 'Error', message: 'Taken'});
    expect(told()).toMatchObject({title: 'Taken'});
    closeResult();

    await act(() => jest.advanceTimersByTimeAsync(1000));
    await begin(() => result.current.run('Cas'));
    unmount();
    await answer();
    expect(told()).toMatchObject({title: 'Renamed.', subDescription: 'Rename to Cas'});
  });

  test('after a sign-out nothing is told, and the lock is free', async () => {
    const {definition, answer, send} = held();
    const {result} = renderHook(() => useChange(definition));
    await begin(() => result.current.run('Ann'));
    await act(async () => announceSignOut());
    await answer();
    expect([told(), result.current.isBusy]).toEqual([undefined, false]);
    const {result: next} = renderHook(() => useChange(definition));
    await begin(() => next.current.run('Bea'));
    expect(send).toHaveBeenCalledTimes(2);
  });
});

test('one change runs under a lock: any other press sends nothing and brings the loader back until it ends', async () => {
  const first = held({words: {}});
  const second = held();
  const [one, other] = [first, second].map(({definition}) => renderHook(() => useChange(definition)));
  await begin(() => one!.result.current.run('Ann'));
  one!.unmount();
  for (let press = 0; press < 2; press++) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(other!.result.current.isBusy).toBe(true);
    dismissLoading();
    await act(async () => expect(await other!.result.current.run('Bea')).toBeUndefined());
    expect([second.send.mock.calls.length, view()]).toEqual([0, 'loading']);
  }
  await first.answer();
  expect([other!.result.current.isBusy, view()]).toEqual([false, 'root']);
});

test('a press that was made while a change ran, but arrives after its end, sends nothing', async () => {
  const {definition, answer, send} = held({words: {}});
  const {result} = renderHook(() => useChange(definition));
  await begin(() => result.current.run('Ann'));
  const secondTap = asOfThisPress(() => result.current.run('Ann'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await answer();
  await begin(secondTap);
  expect(send).toHaveBeenCalledTimes(1);
  await begin(() => result.current.run('Ann'));
  expect(send).toHaveBeenCalledTimes(2);
});

test('a press that arrives under a result, or after its screen has gone, spends nothing', async () => {
  const {definition, send} = held({lock: SPENDING});
  const {result, unmount} = renderHook(() => useChange(definition));
  showResult({title: 'Paid'});
  await begin(() => result.current.run('Ann'));
  closeResult();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  unmount();
  await begin(() => result.current.run('Ann'));
  expect(send).not.toHaveBeenCalled();
});

test('the end of a change from before a sign-out does not free the lock that the next user’s holds', async () => {
  const send = jest.fn(() => new Promise(done => setTimeout(done, 5000)));
  const press = () => {
    const {result} = renderHook(() => useChange(renaming(send)));
    return begin(() => result.current.run('Ann'));
  };
  await press();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  act(announceSignOut);
  await press();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await press();
  expect(send).toHaveBeenCalledTimes(2);
});

describe('reading anew', () => {
  /** An answer on a screen; `next` is what the service gives from now on. */
  function shown(key: string[], first: unknown) {
    let next = async () => first;
    const observer = new QueryObserver(queryClient, {queryKey: key, queryFn: () => next()});
    const stop = observer.subscribe(() => {});
    return {
      data: () => observer.getCurrentResult().data,
      status: () => observer.getCurrentResult().status,
      give: (answer: () => Promise<unknown>) => (next = answer),
      stop,
    };
  }
  const later =
    (value: unknown, ms = 1000) =>
    () =>
      pause(ms).then(() => value);
  const tick = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

  test('what was altered is forgotten until the new answer comes, be the change done or unconfirmed', async () => {
    const limit = shown(['limit'], 5);
    await tick();
    limit.give(later(7));
    const {result} = renderHook(() =>
      useChange(renaming(async () => Promise.reject(failing()), {alters: () => [['limit']]})),
    );
    await begin(() => result.current.run('Ann'));
    await tick();
    expect(limit.data()).toBeUndefined();
    await tick(1000);
    expect(limit.data()).toBe(7);
    limit.stop();
  });

  test('a success that the new answer shows is told once when that fails or is slow, and never after a sign-out', async () => {
    const state = shown(['state'], 'old');
    const {result} = renderHook(() =>
      useChange(
        renaming(async () => ({}), {alters: () => [['state']]}),
        {ownSuccess: true},
      ),
    );
    const failLater = () => new Promise((_resolve, reject) => setTimeout(() => reject(new Error('lost')), 9000));
    const renameAfter = async (answer: () => Promise<unknown>, wait: number) => {
      await tick(1000);
      state.give(answer);
      await begin(() => result.current.run('Ann'));
      await tick(wait);
      const title = told()?.title;
      if (title) closeResult();
      return title;
    };
    expect(await renameAfter(later('new'), 10_000)).toBeUndefined();
    expect(await renameAfter(() => Promise.reject(new Error('lost')), 0)).toBe('Renamed.');
    expect(await renameAfter(failLater, 4900)).toBeUndefined();
    await tick(100);
    expect(told()?.title).toBe('Renamed.');
    closeResult();
    await tick(10_000);
    expect(told()).toBeUndefined();

    expect(await renameAfter(failLater, 1000)).toBeUndefined();
    await act(async () => announceSignOut());
    await tick(10_000);
    expect(told()).toBeUndefined();
    state.stop();
  });

  test('a switch holds its lock, and shows what it was given, until the new answer is there', async () => {
    const state = shown(['state'], 'off');
    await tick();
    state.give(later('on'));
    const {result} = renderHook(() =>
      useChange(renaming(async () => ({}), {isSwitch: true, alters: () => [['state']]})),
    );
    await begin(() => result.current.run('on'));
    await tick();
    expect([state.data(), result.current.isBusy, result.current.sending]).toEqual(['off', true, 'on']);
    await tick(1000);
    expect([state.data(), result.current.isBusy, result.current.sending]).toEqual(['on', false, undefined]);

    closeResult();
    state.give(() => Promise.reject(new Error('lost')));
    await begin(() => result.current.run('off'));
    await tick(1000);
    expect([state.status(), state.data(), result.current.isBusy]).toEqual(['error', undefined, false]);
    state.stop();
  });

  test('an answer that has come since a change stays when a later read of it is lost, while others still come', async () => {
    const [quick, slow] = [shown(['quick'], 'old'), shown(['slow'], 'old')];
    await tick();
    quick.give(later('new', 100));
    slow.give(later('new'));
    const {result} = renderHook(() => useChange(renaming(async () => ({}), {alters: () => [['quick'], ['slow']]})));
    await begin(() => result.current.run('Ann'));
    await tick(500);
    quick.give(() => Promise.reject(new Error('lost')));
    await begin(() => queryClient.refetchQueries({queryKey: ['quick']}));
    await tick(500);
    expect([quick.data(), slow.data()]).toEqual(['new', 'new']);
    quick.stop();
    slow.stop();
  });

  test('spending forgets the balances, and neither who the subscriber is nor the linked numbers', async () => {
    const msisdn = '27830000001';
    const answers = [
      shown(keys.dashboard(msisdn), {kyc: {system: 'A'}, unifiedBalances: {mainBalances: []}}),
      shown(keys.linkedNumbers(msisdn), ['me']),
      shown(keys.balances(msisdn), {mainBalances: []}),
      shown(keys.voiceShareStatus(msisdn), {voiceShareBalance: 5}),
    ];
    const data = () => answers.map(answer => answer.data());
    await tick();
    for (const answer of answers) answer.give(later('new'));
    const {result} = renderHook(() => useChange(renaming(async () => ({}), {lock: SPENDING})));
    await begin(() => result.current.run('Ann'));
    await tick();
    expect(data()).toEqual([{kyc: {system: 'A'}}, ['me'], undefined, undefined]);
    await tick(1000);
    expect(data()).toEqual(['new', 'new', 'new', 'new']);
    for (const answer of answers) answer.stop();
  });
});

test('a tap in the moment in which an order ends, before that is drawn, places no other', async () => {
  const {definition, answer, send} = held({lock: SPENDING});
  const {result} = renderHook(() => useChange(definition, {ownLoader: true, ownEnding: true}));
  await begin(() => result.current.run('Ann'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await answer();
  await act(() => jest.advanceTimersByTimeAsync(100));
  await begin(() => result.current.run('Ann'));
  expect(send).toHaveBeenCalledTimes(1);
});

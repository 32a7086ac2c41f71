import {log} from '@/core/log';
import {
  flushScheduler,
  getSchedulerStatus,
  scheduleAfterInteractions,
  scheduleCritical,
  scheduleTask,
  scheduleWhenIdle,
} from './scheduler';

let ran: string[];
const task = (name: string) => () => ran.push(name);

beforeEach(() => {
  jest.useFakeTimers();
  ran = [];
});
afterEach(() => jest.useRealTimers());

test('tasks run once, by priority and then by age, unless they were cancelled', async () => {
  scheduleWhenIdle(task('idle'));
  scheduleTask(task('first'));
  scheduleTask(task('second'));
  scheduleTask(task('cancelled'))();
  scheduleAfterInteractions(task('cancelled in its delay'))();
  scheduleCritical(task('critical'));
  expect(getSchedulerStatus()).toEqual({critical: 1, high: 0, normal: 2, low: 0, idle: 1});

  const flushed = flushScheduler().then(task('flushed'));
  await jest.runAllTimersAsync();
  await flushed;
  expect(ran).toEqual(['critical', 'first', 'second', 'idle', 'flushed']);
});

test('a task that others keep waiting runs at its deadline', () => {
  const keepBusy = () => ran.length === 0 && scheduleCritical(keepBusy);
  keepBusy();
  scheduleWhenIdle(task('idle'), 50);
  jest.advanceTimersByTime(49);
  expect(ran).toEqual([]);
  jest.runAllTimers();
  expect(ran).toEqual(['idle']);
});

test('failures are logged and the queue goes on', async () => {
  const logged = jest.spyOn(log, 'error').mockImplementation(() => {});
  scheduleTask(() => JSON.parse('{'), {description: 'at once'});
  scheduleTask(async () => JSON.parse('{'), {description: 'later'});
  scheduleTask(task('next'));
  await jest.runAllTimersAsync();
  expect(logged.mock.calls.map(([message]) => message)).toEqual([
    'Task execution error: at once',
    'Task failed: later',
  ]);
  expect(ran).toEqual(['next']);
});

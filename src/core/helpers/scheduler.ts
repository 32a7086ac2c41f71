// Runs small pieces of work later, most urgent first and one for each turn of the script thread, so that drawing and
// touches get their turn in between.
import {log} from '@/core/log';

export const SchedulePriority = {
  CRITICAL: 'critical',
  HIGH: 'high',
  NORMAL: 'normal',
  LOW: 'low',
  IDLE: 'idle',
} as const;
export type SchedulePriority = (typeof SchedulePriority)[keyof typeof SchedulePriority];

type Work = () => unknown;
type Cancel = () => void;
type Timer = ReturnType<typeof setTimeout>;
type Task = {work: Work; priority: SchedulePriority; description: string; deadline?: Timer};

type TaskOptions = {
  priority?: SchedulePriority;
  /** The longest the task may wait, not a delay before it starts; 0 for no limit. */
  timeout?: number;
  description?: string;
};

const priorities = Object.values(SchedulePriority);
const defaultTimeouts = {critical: 1000, high: 3000, normal: 5000, low: 10000, idle: 30000};

const waiting = new Set<Task>();
const flushes: (() => void)[] = [];
let tick: Timer | undefined;

const waitingWith = (priority: SchedulePriority) => [...waiting].filter(task => task.priority === priority);

function remove(task: Task) {
  waiting.delete(task);
  clearTimeout(task.deadline);
}

function run(task: Task) {
  remove(task);
  try {
    Promise.resolve(task.work()).catch(reason => log.error(`Task failed: ${task.description}`, reason));
  } catch (error) {
    log.error(`Task execution error: ${task.description}`, error);
  }
}

function requestTick() {
  tick ??= setTimeout(() => {
    tick = undefined;
    const [next] = priorities.flatMap(waitingWith);
    if (next) run(next);
    if (waiting.size > 0) requestTick();
    else flushes.splice(0).forEach(done => done());
  }, 0);
}

export function scheduleTask(work: Work, options: TaskOptions = {}): Cancel {
  const {priority = 'normal', timeout = defaultTimeouts[priority], description = 'unnamed task'} = options;
  const task: Task = {work, priority, description};
  if (timeout > 0) task.deadline = setTimeout(() => run(task), timeout);
  waiting.add(task);
  requestTick();
  return () => remove(task);
}

/** Queues the work once a screen transition is over. It can be cancelled only during the delay. */
export function scheduleAfterInteractions(work: Work, delay = 300): Cancel {
  const timer = setTimeout(
    () => scheduleTask(work, {priority: 'high', description: 'post-navigation animation task'}),
    delay,
  );
  return () => clearTimeout(timer);
}

export function scheduleWhenIdle(work: Work, timeout = 5000): Cancel {
  return scheduleTask(work, {priority: 'idle', timeout, description: 'idle task'});
}

export function scheduleCritical(work: Work): Cancel {
  return scheduleTask(work, {priority: 'critical', description: 'critical task'});
}

/** How many tasks wait with each priority. */
export function getSchedulerStatus() {
  const counts = priorities.map(priority => [priority, waitingWith(priority).length]);
  return Object.fromEntries(counts) as Record<SchedulePriority, number>;
}

/** Settles when no task waits any more. */
export async function flushScheduler(): Promise<void> {
  if (waiting.size > 0) await new Promise<void>(done => flushes.push(done));
}

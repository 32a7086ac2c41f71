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
type ScheduledTask = {callback: Work; priority: SchedulePriority; description: string; timeoutHandle?: Timer};

type TaskOptions = {
  priority?: SchedulePriority;
  /** The longest the task may wait, not a delay before it starts; 0 for no limit. */
  timeout?: number;
  description?: string;
};

const priorities = Object.values(SchedulePriority);
const defaultTimeouts = {critical: 1000, high: 3000, normal: 5000, low: 10000, idle: 30000};

const taskQueue = new Set<ScheduledTask>();
const flushes: (() => void)[] = [];
let processHandle: Timer | undefined;

const waitingWith = (priority: SchedulePriority) => [...taskQueue].filter(task => task.priority === priority);

function remove(task: ScheduledTask) {
  taskQueue.delete(task);
  clearTimeout(task.timeoutHandle);
}

function executeTask(task: ScheduledTask) {
  remove(task);
  try {
    Promise.resolve(task.callback()).catch(reason => log.error(`Task failed: ${task.description}`, reason));
  } catch (error) {
    log.error(`Task execution error: ${task.description}`, error);
  }
}

function scheduleProcessing() {
  processHandle ??= setTimeout(() => {
    processHandle = undefined;
    const [next] = priorities.flatMap(waitingWith);
    if (next) executeTask(next);
    if (taskQueue.size > 0) scheduleProcessing();
    else flushes.splice(0).forEach(done => done());
  }, 0);
}

export function scheduleTask(work: Work, options: TaskOptions = {}): Cancel {
  const {priority = 'normal', timeout = defaultTimeouts[priority], description = 'unnamed task'} = options;
  const task: ScheduledTask = {callback: work, priority, description};
  if (timeout > 0) task.timeoutHandle = setTimeout(() => executeTask(task), timeout);
  taskQueue.add(task);
  scheduleProcessing();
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
  if (taskQueue.size > 0) await new Promise<void>(done => flushes.push(done));
}

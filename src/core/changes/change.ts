import {onlineManager, type QueryKey} from '@tanstack/react-query';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {refusalOf} from '@/core/gateway/replies';
import {NotSentError} from '@/core/gateway/request';
import {isEmpty} from '@/core/helpers/json';
import {log} from '@/core/log';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';
import {untilSignOut} from '@/core/session/signOuts';
import type {ErrorData} from '@/core/stores/useErrors';
import {SPENDING} from './locks';
import {explanationsIn, isNotSent, isRefused, reasonsOf, refusalIn, verdictIn} from './verdicts';

/** What the user is told. Without an icon it gets that of its ending. */
export type Words = ErrorData;

type Verdict = 'done' | 'refused' | 'unconfirmed' | {page: WebviewScreenParams};

/** Something that the app can change at a service. It needs a definition and its words; `useChange` does the rest. */
export type Change<Input, Answer> = {
  /** One change with the same lock runs at a time, from any screen. `SPENDING` also renews what a purchase alters. */
  lock: string;
  /** Names the change to a user who has left its screen. */
  about?: (input: Input) => string | undefined;
  /** Gives the service's answer: without it, a no inside a good status goes unseen. */
  send: (input: Input) => Promise<Answer>;
  /** For a service with a word of its own for success, or whose answer leads to a page. Never gets an empty answer. */
  judge?: (answer: NonNullable<Answer>, input: Input) => Verdict;
  /** For a service that refuses by codes of its own: whether a failed call's answer has one, whatever its status. */
  hasCodeOfRefusal?: (answer: object) => boolean;
  /** The keys of the answers that are read anew afterwards. One that does not come is no answer any more. */
  alters?: (input: Input) => QueryKey[];
  /** The keys of what may have changed beside that. It is read again too, the old answers staying in sight. */
  touches?: (input: Input) => QueryKey[];
  /** The page around it stays, and the lock holds until the new read. Meanwhile the switch shows `sending`. */
  isSwitch?: boolean;
  words?: {
    /** A success without words is silent. */
    done?: (answer: Answer, input: Input) => Words | undefined;
    /** `serviceWords` and `refusalOf` read what the service said. Without a description, that takes its place. */
    refused?: (error: unknown, input: Input) => Words;
    unconfirmed?: (input: Input) => Words;
  };
};

export type Ending<Answer = unknown> =
  | {kind: 'done'; answer: Answer; words?: Words}
  | {kind: 'refused'; error: unknown; words: Words}
  | {kind: 'unconfirmed'; words: Words}
  | {kind: 'page'; page: WebviewScreenParams; words: Words};

/** Defines a change. Its types follow from `send`. */
export const change = <Input, Answer>(definition: Change<Input, Answer>) => definition;

export const UNCONFIRMED_PURCHASE: Words = {
  title: "We couldn't confirm your purchase.",
  description: 'Check your balance before you try again.',
};

const UNCONFIRMED_CHANGE: Words = {
  title: "We couldn't confirm your change.",
  description: 'Check whether it was made before you try again.',
};

const OFFLINE: Words = {title: 'You are offline.', description: 'Please check your internet connection.'};

const ORDER_PAGE_UNOPENED: Words = {
  title: "Your purchase wasn't completed.",
  description: "You left before the payment page opened, so you weren't charged.",
  icon: 'Info',
};

const PAGE_UNOPENED: Words = {
  title: "The page wasn't opened.",
  description: 'You left before it was ready.',
  icon: 'Info',
};

function verdictOn<Input, Answer>({judge}: Change<Input, Answer>, answer: Answer, input: Input): Verdict {
  if (!judge) return verdictIn(answer);
  return isEmpty(answer) ? 'unconfirmed' : judge(answer!, input);
}

type Outcome<Answer> = {verdict: Verdict; answer?: Answer; error?: unknown};

async function attempt<Input, Answer>(definition: Change<Input, Answer>, input: Input): Promise<Outcome<Answer>> {
  try {
    // The HTTP library cannot tell an absent network from a connection that broke midway.
    if (!onlineManager.isOnline()) throw new NotSentError('There is no network');
    const answer = await definition.send(input);
    const verdict = verdictOn(definition, answer, input);
    return {verdict, answer, error: verdict === 'refused' ? refusalIn(answer) : undefined};
  } catch (error) {
    log.warn('A change failed:', error);
    const isNo = isRefused(error, definition.lock === SPENDING) || definition.hasCodeOfRefusal?.(refusalOf(error));
    return {verdict: isNo ? 'refused' : 'unconfirmed', error};
  }
}

/** What the service said, heading first. `otherwise` stands in for what it left out. */
export function serviceWords(error: unknown, otherwise: Pick<Words, 'title' | 'description'> = TECHNICAL_ISSUE) {
  const [title = otherwise.title, ...rest] = reasonsOf(error);
  return {title, description: rest.join('\n') || otherwise.description};
}

function refusedWords(own: Words | undefined, error: unknown): Words {
  if (isNotSent(error)) return onlineManager.isOnline() ? TECHNICAL_ISSUE : OFFLINE;
  if (!own) return serviceWords(error);
  return {description: reasonsOf(error)[0] ?? TECHNICAL_ISSUE.description, ...own};
}

const asFailure = (words: Words): Words => ({icon: 'Fault', errorTriggerEvent: 'Done', ...words});
const asSuccess = (words: Words): Words => ({icon: 'TickLarge', errorTriggerEvent: 'Done', ...words});

/** Sends a change and judges how it ended. Never fails, and never ends once the user has signed out. */
export async function carryOut<Input, Answer>(
  definition: Change<Input, Answer>,
  input: Input,
): Promise<Ending<Answer>> {
  const {verdict, answer, error} = await untilSignOut(attempt(definition, input));
  const {lock, words = {}} = definition;
  const isOrder = lock === SPENDING;

  if (typeof verdict === 'object') {
    return {kind: 'page', page: verdict.page, words: asFailure(isOrder ? ORDER_PAGE_UNOPENED : PAGE_UNOPENED)};
  }
  if (verdict === 'refused') {
    return {kind: verdict, error, words: asFailure(refusedWords(words.refused?.(error, input), error))};
  }
  if (verdict === 'unconfirmed') {
    const own = words.unconfirmed?.(input) ?? (isOrder ? UNCONFIRMED_PURCHASE : UNCONFIRMED_CHANGE);
    // What the service said may be the reason, though nobody can rely on it. "%v" is a gap for a plan's name.
    const hints = explanationsIn(error).filter(text => text !== own.title && !text.includes('%v'));
    return {kind: verdict, words: asFailure({...own, description: [...hints, own.description].join('\n')})};
  }
  const done = words.done?.(answer!, input);
  return {kind: verdict, answer: answer!, words: done && asSuccess(done)};
}

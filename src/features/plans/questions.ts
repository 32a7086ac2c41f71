import type {InputType} from '@/core/format/inputTypes';

/** One step of a form that asks one question at a time. */
export type Question = {
  title: string;
  inputType: Exclude<InputType, 'currency'>;
  maxLength: number;
  /** A shorter answer is still being typed: it neither passes nor shows the error. Three by default. */
  minLength?: number;
  passes: (answer: string) => boolean;
  error: string;
};

export type Verdict = {canContinue: boolean; error?: string};

export function checkAnswer({minLength = 3, passes, error}: Question, text: string): Verdict {
  const answer = text.trim();
  if (answer.length < minLength) return {canContinue: false};
  return passes(answer) ? {canContinue: true} : {canContinue: false, error};
}

/** How a first name or a surname is asked for. */
export const nameRule = {
  inputType: 'text',
  minLength: 2,
  passes: (answer: string) => /^[\p{L}\p{M}\s'’-]+$/u.test(answer) && /\p{L}/u.test(answer),
} as const;

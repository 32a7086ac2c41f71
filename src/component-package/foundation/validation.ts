import {looksLikeEmail} from '@/core/format/identity';

export type ZdsValidationRule = {message?: string} & (
  | {type: 'required' | 'email' | 'numberOnly'}
  | {type: 'regex'; pattern: RegExp}
  | {type: 'maxLength' | 'minLength'; length: number}
);

function complaintOf(rule: ZdsValidationRule, value: string) {
  switch (rule.type) {
    case 'required':
      return value.trim() === '' && 'This field is required';
    case 'email':
      return !looksLikeEmail(value) && 'Invalid email format';
    case 'numberOnly':
      return !/^\d+$/.test(value) && 'Numbers only';
    case 'regex':
      // Not `test`, which resumes where a global pattern last matched.
      return value.search(rule.pattern) < 0 && 'Invalid format';
    case 'maxLength':
      return value.length > rule.length && `Maximum ${rule.length} characters`;
    case 'minLength':
      return value.length < rule.length && `Minimum ${rule.length} characters`;
  }
}

/** The message of the first rule that the value breaks. */
export function firstError(rules: readonly ZdsValidationRule[], value: string): string | undefined {
  for (const rule of rules) {
    const complaint = complaintOf(rule, value);
    if (complaint) return rule.message || complaint;
  }
  return undefined;
}

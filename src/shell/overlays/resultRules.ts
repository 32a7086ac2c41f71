import type {ErrorData} from '@/core/stores/useErrors';

const LABELS = new Map<string | undefined, string>([
  ['Ok', 'Ok'],
  ['Retry', 'Retry'],
  ['Done', 'Done'],
  ['Wait', ''],
  ['sessionExpired', 'Log in'],
  ['ERR_NETWORK', 'Refresh'],
  ['restartApp', 'Retry'],
  ['deleteProfile', 'Delete profile'],
  ['kredaRecharge', 'Recharge now'],
  ['LinkNumber', 'Link number'],
  ['voucherError', 'Try again'],
  ['voucherSuccess', 'Done'],
]);

/** The label of the sheet's primary button; empty when it has none. */
export function buttonLabelOf({defaultButton, errorTriggerEvent}: ErrorData, isSignedIn: boolean) {
  if (defaultButton) return '';
  return LABELS.get(errorTriggerEvent) ?? (isSignedIn ? 'Back to dashboard' : 'Back to login');
}

/** A record can match several; the first one wins. */
const ACTIONS = [
  ['errorTriggerEvent', 'sessionExpired'],
  ['errorTriggerEvent', 'dashboard'],
  ['successTriggerEvent', 'autoLinking'],
  ['errorTriggerEvent', 'restartApp'],
  ['errorTriggerEvent', 'deleteProfile'],
  ['errorTriggerEvent', 'kredaRecharge'],
  ['successTriggerEvent', 'successUpdateUsageLimit'],
  ['errorTriggerEvent', 'LinkNumber'],
  ['errorTriggerEvent', 'voucherSuccess'],
] as const;

export type ResultAction = (typeof ACTIONS)[number][1];

/** What the primary button does after closing the sheet, if anything. */
export const actionOf = (result: ErrorData) => ACTIONS.find(([field, trigger]) => result[field] === trigger)?.[1];

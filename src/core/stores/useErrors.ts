import {create} from 'zustand';

/** Chooses the label and the action of the result sheet's button. */
export type ErrorTriggerEvent =
  | 'defaultError'
  | 'Wait'
  | 'Ok'
  | 'Retry'
  | 'Done'
  | 'sessionExpired'
  | 'ERR_NETWORK'
  | 'restartApp'
  | 'deleteProfile'
  | 'kredaRecharge'
  | 'LinkNumber'
  | 'voucherError'
  | 'voucherSuccess'
  | 'dashboard'
  // Any other word gives the plain way back.
  | (string & {});

type SuccessTriggerEvent = 'autoLinking' | 'successUpdateUsageLimit' | '';

/** The content of the result sheet, for good news and bad. */
export type ErrorData = {
  title?: string;
  description?: string;
  subDescription?: string;
  icon?: string;
  /** Shows the contact options in place of a button. */
  defaultButton?: boolean;
  errorTriggerEvent?: ErrorTriggerEvent;
  successTriggerEvent?: SuccessTriggerEvent;
  data?: {outstandingAmount?: number | string};
  secondaryButtonText?: string;
  secondaryButtonTextBorder?: boolean;
  /** `height` is in percent of the screen. */
  sheetStyles?: {height?: number; bottomButtonTextMarginBottom?: number; iconCustomLeftMargin?: number} | null;
};

export const maintenanceErrorData: ErrorData = {
  title: 'Updates are being made to improve your experience.',
  description: 'Check back soon.',
  subDescription: 'Until then, try one of these options.',
  icon: 'Fault',
  defaultButton: true,
  errorTriggerEvent: 'defaultError',
};

type ErrorsStore = {
  errorData: ErrorData;
  /** Turns every gateway call away. */
  isInMaintenanceMode: boolean;
  setErrorData: (errorData: ErrorData) => void;
  setisInMaintenanceMode: (isInMaintenanceMode: boolean) => void;
};

export const useErrors = create<ErrorsStore>(set => ({
  errorData: maintenanceErrorData,
  isInMaintenanceMode: false,
  setErrorData: errorData => set({errorData}),
  setisInMaintenanceMode: isInMaintenanceMode => set({isInMaintenanceMode}),
}));

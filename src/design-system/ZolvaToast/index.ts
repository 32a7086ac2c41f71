export {ToastHost} from './ToastHost';
export {showToast, type Toast, type ToastAlertData} from './toasts';
export {ZolvaToast, type ZolvaToastProps} from './ZolvaToast';

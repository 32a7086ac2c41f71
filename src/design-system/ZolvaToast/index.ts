export {ToastHost} from './ToastHost';
export {showNotice, showToast, type Toast, type ToastAlertData} from './toasts';
export {ZolvaToast, type ZolvaToastProps} from './ZolvaToast';

import {create} from 'zustand';
import type {ZolvaAlertProps} from '../ZolvaAlert';

export type ToastAlertData = {title?: string; alertProps: ZolvaAlertProps};

export type Toast = {
  data: ToastAlertData;
  placement?: 'top' | 'bottom';
  duration?: number;
  /** The alert's close icon was tapped. */
  onPress?: () => void;
  /** The toast has gone. */
  onClose?: () => void;
};

export type RaisedToast = Toast & Required<Pick<Toast, 'placement' | 'duration'>> & {id: number; raisedAt: number};

export const useToasts = create<{toasts: RaisedToast[]}>(() => ({toasts: []}));

let lastId = 0;

const wordsOf = ({data: {title, alertProps}}: Toast) =>
  [alertProps.title ?? title, alertProps.description, alertProps.body].join('\n');

/** Shows a notice above everything else. One that repeats the words of a notice on show takes its place. */
export function showToast({placement = 'top', duration = 3000, ...rest}: Toast) {
  const repeated = useToasts.getState().toasts.filter(shown => wordsOf(shown) === wordsOf(rest));
  // With the same id it stays in sight instead of fading in anew.
  const toast = {...rest, placement, duration, id: repeated[0]?.id ?? ++lastId, raisedAt: Date.now()};
  repeated.forEach(removeToast);
  useToasts.setState(({toasts}) => ({toasts: [...toasts, toast]}));
}

type Notice = Pick<ZolvaAlertProps, 'title' | 'description' | 'icon'>;

/** The app's usual toast. A title is bold when a description follows it. */
export const showNotice = ({title, description, icon = 'Info'}: Notice, duration?: number) =>
  showToast({duration, data: {alertProps: {icon, title, description, boldTitle: Boolean(description)}}});

export function removeToast(toast: RaisedToast) {
  useToasts.setState(({toasts}) => ({toasts: toasts.filter(shown => shown !== toast)}));
  toast.onClose?.();
}

export type AlertButton = {text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void};

/** Shows the system's dialog. Every button closes it; without any it gets "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;

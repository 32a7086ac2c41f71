/** Whether a widget has something to show. It may say so many times. */
export type HostAction = 'addApplet' | 'removeApplet';

/** What every applet widget can be given by its host. */
export type AppletWidgetProps = {
  /** Puts the widget in edit mode, and names the badge on its card. */
  iconAddRemove?: string;
  onPress?: (action: HostAction) => void;
};

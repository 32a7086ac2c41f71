import {useEffect, useEffectEvent, type ReactNode} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {navigateByName} from '@/core/navigation/navigationRef';
import {IRoutes} from '@/core/navigation/routeNames';
import {Pressable} from '@/platform/pressable';
import {TapTargetContext} from './TapTargetContext';

type ZolvaAnimatedToScreenProps = {
  /** When it is not empty, `navScreen` is a screen of this stack. */
  navStack?: string;
  navScreen?: string;
  navParams?: object;
  canNavigate?: boolean;
  /** Navigates without a tap each time it turns true. */
  navigateCustomEvent?: boolean;
  testID?: string;
  /** What a screen reader says in place of the content's own words. */
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

function open({navStack, navScreen, navParams}: ZolvaAnimatedToScreenProps) {
  if (navStack) navigateByName(navStack, {screen: navScreen, params: navParams});
  else if (navScreen) navigateByName(navScreen, navScreen === IRoutes.WebviewScreen ? navParams : {params: navParams});
}

/** Makes its content a link to a screen. */
export function ZolvaAnimatedToScreen(props: ZolvaAnimatedToScreenProps) {
  const {navStack, navScreen, canNavigate = true, navigateCustomEvent = false} = props;

  const openNow = useEffectEvent(() => open(props));
  useEffect(() => {
    if (navigateCustomEvent) openNow();
  }, [navigateCustomEvent]);

  const isLink = (canNavigate || navigateCustomEvent) && !!(navStack || navScreen);
  const tap = isLink ? () => void setTimeout(() => open(props)) : undefined;

  // A pressable also while it leads nowhere, so that the content keeps its state when that changes.
  return (
    <Pressable
      testID={props.testID}
      role={isLink ? 'link' : undefined}
      aria-label={props['aria-label']}
      accessible={isLink}
      tabIndex={isLink ? 0 : -1}
      onPress={tap}
      style={[!isLink && styles.inert, props.style]}>
      <TapTargetContext value={tap}>{props.children}</TapTargetContext>
    </Pressable>
  );
}

const styles = StyleSheet.create({inert: {cursor: 'auto'}});

import {StyleSheet, View} from 'react-native';
import {goBack, navigate} from '@/core/navigation/navigationRef';
import type {IRoutes} from '@/core/navigation/routeNames';
import type {UserData} from '@/core/session/userData';
import {useRememberedAvatar} from '@/core/session/userSummary';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {ZolvaDropdown} from '@/design-system/ZolvaDropdown';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {BarButton} from './BarButton';
import {CustomerProfileSwitch} from './CustomerProfileSwitch';

type HeaderRightProps = {
  user?: UserData | null;
  showUserIcon?: boolean;
  showReadMore?: boolean;
  /** Draws `icon`, which opens the route `url`, or goes back with `goBack`. */
  showIcon?: boolean;
  icon?: string;
  url?: IRoutes;
  goBack?: boolean;
  /** Of the avatar while it is pressed. */
  activeOpacity?: number;
  /** Makes every control call `onPress` instead of navigating. */
  onPressEventCallback?: boolean;
  onPress?: () => void;
};

const READ_MORE = [
  {title: 'Top deals', titleNumberOfLines: 1, actionIcon: 'ChevronRight', value: 'StoriesScreen'},
] as const;

/** The user's corner of a bar. */
export function HeaderRight({user, icon, url, ...props}: HeaderRightProps) {
  const rememberedAvatar = useRememberedAvatar();
  const act = (action: () => void) => () => (props.onPressEventCallback ? props.onPress?.() : action());
  // The service sends 100 or "100%".
  const isComplete = Number.parseFloat(String(user?.profileCompletion)) === 100;

  return (
    <View style={styles.cluster}>
      {(user?.linkedCustomers?.length ?? 0) > 1 && <CustomerProfileSwitch />}
      {props.showUserIcon && (
        <BarButton
          label={isComplete ? 'Profile' : 'Profile, incomplete'}
          activeOpacity={props.activeOpacity}
          onPress={act(() => navigate('SettingsScreenModal'))}>
          <ZolvaAvatar size={40} source={user?.avatar || rememberedAvatar || 'defaultAvatar'} />
          {!isComplete && (
            <View style={styles.dot}>
              <ZolvaBadge circle size={10} theme="error" />
            </View>
          )}
        </BarButton>
      )}
      {props.showReadMore && (
        <ZolvaDropdown
          variant="icon"
          aria-label="More"
          icon="EllipsisVertical"
          iconSize="large"
          items={READ_MORE}
          onPress={act(() => navigate(READ_MORE[0].value))}
        />
      )}
      {props.showIcon && !!icon && (
        <ZolvaIcon icon={icon} customSize={24} onPress={act(props.goBack ? goBack : () => url && navigate(url))} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cluster: {flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: 200, marginLeft: 'auto'},
  dot: {position: 'absolute', top: 4, right: 4},
});

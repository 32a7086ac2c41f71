import {StyleSheet, View} from 'react-native';
import {navigate} from '@/core/navigation/navigationRef';
import {readUserSummary} from '@/core/session/userSummary';
import {useAppStore} from '@/core/stores/useAppStore';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {BarButton} from './BarButton';
import {CustomerProfileSwitch} from './CustomerProfileSwitch';

/** The profile switch and the user's picture, with a dot while the profile is incomplete. */
export function HeaderRight() {
  const user = useAppStore(state => state.appStoreZust.userData);
  const isComplete = Number.parseFloat(String(user?.profileCompletion)) === 100;

  return (
    <View style={styles.row}>
      <CustomerProfileSwitch />
      <BarButton label={isComplete ? 'Profile' : 'Profile, incomplete'} onPress={() => navigate('SettingsScreenModal')}>
        <ZolvaAvatar size={40} source={user?.avatar || readUserSummary()?.avatar || 'defaultAvatar'} />
        {!isComplete && (
          <View style={styles.dot}>
            <ZolvaBadge circle size={10} theme="error" />
          </View>
        )}
      </BarButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: 200, marginLeft: 'auto'},
  dot: {position: 'absolute', top: 4, right: 4},
});

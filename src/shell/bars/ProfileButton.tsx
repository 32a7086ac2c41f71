import {StyleSheet, View} from 'react-native';
import {navigate} from '@/core/navigation/navigationRef';
import {readUserSummary} from '@/core/session/userSummary';
import {useAppStore} from '@/core/stores/useAppStore';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {BarButton} from './BarButton';

/** The user's picture, with a dot while the profile is incomplete. Opens the settings. */
export function ProfileButton() {
  const user = useAppStore(state => state.appStoreZust.userData);
  // The service sends 100 or "100%".
  const isComplete = Number.parseFloat(String(user?.profileCompletion)) === 100;

  return (
    <BarButton label={isComplete ? 'Profile' : 'Profile, incomplete'} onPress={() => navigate('SettingsScreenModal')}>
      <ZolvaAvatar size={40} source={user?.avatar || readUserSummary()?.avatar || 'defaultAvatar'} />
      {!isComplete && (
        <View style={styles.dot}>
          <ZolvaBadge circle size={10} theme="error" />
        </View>
      )}
    </BarButton>
  );
}

const styles = StyleSheet.create({dot: {position: 'absolute', top: 4, right: 4}});

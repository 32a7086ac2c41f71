import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {isMeantForFormer} from '@/core/interaction/movement';
import {navigate} from '@/core/navigation/navigationRef';
import {OrvaneSans, ZolvaConst} from '@/design-tokens/enumerations';
import {hexCrimson, hexPearl} from '@/design-tokens/palette';
import {Text} from '@/platform/text';
import {BarButton} from './BarButton';
import {CustomerProfileSwitch} from './CustomerProfileSwitch';
import {LogoTitle} from './headerParts';

export function HomeHeader() {
  const {userData, notificationsData} = useDataContext();
  const unread = Number(notificationsData.data?.[0]?.totalUnread) || 0;
  // The "Close" of most pages lies where these do.
  const open = (screen: 'NotificationScreen' | 'SettingsScreen') =>
    isMeantForFormer() || navigate('SettingsStack', {screen});

  return (
    <View style={styles.header}>
      <LogoTitle testID="homeHeaderIcon" />
      <View style={styles.profileSwitch}>
        <CustomerProfileSwitch />
      </View>
      <BarButton
        label={unread > 0 ? `Notifications, ${unread} unread` : 'Notifications'}
        onPress={() => open('NotificationScreen')}>
        <ZdsIcon name="Notifications" size={24} />
        {unread > 0 && <Text style={styles.badge}>{unread}</Text>}
      </BarButton>
      <BarButton label="Settings" onPress={() => open('SettingsScreen')}>
        <Avatar uri={textOf(userData.data?.avatar)} />
      </BarButton>
    </View>
  );
}

/** Without the icon, a picture that cannot be loaded would hide the way to the settings. */
function Avatar({uri}: {uri: string}) {
  const [failedUri, setFailedUri] = useState('');
  if (!uri || uri === failedUri) return <ZdsIcon name="User" size={32} />;
  return <Image source={{uri}} style={styles.avatar} onError={() => setFailedUri(uri)} />;
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingLeft: ZolvaConst.baseContainerSpacing,
    paddingRight: 8,
  },
  profileSwitch: {flex: 1, marginRight: 4},
  avatar: {width: 32, height: 32, borderRadius: 16},
  badge: {
    position: 'absolute',
    top: 6,
    left: 25,
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: hexCrimson,
    color: hexPearl,
    fontFamily: OrvaneSans.bold,
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
  },
});

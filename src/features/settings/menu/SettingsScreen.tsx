import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {useLinkedNumber} from '@/core/account/useLinkedNumber';
import {SettingScreen} from '@/core/analytics/testIds';
import {useRemoteValue} from '@/core/config/appConfig';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useDataContext} from '@/core/homeData/useDataContext';
import {Delayed} from '@/core/layout/Delayed';
import {navigate, navigateByName} from '@/core/navigation/navigationRef';
import type {IRoutes} from '@/core/navigation/routeNames';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {triggerLoginRedirect} from '@/core/session/session';
import {showResult, useLoadingOverlay} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {ZolvaBadge} from '@/design-system/ZolvaBadge';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {GlowingAvatar} from '../components/GlowingAvatar';
import {MenuCard} from '../components/MenuCard';
import {ProfileFailure} from '../components/ProfileFailure';
import {useIdentity} from '../useIdentity';
import {BiometricSwitch} from './BiometricSwitch';
import {BuildLines} from './BuildLines';
import {DELETE_PROFILE, menuOf, NOTIFICATIONS, type MenuItem} from './menu';
import {Prompts, type Prompt} from './Prompts';

const askToDelete = () =>
  showResult({
    title: 'You are about to delete your app profile.',
    description: 'You’ll keep your Orvane ID but you will lose your profile picture and display name settings.',
    subDescription: '',
    icon: 'Info',
    defaultButton: false,
    errorTriggerEvent: 'deleteProfile',
  });

export function SettingsScreen({showHeader = true}: {showHeader?: boolean}) {
  const {linkedNumbersData, notificationsData} = useDataContext();
  const {profile, displayName, avatar, username} = useIdentity();
  const {linkANumber, isLinking} = useLinkedNumber();
  const hasDefaultNumber = useDefaultMsisdn() !== '';
  const sections = menuOf({
    isUserLoggedIn: useAppStore(state => state.appStoreZust.isUserLoggedIn),
    hasDefaultNumber,
    defaultRow: linkedNumbersData.data?.find(number => number.isDefault),
    ricaUrl: useRemoteValue('SELF_RICA_URL'),
    biometricSwitch: <BiometricSwitch />,
  });
  const unread = notificationsData.data?.filter(message => message.status?.name === 'NEW').length ?? 0;

  useLoadingOverlay(isLinking);

  const open = useWhileShown((screen: IRoutes) => navigateByName('SettingsStack', {screen}));

  const choose = useWhileShown((item: MenuItem) => {
    const {route, screen, params = {}, url} = item;
    if (route && screen) navigateByName(route, {screen, params});
    else if (url) navigate('WebviewScreen', {url, custombgcolor: '', custombuttoncolor: ''});
    else if (item === DELETE_PROFILE) askToDelete();
  });

  const prompts: (Prompt | false | undefined)[] = [
    profile.data &&
      !displayName && {
        testID: SettingScreen.DISPLAY_NAME,
        icon: 'Edit',
        title: ['Display', 'name'],
        body: 'Add and update the name displayed on your profile.',
        onPress: () => open('ChangeDisplayNameScreen'),
      },
    profile.data &&
      !avatar && {
        testID: SettingScreen.UPLOAD_PICTURE,
        icon: 'UserCircle',
        title: ['Profile', 'picture'],
        body: 'Add a picture to display on your profile.',
        onPress: () => open('UpdateProfileImageScreen'),
      },
    !hasDefaultNumber && {
      icon: 'Linked',
      title: ['Link', 'a number'],
      body: 'Add a number to your profile.',
      onPress: () => linkANumber('false'),
    },
  ];

  return (
    <ZolvaSafeAreaView childView={!showHeader} compactHeader>
      <View style={styles.header}>
        <GlowingAvatar avatar={avatar} onPress={() => open('UpdateProfileImageScreen')} />
        {!!displayName && (
          <ZolvaHeading align="center" numberOfLines={1} paddingBottom={false}>
            {displayName}
          </ZolvaHeading>
        )}
        {!!username && (
          <View>
            <ZolvaText bold align="center" mutedOpacity={0.64}>
              Orvane ID
            </ZolvaText>
            <ZolvaText align="center" customSize={16}>
              {username}
            </ZolvaText>
          </View>
        )}
        <ZolvaButton
          testID={SettingScreen.EDIT}
          text="Edit"
          theme="tertiary"
          align="center"
          compact
          onPress={() => open('PersonalDetailsScreen')}
        />
      </View>
      <ProfileFailure profile={profile} />
      <Prompts prompts={prompts.filter(prompt => !!prompt)} />
      <Delayed waitBeforeShow={10}>
        <View style={styles.sections}>
          {sections.map(({items, itemsIconBg}) => (
            <Fragment key={items.at(-1)?.title}>
              <ZolvaDivider />
              <View>
                <MenuCard items={items} itemsIconBg={itemsIconBg} onPress={({selectedItem}) => choose(selectedItem)} />
                {items[0] === NOTIFICATIONS && unread > 0 && <UnreadBadge count={unread} />}
              </View>
            </Fragment>
          ))}
          <ZolvaButton
            testID={SettingScreen.LOGOUT}
            text="Log out"
            icon="Exit"
            align="center"
            upperCase={false}
            backgroundColor={false}
            customFontSize={16}
            onPress={() => void triggerLoginRedirect()}
          />
          <BuildLines />
        </View>
      </Delayed>
    </ZolvaSafeAreaView>
  );
}

function UnreadBadge({count}: {count: number}) {
  return (
    <View accessible role="status" aria-label={`${count} unread`} style={styles.badge}>
      <ZolvaBadge value={count} size={18} circle={count < 100} theme="error" pressable={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: 12, paddingHorizontal: 16, paddingTop: 26},
  sections: {gap: 16, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 8},
  badge: {position: 'absolute', top: 14, left: 31, pointerEvents: 'none'},
});

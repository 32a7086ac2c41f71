import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {PersonalDetailScreen} from '@/core/analytics/testIds';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {ProfileFailure} from '../components/ProfileFailure';
import {useIdentity} from '../useIdentity';

type Editor = 'UpdateProfileImageScreen' | 'ChangeDisplayNameScreen' | 'ChangePinScreen';

const SCROLLER = {
  scrollEnabled: true,
  colMinWidth: 295,
  colCustomSpacing: 0,
  colShadowSpacing: true,
  marginFirstChild: true,
  navArrows: true,
};
// A mouse cannot swipe, so a wide window shows all the cards.
const COLUMNS = {columnView: true, style: {padding: 16}};
const TWO_COLUMNS_FROM = 900;

export function PersonalDetailsScreen({navigation}: ScreenProps<'PersonalDetailsScreen'>) {
  const {profile, displayName, avatar, username} = useIdentity();
  const isWide = useAppDimensions(state => state.appDimensions.width >= TWO_COLUMNS_FROM);
  const open = useWhileShown((screen: Editor) => navigation.navigate(screen));

  return (
    <ZolvaSafeAreaView pageTitle="Personal details" customNavCloseButton="ChevronLeft" scrollEnabled={isWide}>
      <ProfileFailure profile={profile} />
      <ZolvaGrid {...(isWide ? COLUMNS : SCROLLER)}>
        <DetailCard
          testID={PersonalDetailScreen.PROFILE_PICTURE}
          title="PROFILE PICTURE"
          onPress={() => open('UpdateProfileImageScreen')}>
          <ZolvaAvatar source={avatar || 'defaultAvatar'} size={224} align="center" pressable={false} cardContext />
        </DetailCard>
        <DetailCard
          testID={PersonalDetailScreen.PERSONAL_DETAILS}
          title="PERSONAL DETAILS"
          onPress={() => open('ChangeDisplayNameScreen')}>
          <Fact label="Display name" value={displayName || (profile.data ? 'Not set' : '')} />
        </DetailCard>
        <DetailCard title="PASSWORD AND SECURITY" onPress={() => open('ChangePinScreen')}>
          <Fact label="Username" value={username} />
          <Fact label="PIN" value="....." size={32} />
        </DetailCard>
      </ZolvaGrid>
    </ZolvaSafeAreaView>
  );
}

type DetailCardProps = {testID?: string; title: string; onPress: () => void; children: ReactNode};

function DetailCard({testID, title, onPress, children}: DetailCardProps) {
  return (
    <ZolvaCard testID={testID} title={title} shadow borderRadiusLarge onPress={event => event === 'card' && onPress()}>
      <View style={styles.content}>{children}</View>
    </ZolvaCard>
  );
}

function Fact({label, value, size = 20}: {label: string; value: string; size?: number}) {
  return (
    <View>
      <ZolvaText>{label}</ZolvaText>
      <ZolvaText bold customSize={size} numberOfLines={1}>
        {value}
      </ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({content: {height: 250, justifyContent: 'flex-end', gap: 16}});

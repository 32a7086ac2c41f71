import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsDrawer} from '@/component-package/ZdsDrawer';
import {ZdsText} from '@/component-package/ZdsText';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {imageAssets} from '@/design-tokens/images';
import {hexRaven} from '@/design-tokens/palette';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Backdrop} from '../components/Picture';
import {AppReferralDrawer} from './AppReferralDrawer';
import {FriendPicker, OutcomeIcon} from './parts';
import type {Outcome} from './rules';
import {useDoInstantAppReferral, useFetchAppReferals} from './useFetchAppReferals';

/** A wide window shows only a band of the picture: this one has the faces between the headline and the drawer. */
const WIDE_CROP = {top: '48%', left: '50%'} as const;

export function ShareTheApp() {
  const {appreferals} = useFetchAppReferals();
  const referral = useDoInstantAppReferral();
  const {height, showDrawer: isWide} = useAppDimensions(state => state.appDimensions);
  const [showContactList, setShowContactList] = useState(false);
  const isSmallOpen = !showContactList && !referral.data;

  const handleContactSelected = useGuardedAction(({phoneNumber}: ContactSelection) =>
    referral.mutateAsync(phoneNumber),
  );

  function pick() {
    referral.reset();
    setShowContactList(true);
  }

  return (
    <View style={styles.page}>
      <Backdrop source={imageAssets.appsharebg} contentPosition={isWide ? WIDE_CROP : 'top'} />
      <ZolvaSafeAreaView
        pageTitle="Share the app"
        screenType="inner-screen"
        navColorTheme={hexRaven}
        barStyle="dark-content"
        bgTransparent
        gradientBg={false}
        safeAreaInset={false}
        scrollEnabled={false}>
        {/* Only the bar of a wide window takes room of its own. */}
        <ZdsText size="HeadingL" style={[styles.headline, {marginTop: (isWide ? 0.03 : 0.18) * height}]}>
          {"Invite a friend\nto the Orvane App\nand they'll\nget 1 GB."}
        </ZdsText>
        <AppReferralDrawer
          open={isSmallOpen}
          referrals={appreferals}
          isBusy={appreferals.isFetching || referral.isPending}
          onRefer={pick}
        />
        <FriendPicker
          isOpen={showContactList}
          onChoose={handleContactSelected}
          onDismiss={() => setShowContactList(false)}
        />
        <StatusDrawer outcome={referral.data} onReferAnother={pick} onClose={referral.reset} />
      </ZolvaSafeAreaView>
    </View>
  );
}

type StatusDrawerProps = {outcome?: Outcome; onReferAnother: () => void; onClose: () => void};

function StatusDrawer({outcome, onReferAnother, onClose}: StatusDrawerProps) {
  return (
    <ZdsDrawer
      open={!!outcome}
      size="small"
      blurAmount={15}
      // Through a see-through ground the headline would run into the message.
      opacity={1}
      showCloseSection={!outcome?.isReferred}
      onClose={onClose}>
      {outcome && (
        <View style={styles.status}>
          <View role="alert" style={styles.words}>
            <OutcomeIcon isReferred={outcome.isReferred} icon={outcome.icon} />
            <ZdsText size="HeadingS">{outcome.title}</ZdsText>
          </View>
          <View style={styles.button}>
            <ZdsButton variant="primary" size="default" onPress={outcome.isReferred ? onClose : onReferAnother}>
              {outcome.isReferred ? 'Done' : 'Refer someone else'}
            </ZdsButton>
          </View>
        </View>
      )}
    </ZdsDrawer>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#7a613dff'},
  headline: {fontFamily: OrvaneSans.boldItalic, fontSize: 32, textAlign: 'center', color: hexRaven},
  status: {flex: 1, justifyContent: 'space-between', paddingVertical: 16},
  words: {alignItems: 'flex-start', gap: 16},
  button: {alignItems: 'center'},
});

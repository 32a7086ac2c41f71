/*
 * Lets a user refer a friend to the app and follow the referrals already made. Control passes
 * between three drawers: the one with the referrals starts a referral, the friend picker hands
 * over a number, and the status drawer tells the outcome. A chosen number goes to run, and the
 * ending that comes back opens the status drawer. From there the user either closes the outcome or
 * goes back to the picker.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsDrawer} from '@/component-package/ZdsDrawer';
import {ZdsText} from '@/component-package/ZdsText';
import type {Ending} from '@/core/changes/change';
import {useChange} from '@/core/changes/useChange';
import {isPressMeant} from '@/core/interaction/movement';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import type {ContactSelection} from '@/design-system/ZolvaContactList';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {imageAssets} from '@/design-tokens/images';
import {hexRaven} from '@/design-tokens/palette';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {PictureBackdrop} from '../components/Picture';
import {referToApp} from '../changes';
import {AppReferralDrawer} from './AppReferralDrawer';
import {FriendPicker, labelAfter, OutcomeIcon} from './parts';
import {useFetchAppReferals} from './useFetchAppReferals';

/** A wide window shows only a band of the picture: this one has the faces between the headline and the drawer. */
const WIDE_CROP = {top: '48%', left: '50%'} as const;

export function ShareTheApp() {
  const {appreferals} = useFetchAppReferals();
  // The page shows the wait and the outcome itself: isBusy goes to the referral drawer, and ending
  // to the status drawer.
  const {run, isBusy, ending, close} = useChange(referToApp, {ownLoader: true, ownEnding: true});
  const {height, showDrawer: isWide} = useAppDimensions(state => state.appDimensions);
  const [showContactList, setShowContactList] = useState(false);
  // Infinity sets no limit until the first layout has measured the free space below the headline.
  const [room, setRoom] = useState(Infinity);
  // Derived and not stored, so the referral drawer gives way as soon as the picker or an outcome
  // shows, and returns when both are gone.
  const isSmallOpen = !showContactList && !ending;

  // The picker need not be closed here, since its onDismiss also follows a choice.
  const handleContactSelected = ({phoneNumber}: ContactSelection) => run({phoneNumber});

  // Serves both the first referral and another one after a refusal.
  function pick() {
    // Ends the earlier outcome first, or its drawer would still be open together with the picker.
    close();
    setShowContactList(true);
  }

  // The empty view with flex 1 takes the height that the headline leaves, and its layout event
  // reports that height as room. The headline's margin follows the window: at a height of 800 it
  // is 144, or 24 in a wide window.
  return (
    <View style={styles.page}>
      <PictureBackdrop source={imageAssets.appsharebg} contentPosition={isWide ? WIDE_CROP : 'top'} />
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
        <View style={styles.fill} onLayout={event => setRoom(event.nativeEvent.layout.height)} />
        <AppReferralDrawer
          open={isSmallOpen}
          room={room}
          referrals={appreferals}
          isBusy={appreferals.isFetching || isBusy}
          onRefer={pick}
        />
        <FriendPicker
          isOpen={showContactList}
          onChoose={handleContactSelected}
          onDismiss={() => setShowContactList(false)}
        />
        <StatusDrawer ending={ending} onReferAnother={pick} onClose={close} />
      </ZolvaSafeAreaView>
    </View>
  );
}

/**
 * Without an ending the drawer is closed and has no content.
 */
type StatusDrawerProps = {ending?: Ending; onReferAnother: () => void; onClose: () => void};

/**
 * Tells how the referral ended. After a refusal the button leads back to the picker, and after
 * other endings it closes the drawer. The drawer's own close section is left out when the referral
 * is done, so the button remains.
 */
function StatusDrawer({ending, onReferAnother, onClose}: StatusDrawerProps) {
  // The drawer often rises under an impatient finger, which must not take the outcome away unread.
  const whenMeant = (act: () => void) => () => void (isPressMeant() && act());

  // The button stands outside the scrolling part, so a long message cannot push it out of reach.
  return (
    <ZdsDrawer
      open={!!ending}
      aria-label={ending?.words?.title}
      size="small"
      blurAmount={15}
      // Through a see-through ground the headline would run into the message.
      opacity={1}
      showCloseSection={ending?.kind !== 'done'}
      onClose={whenMeant(onClose)}>
      {ending && (
        <View style={styles.status}>
          <ScrollView role="alert" contentContainerStyle={styles.words}>
            <OutcomeIcon ending={ending} />
            <ZdsText size="HeadingS">{ending.words?.title}</ZdsText>
            {!!ending.words?.description && <ZdsText size="Body">{ending.words.description}</ZdsText>}
          </ScrollView>
          <View style={styles.button}>
            <ZdsButton
              variant="primary"
              size="default"
              onPress={whenMeant(ending.kind === 'refused' ? onReferAnother : onClose)}>
              {labelAfter(ending)}
            </ZdsButton>
          </View>
        </View>
      )}
    </ZdsDrawer>
  );
}

/**
 * The flex of fill is what makes the measured view as high as the free space, so room depends on
 * it.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#7a613dff'},
  fill: {flex: 1},
  headline: {fontFamily: OrvaneSans.boldItalic, fontSize: 32, textAlign: 'center', color: hexRaven},
  status: {flex: 1, gap: 16, paddingVertical: 16},
  words: {alignItems: 'flex-start', gap: 16},
  button: {alignItems: 'center'},
});

/*
 * Lets customers of one plan refer friends and follow their referrals. The outer component checks
 * the plan and shows a loading screen, an error or the referrals. The inner one gets its data and
 * state from a single hook and reports user actions and measurements back through tell. That state
 * sets the type and height of the glass panel, which holds either the list or the outcome of a
 * referral, and lies empty and closed while one is being sent.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {lower} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {goHome, navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {settings} from '@/core/settings';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {useIsDarkMode} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaBlurView} from '@/design-system/ZolvaBlurView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {imageAssets} from '@/design-tokens/images';
import {hexPearl, hexSunshine} from '@/design-tokens/palette';
import {Text} from '@/platform/text';
import {QueryView} from '@/shell/QueryView';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Picture, PictureBackdrop} from '../components/Picture';
import {GlassModal} from './GlassModal';
import {Grip, LearnMoreRow, LearnMoreSection, PendingInfoBox, ReferButton, StatusModal} from './panelParts';
import {panelTypeOf} from './panelState';
import {FriendPicker} from './parts';
import {ReferralStatusList} from './ReferralStatusList';
import {isAtLimit} from './rules';
import {useFriendAFriend} from './useFriendAFriend';

const TITLE = 'Refer a friend';

/**
 * The last two digits of each colour are its opacity: b8 is 184 of 255, about 72%, and a3 is 163
 * of 255, about 64%. The blur of the panel shows through by that much.
 */
const GLASS = {
  light: ['#e6eaebb8', '#e1e5e7b8'],
  dark: ['#000000a3', '#000000a3'],
  darkOutcome: ['#363c3fb8', '#2f3437b8'],
};

/** Only for customers of the Tribeo plan; anybody else is sent home. */
export function ReferAFriend() {
  const {dashboardData} = useDataContext();
  // Any plan whose name contains the word counts, whatever its case.
  const isYouthPlan = lower(dashboardData.data?.subscriber?.pricePlan?.name).includes('tribeo');
  // Whose plan could not be read may well be one.
  const hasFailed = dashboardData.isError && !dashboardData.data;
  // Waits for the end of a fetch, since a refresh may still bring the right plan, and for the
  // focus, so that a screen in the background does not send the user home.
  const mustLeave = useIsFocused() && !isYouthPlan && !hasFailed && !dashboardData.isFetching;

  useEffect(() => {
    if (mustLeave) goHome();
  }, [mustLeave]);

  // The plan comes first, so data already loaded keeps the referrals open even if a later refresh
  // fails. The loading screen covers both the wait and the moment before the user is sent home.
  if (isYouthPlan) return <Referrals />;
  if (!hasFailed) return <AppLoadingScreen blurBg />;
  return (
    <ZolvaSafeAreaView
      pageTitle={TITLE}
      pageError
      pageErrorTitle="Your referrals couldn't load."
      pageErrorBtnPressed={() => void dashboardData.refetch()}
    />
  );
}

function Referrals() {
  // The hook sits in this component rather than in the outer one, so it runs only for customers of
  // the plan.
  const {referrals, panel, tell, isBusy, ending, handleContactSelected, handleConfirmation} = useFriendAFriend();
  const windowHeight = useAppDimensions(state => state.appDimensions.height);
  const isDarkMode = useIsDarkMode();
  const insets = useSafeInsets();

  const openTerms = useWhileShown(() => navigate('WebviewScreen', {title: TITLE, url: settings.YOUTH_PLAN_TERMS_URL}));

  // Missing data counts as no referrals. The button is therefore disabled through isLoading as
  // well, as an empty list alone says nothing about the limit.
  const myreferralList = referrals.data ?? [];
  const hasReferrals = myreferralList.length > 0;
  const showStatusModal = ending !== undefined;
  // An outcome overrides the panel's own state and takes the fixed share of 'long', so the height
  // last measured for the list plays no part in it.
  const panelType = showStatusModal ? 'long' : panelTypeOf(panel, windowHeight);
  // The view inside the scroll view takes its natural height, whatever the height of the panel.
  // That height is reported with the window's and comes back as panel.contentHeight, so the panel
  // can fit its content. With a bottom inset of 34 the padding at the foot is 50.
  const list = (
    <ScrollView showsVerticalScrollIndicator={false}>
      <View
        style={[styles.content, {paddingBottom: 16 + insets.bottom}]}
        onLayout={({nativeEvent}) => tell({type: 'measured', height: nativeEvent.layout.height, windowHeight})}>
        <Grip isDrawn={hasReferrals} isFull={!panel.showlitleDetail} onPress={() => tell({type: 'grip'})} />
        <QueryView query={referrals} waiting={false} empty={false}>
          {data => (
            <View style={styles.sides}>
              <ZolvaText bold customSize={20}>
                Referral status.
              </ZolvaText>
              {isAtLimit(data) && !panel.isNoticeClosed && (
                <PendingInfoBox onClose={() => tell({type: 'noticeClosed'})} />
              )}
              <ReferralStatusList data={data} isDarkMode={isDarkMode} />
            </View>
          )}
        </QueryView>
        <ReferButton
          hasReferrals={hasReferrals}
          disabled={referrals.isLoading || isAtLimit(myreferralList)}
          onPress={() => tell({type: 'pick'})}
        />
        <View style={styles.sides}>
          <LearnMoreRow isOpen={panel.isLearnMoreOpen} onPress={() => tell({type: 'learnMore'})} />
          {panel.isLearnMoreOpen && <LearnMoreSection onTerms={openTerms} />}
        </View>
      </View>
    </ScrollView>
  );

  // While a referral is being sent the type 'none' closes the panel and its content is left out;
  // afterwards the panel slides up anew with the list or the outcome. The invitation gives way to
  // a blur for the outcome. The contact picker stands outside the panel, which would otherwise
  // clip it.
  return (
    <View style={styles.page}>
      <PictureBackdrop source={imageAssets.pauseeffect} />
      {showStatusModal && <ZolvaBlurView blurAmount={38} />}
      <ZolvaSafeAreaView
        pageTitle={TITLE}
        // Over the blur the bars follow the theme.
        {...(!showStatusModal && {navColorTheme: hexPearl, barStyle: 'light-content'})}
        bgTransparent
        gradientBg={false}
        safeAreaInset={false}
        scrollEnabled={false}>
        <View style={styles.stage}>
          {!showStatusModal && <Invitation top={0.26 * windowHeight} />}
          <GlassModal
            type={isBusy ? 'none' : panelType}
            contentHeight={panel.contentHeight}
            liearBgLightMode={GLASS.light}
            liearBgDarkMode={showStatusModal ? GLASS.darkOutcome : GLASS.dark}>
            {ending ? (
              <StatusModal ending={ending} isBusy={referrals.isFetching} onPress={handleConfirmation} />
            ) : (
              !isBusy && list
            )}
          </GlassModal>
        </View>
        <FriendPicker
          flattenList
          isOpen={panel.showContactList}
          onChoose={handleContactSelected}
          onDismiss={() => tell({type: 'pickerClosed'})}
        />
      </ZolvaSafeAreaView>
    </View>
  );
}

/**
 * The headline is pushed down by a share of the window instead of a fixed distance: 208 in a
 * window of 800. The inner text changes only font and colour and takes its size from the headline
 * around it.
 */
function Invitation({top}: {top: number}) {
  return (
    <>
      <Picture source={imageAssets.referalafriendgirl} contentFit="contain" contentPosition="bottom" />
      <Text role="heading" style={[styles.headline, {marginTop: top}]}>
        Get a <Text style={styles.prize}>1 GB</Text>
        {' Socivo for\nyou and your friends.'}
      </Text>
    </>
  );
}

/**
 * The stage clips its overflow, so the panel is out of sight when its slide starts below the foot.
 * The content's 8 and the 16 of the sides add up to a margin of 24 for the text.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#6A2a51'},
  stage: {flex: 1, overflow: 'hidden'},
  headline: {fontFamily: OrvaneSans.boldItalic, fontSize: 28, lineHeight: 34, textAlign: 'center', color: hexPearl},
  prize: {fontFamily: OrvaneSans.boldItalic, color: hexSunshine},
  // A load notice brings the other 16 itself.
  content: {paddingHorizontal: 8},
  sides: {paddingHorizontal: 16},
});

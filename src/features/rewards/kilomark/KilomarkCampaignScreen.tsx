/*
 * Draws the campaign page: a picture on gold, and over its lower edge a card with the week's
 * entries, the buttons, the prizes and the terms. The feature gate comes first and holds the page
 * back behind a loading screen while it is checking. The campaign query then decides on the
 * entries and the claim button, while the rest of the page doesn't wait for it.
 */
import {StyleSheet, View} from 'react-native';
import {ZdsButton} from '@/component-package/ZdsButton';
import {ZdsDivider} from '@/component-package/ZdsDivider';
import {ZdsText} from '@/component-package/ZdsText';
import {remoteValue} from '@/core/config/appConfig';
import {UNKNOWN} from '@/core/format/money';
import {formatNumberWithSpaces} from '@/core/format/numbers';
import {textOf} from '@/core/format/values';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {useIsDarkMode} from '@/design-system/theme';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {imageAssets} from '@/design-tokens/images';
import {ofMode} from '@/design-tokens/modes';
import {hexRaven} from '@/design-tokens/palette';
import {useSummerCampaign} from '@/features/landing';
import {GradientView} from '@/platform/gradient';
import {QueryView} from '@/shell/QueryView';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Picture} from '../components/Picture';
import {KilomarkPrizeCard} from './KilomarkPrizeCard';
import {GOLD, palettes} from './palette';
import {useFeatureGate} from './useFeatureGate';

/**
 * Speaks of the entries alone, since a failed query takes the place of that block and leaves the
 * buttons and prizes usable.
 */
const ENTRIES_FAILED = {title: 'Your entries couldn’t load.', button: 'Refresh', icon: 'Fault'} as const;

export function KilomarkCampaignScreen() {
  const {checking} = useFeatureGate('kilomark', 'FEATURE_KILOMARK_CAMPAIGN');
  const {summerCampaign} = useSummerCampaign();
  // The drawer's presence is taken as the sign of a wide window, where the picture and the card
  // are both held to the same centred column of at most 480.
  const {height, showDrawer: isWide} = useAppDimensions(state => state.appDimensions);
  const isDarkMode = useIsDarkMode();
  const insets = useSafeInsets();
  // Colours the card and the terms. The ground and the navigation bar don't follow the mode: they
  // stay gold with dark lettering.
  const palette = ofMode(palettes, isDarkMode);

  const recharge = useWhileShown(() => navigate('RechargeStack', {screen: 'RechargeScreen'}));
  // Goes without giftDetails, so the gift screen opens on its list and not on a claim.
  const claim = useWhileShown(() => navigate('RewardsStack', {screen: 'GiftScreen'}));
  // The address is read at the press and not while drawing, so a setting that changed in the
  // meantime is picked up.
  const openTerms = useWhileShown(() =>
    navigate('WebviewScreen', {url: remoteValue('FEATURE_KILOMARK_CAMPAIGN_TERMS_AND_CONDITION')}),
  );

  // Has to stay below the hooks: returning before one of them would change how many run from one
  // render to the next, which React doesn't allow.
  if (checking) return <AppLoadingScreen blurBg />;
  // The safe area and the bottom spacer are switched off so that the card can reach the lower
  // edge. It therefore adds the inset to its own padding: an inset of 34 gives 24 + 34 = 58. The
  // picture's share follows the window, so a height of 800 gives it 480. The claim button needs a
  // winner in the loaded data, so it is absent while the query is loading.
  return (
    <ZolvaSafeAreaView
      pageTitle="Kilomark"
      customNavCloseButton="ChevronLeft"
      navColorTheme={hexRaven}
      barStyle="dark-content"
      customBgColor={GOLD}
      gradientBg={false}
      safeAreaInset={false}
      bottomSpacer={false}>
      <View style={[{height: 0.6 * height}, isWide && [styles.column, styles.rounded]]}>
        <Picture source={imageAssets.kilomark} contentPosition="bottom" />
      </View>
      <View
        style={[
          styles.card,
          styles.rounded,
          isWide && styles.column,
          {backgroundColor: palette.card, paddingBottom: 24 + insets.bottom},
        ]}>
        <GradientView colors={[palette.cardTop, palette.card]} style={styles.cardTop} />
        <View style={styles.block}>
          {/* Without a number there is nothing to ask about. */}
          {summerCampaign.isEnabled && (
            <QueryView query={summerCampaign} failed={ENTRIES_FAILED}>
              {({entries}) => <Entries count={textOf(entries)} />}
            </QueryView>
          )}
          <View style={styles.buttons}>
            <ZdsButton variant="primary" size="default" onPress={recharge}>
              Recharge to WIN
            </ZdsButton>
            {!!summerCampaign.data?.winner && (
              <ZdsButton variant="secondary" size="default" onPress={claim}>
                Claim my prize
              </ZdsButton>
            )}
          </View>
        </View>
        <View style={styles.middleDivider}>
          <ZdsDivider size={1} />
        </View>
        <View style={styles.block}>
          <ZdsText size="HeadingS">More than 300 000 customers stand to win prizes like:</ZdsText>
          <KilomarkPrizeCard isDarkMode={isDarkMode} />
          <View style={styles.lastDivider}>
            <ZdsDivider size={1} />
            <View style={styles.terms}>
              <ZdsText size="MicroRegular" style={{color: palette.terms}}>
                By entering, you agree to our
              </ZdsText>
              <ZolvaButton
                {...LINK}
                text="Terms and Conditions"
                customFontSize={12}
                customFontColor={palette.terms}
                onPress={openTerms}
              />
            </View>
          </View>
        </View>
      </View>
    </ZolvaSafeAreaView>
  );
}

/**
 * Stands below the screen that uses it, which works because it is read during rendering, after the
 * module has run. Padding and full width are off so that the link can sit in line with the words
 * before it.
 */
const LINK = {type: 'hyperLink', underLine: true, padding: false, maxWidth: false} as const;

/**
 * The count comes as text, and if formatting leaves it empty, UNKNOWN is shown in its place. The
 * divider belongs to this part, so it disappears together with the entries and leaves no stray
 * line above the buttons.
 */
function Entries({count}: {count: string}) {
  return (
    <>
      <View style={styles.entries}>
        <ZdsText size="HeadingXXL">{formatNumberWithSpaces(count) || UNKNOWN}</ZdsText>
        <ZdsText size="MicroBold" style={styles.muted}>
          ENTRIES THIS WEEK
        </ZdsText>
      </View>
      <ZdsDivider size={1} />
    </>
  );
}

/**
 * The card is pulled up by 36, more than its corner radius of 24, so its rounded corners lie
 * wholly over the picture and no gap shows behind them.
 */
const styles = StyleSheet.create({
  // Any wider, and the picture would lose its prizes.
  column: {alignSelf: 'center', width: '100%', maxWidth: 480},
  rounded: {borderTopLeftRadius: 24, borderTopRightRadius: 24, overflow: 'hidden'},
  card: {flexGrow: 1, marginTop: -36, paddingTop: 24},
  cardTop: {position: 'absolute', top: 0, left: 0, right: 0, height: 120},
  block: {gap: 24, paddingHorizontal: 20},
  entries: {alignItems: 'center'},
  muted: {opacity: 0.65},
  buttons: {alignSelf: 'center', width: 176, gap: 16},
  middleDivider: {marginVertical: 32},
  lastDivider: {gap: 8, marginTop: 24},
  terms: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4},
});

import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {useGoBack} from '@/core/navigation/useGoBack';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {ThemeContext} from '@/design-system/theme';
import {PEARL, RAVEN} from '@/design-system/theme/colors';
import {GradientFill} from '@/design-system/theme/GradientFill';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaGrid} from '@/design-system/ZolvaGrid';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaNavigation} from '@/design-system/ZolvaNavigation';
import {ZolvaText} from '@/design-system/ZolvaText';
import {openInsurerPage} from '../insurerPages';
import {useStepLoad} from '../useStepLoad';
import {KindTile, QuoteCard} from './cards';
import {COVER_BLUE, coverPlans, disclosure, insurableKinds} from './cover';

const LOAD_WAIT = 500;
const PAGE_GREY = '#D6D9DC';
// Lets the plan's colour through at the top only.
const veil = {
  colors: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0)', PAGE_GREY, PAGE_GREY],
  locations: [0, 0.129, 0.396, 1],
};

/** The plans are built into the app, but arrive like those of a service. */
const fetchQuotes = () => coverPlans;

type OfferProps = {
  /** Inside the quote wizard, whose bar stands in place of the page's own. */
  isStep?: boolean;
};

/** The cover plans and the ways to the insurer. It looks the same in both themes. */
export function InsuranceQuoteOfferScreen({isStep}: OfferProps) {
  const {width, showDrawer: isWide} = useAppDimensions(state => state.appDimensions);
  const insets = useSafeInsets();
  const plans = useStepLoad(fetchQuotes, LOAD_WAIT);
  const [activeIndex, setActiveIndex] = useState(0);
  const open = useGuardedAction(openInsurerPage);

  if (!plans) return <AppLoadingScreen bgColor="transparent" />;
  const {primaryColor = COVER_BLUE, isBright} = plans[activeIndex] ?? {};
  const ink = isBright ? RAVEN : PEARL;

  return (
    <ThemeContext value={false}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scroller}>
        <View style={[styles.page, isStep && styles.step, {paddingBottom: insets.bottom + 32}]}>
          <GradientFill colors={[primaryColor, COVER_BLUE]} />
          <GradientFill {...veil} />
          <View style={[styles.column, isWide && styles.roomForArrows]}>
            {!isStep && <Header ink={ink} />}
            <ZolvaHeading size="large" colorFixed={ink} paddingBottom={false} style={styles.sides}>
              Choose the cover that fits your lifestyle.
            </ZolvaHeading>
            <View style={styles.group}>
              <ZolvaGrid
                scrollEnabled
                fullscreen
                navArrows
                navigationTicker={false}
                colMinWidth={295}
                colCustomSpacing={16}
                marginFirstChild
                marginFirstChildGap={16}
                onScrollEndDrag={setActiveIndex}>
                {plans.map(plan => (
                  <QuoteCard key={plan.id} quote={plan} />
                ))}
              </ZolvaGrid>
              <ZolvaNavigation activeIndex={activeIndex} itemsLen={plans.length} />
            </View>
            <ZolvaButton align="center" text="Get a quote" onPress={() => open('INSURANCE_DEVICE_COVER_URL')} />

            <View style={[styles.sides, styles.group]}>
              <ZolvaHeading size="medium" colorFixed={RAVEN} paddingBottom={false}>
                What you can insure.
              </ZolvaHeading>
              <View style={styles.tiles}>
                {insurableKinds.map(kind => (
                  <KindTile key={kind.id} kind={kind} />
                ))}
              </View>
            </View>

            <View style={[styles.sides, styles.group]}>
              <ZolvaHeading customSize={22} colorFixed={RAVEN} paddingBottom={false}>
                Easily manage and claim on the self-service portal.
              </ZolvaHeading>
              <ZolvaText customSize={16} colorFixed={RAVEN}>
                Upgrade, downgrade, or cancel your policies online via the self-service portal. You can also submit and
                track claims through the portal.
              </ZolvaText>
              <ZolvaButton
                align="center"
                type="hyperLink"
                text="Visit self-service portal"
                paddingVertical={13}
                paddingHorizontal={16}
                style={[styles.outlined, {minWidth: Math.min(0.6 * width, 200)}]}
                onPress={() => open('INSURANCE_CLAIMS_URL')}
              />
              <ZolvaButton
                align="center"
                type="hyperLink"
                text="Call me back"
                style={{minWidth: Math.min(0.5 * width, 150)}}
                onPress={() => open('INSURANCE_CALL_ME_BACK_URL')}
              />
              <ZolvaDivider />
              <ZolvaText customSize={14} colorFixed={RAVEN}>
                {disclosure}
              </ZolvaText>
            </View>
          </View>
        </View>
      </ScrollView>
    </ThemeContext>
  );
}

function Header({ink}: {ink: string}) {
  const goBack = useGoBack();
  return (
    <View style={[styles.sides, styles.header]}>
      <ZolvaIcon icon="ChevronLeft" aria-label="Back" customSize={24} customColor={ink} onPress={goBack} />
      <ZolvaText customSize={22} align="center" colorFixed={ink}>
        Insurance
      </ZolvaText>
      <ZolvaIcon icon="Close" customSize={24} customColor={ink} onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  scroller: {flexGrow: 1},
  page: {flexGrow: 1, overflow: 'hidden', paddingTop: 60, borderBottomLeftRadius: 24, borderBottomRightRadius: 24},
  step: {paddingTop: 24, borderTopLeftRadius: 24, borderTopRightRadius: 24},
  column: {alignSelf: 'center', width: '100%', maxWidth: 734, gap: 24},
  roomForArrows: {paddingHorizontal: 48},
  sides: {paddingHorizontal: 16},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  group: {gap: 16},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  outlined: {borderWidth: 1, borderColor: RAVEN, borderRadius: 30},
});

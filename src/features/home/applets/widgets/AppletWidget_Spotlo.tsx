/*
 * Shows whether the user is in the zone and has an active plan, counts down to the expiry, and
 * opens the Spotlo web page after a permission check. The dashboard gives eligibility and expiry,
 * the offer query the zone and the plan query the activity. A user who is not eligible gets no
 * card, but the queries and the message to the host still run. When the countdown ends it reports
 * back up, and the heading changes.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigate} from '@/core/navigation/navigationRef';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {FormatText} from '@/design-system/FormatText';
import {SUNSHINE} from '@/design-system/theme/colors';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexCrimsonDark, hexGreenDark} from '@/design-tokens/palette';
import {readSpotloParams} from '@/shell/webView/spotloParams';
import {checkPermissions} from '../../hotSpot/checkPermissions';
import {isSpotloEligible} from '../../hotSpot/hotSpotRules';
import {useSpotloApi} from '../../hotSpot/queries';
import {useHostAction, type AppletWidgetProps} from '../widgetFrame';
import {AppletCard, AppletPicture, BRAND_LOOK} from './AppletCard';
import {CountdownTimer} from './CountdownTimer';

export function AppletWidget_Spotlo({iconAddRemove, onPress}: AppletWidgetProps) {
  const {msisdn, dashboardData} = useDataContext();
  const {useFetchPersonalisedOffer, useFetchValidatePlan} = useSpotloApi();
  const offer = useFetchPersonalisedOffer(msisdn);
  const plan = useFetchValidatePlan(msisdn);
  // Kept here and not in the timer, because the timer sets it while the heading reads it to swap
  // the activity pill for the out-of-time text.
  const [isComplete, setIsComplete] = useState(false);
  const isEligible = isSpotloEligible(dashboardData.data);
  // Decides two things: with an expiry the card shows the countdown and opens 'spotlo', without
  // one it shows the satellite and opens 'offers'.
  const expiry = textOf(dashboardData.data?.spotlo?.expiryDate);
  // The offer is not waited for, so the card can be opened before it has come.
  const isLoading = dashboardData.isLoading || plan.isLoading;
  // One failed query is enough for the error face, and a retry repeats just the failed ones,
  // leaving good answers alone.
  const failed = [dashboardData, offer, plan].filter(query => query.isError);

  useRefetchOnFocus(offer.refetch);
  useRefetchOnFocus(plan.refetch);
  // Has to stand before the early return: hooks must run in the same order on each render, and the
  // host must hear 'removeApplet' precisely when nothing is drawn.
  useHostAction(onPress, isEligible);

  const open = useGuardedAction(async () => {
    // Without the permissions the tap ends here and no page opens.
    if (!(await checkPermissions())) return;
    // Read only now: the page gets the access token, which the gate may just have renewed.
    navigate('SpotloStack', {screen: 'WebviewScreen', params: readSpotloParams(expiry ? 'spotlo' : 'offers')});
  });

  if (!isEligible) return null;
  return (
    <AppletCard
      {...BRAND_LOOK}
      gradientBg="bgDarkLinearGradient"
      iconAddRemove={iconAddRemove}
      pressable={!isLoading}
      onOpen={open}
      contentLoading={isLoading}
      showError={failed.length > 0}
      ErrorText1={'Spotlo applet couldn’t load. \nPlease try refresh.'}
      onRetry={() => failed.forEach(query => void query.refetch())}>
      <ZolvaIcon icon="SpotloUnion" customSize={40} customColor={SUNSHINE} />
      <View style={styles.heading}>
        <ZolvaText bold upperCase isOnDarkContext customSize={20}>
          Spot
          <FormatText styles={['extraBold']} colorFixed={SUNSHINE}>
            lo
          </FormatText>
        </ZolvaText>
        <Pill isGood={!!offer.data?.inZone} good="IN ZONE" bad="NOT IN ZONE" isBold />
        {isComplete ? <OutOfTime /> : <Pill isGood={!!plan.data?.isActive} good="ACTIVE" bad="INACTIVE" />}
      </View>
      <View style={styles.area}>
        {expiry ? (
          <CountdownTimer expireDate={expiry} setIsComplete={setIsComplete} />
        ) : (
          <>
            <ZolvaIcon icon="Eclipse" customSize={100} customColor="#282525" style={styles.eclipse} />
            <AppletPicture name="Satelite" style={styles.satellite} />
          </>
        )}
      </View>
    </AppletCard>
  );
}

/**
 * Word and colour follow the same flag. The callers turn a missing answer into false, so it reads
 * as the bad case.
 */
function Pill({isGood, good, bad, isBold}: {isGood: boolean; good: string; bad: string; isBold?: boolean}) {
  return (
    <View style={styles.pill}>
      <ZolvaText fontWeightLight={!isBold} customSize={11} colorFixed={isGood ? hexGreenDark : hexCrimsonDark}>
        {isGood ? good : bad}
      </ZolvaText>
    </View>
  );
}

/**
 * Takes the place of the activity pill and moves to the right end of the heading through its
 * automatic left margin. "Buy now" is plain text; the press belongs to the card.
 */
function OutOfTime() {
  return (
    <View style={styles.outOfTime}>
      <ZolvaText customSize={11} colorFixed="#ABADAF">
        {"You're out of time"}
      </ZolvaText>
      <ZolvaText bold customSize={12} colorFixed={SUNSHINE}>
        Buy now
      </ZolvaText>
    </View>
  );
}

/**
 * The heading is raised because the pictures below are taken out of the flow and could otherwise
 * cover it. Their negative offsets reach into the card's padding of 16: -14 ends 2 short of the
 * edge, and -20 goes 4 past it.
 */
const styles = StyleSheet.create({
  heading: {flexDirection: 'row', alignItems: 'center', gap: 8, zIndex: 1},
  pill: {paddingVertical: 3, paddingHorizontal: 6, borderRadius: 4, backgroundColor: '#282525'},
  outOfTime: {marginLeft: 'auto', alignItems: 'flex-end'},
  area: {flex: 1, alignItems: 'center', justifyContent: 'flex-end'},
  eclipse: {position: 'absolute', bottom: -14},
  satellite: {position: 'absolute', bottom: -20, width: 250, height: 110},
});

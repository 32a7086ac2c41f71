/*
 * Draws the page of a home internet plan: a slogan card with a button to change the plan, then
 * rows about the router, the plan and the SIM. The speed and the slogans on the card are fixed
 * text, whatever plan is passed in. HomeInternet holds no state of its own; a press on the button
 * ends in one of two callbacks, chosen by changePlan. ProductsItemListInternet reads the rows
 * straight from the plan details.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {isFlagOn, remoteValue} from '@/core/config/appConfig';
import {lower, textOf, type LooseValue} from '@/core/format/values';
import {isRecord, recordsOf} from '@/core/helpers/json';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {imageAssets} from '@/design-tokens/images';
import {hexRaven} from '@/design-tokens/palette';
import {Text} from '@/platform/text';
import {DetailRow} from '../components/DetailCard';

type HomeInternetProps = {
  data: PlanDetails;
  currentPlanDetails?: PricePlan;
  selectedMsisdn: string;
  /** How far a notice that lies over the top reaches down. */
  coveredHeight: number;
  handleForm: () => void;
  onChangeOnline: (url: string) => void;
};

/**
 * These are compared with the plan's code after lower, so an entry with a capital letter would
 * never match.
 */
const CHANGED_ONLINE = ['m2m', 'vlc'];

export function HomeInternet({data, currentPlanDetails: plan, selectedMsisdn, ...props}: HomeInternetProps) {
  // The card and the button share this colour. The text on both stays hexRaven in either mode, so
  // both shades have to be light enough for it.
  const backgroundColor = useIsDarkMode() ? '#FFCB06' : '#FFCC00';

  // Going online needs the flag as well as a listed code. With the flag on, a code of 'VLC'
  // becomes 'vlc' and goes to onChangeOnline; with the flag off, the same plan gets the form.
  function changePlan() {
    const isOnline = isFlagOn('TOGGLE_PWA') && CHANGED_ONLINE.includes(lower(plan?.code));
    // onChangeOnline takes a string, so a missing remote value reaches it as an empty one.
    if (isOnline) props.onChangeOnline(remoteValue('CHANGE_HOME_INTERNET_PWA_URL') ?? '');
    else props.handleForm();
  }

  // The top padding pushes the card clear of the notice: with 100 covered, the content starts at
  // 124. The minimum height of 480 applies only when there is a plan.
  return (
    <>
      <View style={[styles.header, plan && styles.underBar, {paddingTop: props.coveredHeight + 24}]}>
        <View style={[styles.card, {backgroundColor}]}>
          <Image source={imageAssets.Router} contentFit="contain" accessibilityLabel="" style={styles.router} />
          <View style={styles.speed}>
            <Slogan size={72}>50</Slogan>
            <View>
              <Slogan size={22}>MyOrvane Home</Slogan>
              <Slogan size={44}>Mbps</Slogan>
            </View>
          </View>
          <Slogan size={44}>Uncapped</Slogan>
        </View>
        <ZolvaButton
          align="center"
          text="Change plan"
          bold
          fontFamily={OrvaneSans.bold}
          borderRadius={24}
          gradientBtn={false}
          customBgColor={backgroundColor}
          customFontColor={hexRaven}
          onPress={changePlan}
        />
      </View>
      <ProductsItemListInternet data={data} msisdn={selectedMsisdn} />
    </>
  );
}

/**
 * The size stays the same whatever text size the device is set to, so the slogan keeps fitting its
 * card. The line height follows the size: 72 gives 82.8.
 */
function Slogan({size, children}: {size: number; children: string}) {
  return (
    <Text allowFontScaling={false} style={[styles.slogan, {fontSize: size, lineHeight: size * 1.15}]}>
      {children}
    </Text>
  );
}

function ProductsItemListInternet({data: {subscriber, kyc}, msisdn}: {data: PlanDetails; msisdn: string}) {
  const devices = subscriber?.deviceDetails;
  // A single record is taken as it is, without comparing its customerId. From a list only the
  // entry for the selected number counts; without a match there is no name, and the "Device" row
  // is left out, while the other rows stay even when their values are empty.
  const device = isRecord(devices) ? devices : recordsOf(devices).find(({customerId}) => customerId === msisdn);
  const deviceName = textOf(device?.name as LooseValue);

  return (
    <View style={styles.details}>
      <Title>Router details</Title>
      <ZolvaText customSize={16}>Device details are based on your original purchase information.</ZolvaText>
      {!!deviceName && <DetailRow label="Device" value={deviceName} />}
      <Title>Plan details</Title>
      <DetailRow label="Plan name" value={textOf(subscriber?.pricePlanName)} />
      <Title>SIM details</Title>
      <DetailRow label="PUK number" value={textOf(subscriber?.simDetails?.pukNumber)} />
      <DetailRow label="SIM number" value={textOf(kyc?.msisdn)} />
      <DetailRow label="SIM Serial Number" value={textOf(subscriber?.simDetails?.serialNumber)} />
    </View>
  );
}

/**
 * The margin adds to the gap of the list, so a section starts 24 below the row before it, against
 * 12 between rows.
 */
function Title({children}: {children: string}) {
  return (
    <ZolvaHeading customSize={18} paddingBottom={false} style={styles.title}>
      {children}
    </ZolvaHeading>
  );
}

/**
 * In the header, flex-end moves the card and the button to the bottom of any spare height. The
 * router is positioned absolutely, so it takes no room from the slogans and sticks out 8 to the
 * right of the card and 12 below it.
 */
const styles = StyleSheet.create({
  header: {justifyContent: 'flex-end', gap: 30, paddingHorizontal: 16},
  underBar: {minHeight: 480},
  card: {
    minHeight: 175,
    justifyContent: 'center',
    padding: 16,
    borderRadius: 24,
    boxShadow: '0px 12px 24px rgba(255, 204, 0, 0.3)',
  },
  router: {position: 'absolute', right: -8, bottom: -12, width: 100, height: 118},
  speed: {flexDirection: 'row', alignItems: 'center', gap: 8},
  slogan: {fontFamily: OrvaneSans.boldItalic, color: hexRaven},
  details: {gap: 12, padding: 16},
  title: {marginTop: 12},
});

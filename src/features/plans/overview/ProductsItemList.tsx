/*
 * Lays out what is known of a number's plan as a column of texts and cards. The main component
 * first derives its values from the number's details and the plan record, then passes them to the
 * detail cards and to the helpers for the upgrade offer and the device. Whether `contract` is
 * given decides between the postpaid content and the plain description. Nothing is loaded or kept
 * here, and the records may still be missing.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import type {PlanDetails, PricePlan} from '@/core/api/records/plans';
import {formatDay} from '@/core/format/dates';
import {sentenceCaseStyle} from '@/core/format/text';
import {textOf, unbroken, type LooseValue} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import {hexPearl} from '@/design-tokens/palette';
import {DetailCard, DetailRow, DetailTitle} from '../components/DetailCard';
import {allowanceOf, billingDateOf, isPlexano, isRouterPlan, priceOf} from '../planFacts';

type ProductsItemListProps = {
  data: PlanDetails;
  currentPlanDetails?: PricePlan;
  /** What only a postpaid number has. */
  contract?: {selectedMsisdn: string; onUpgrade: () => void};
};

export function ProductsItemList({data, currentPlanDetails: plan, contract}: ProductsItemListProps) {
  const {subscriber, kyc, upgrade} = data;
  const isRouter = isRouterPlan(plan);
  // Can come out empty, like the description below. The `!!` in front of each makes the condition
  // a boolean, because React Native takes no bare text directly in a View.
  const changedOn = formatDay(subscriber?.pricePlan?.activationDate, 'MMM');
  const description = textOf(plan?.longDescription);
  // Without a contract this compares with undefined, which a record lacking a `customerId` would
  // match. The device is therefore drawn only if there is a contract too.
  const device = recordsOf(subscriber?.deviceDetails).find(each => each.customerId === contract?.selectedMsisdn);

  // Plexano is tested first, so such a plan shows its allowance even under a contract. With a data
  // size of 20 and a price of R249,00 the first entry reads "20 GB data": "R249,00 PM". A plan
  // that is neither Plexano nor under contract leaves this undefined.
  const planDetails = isPlexano(plan)
    ? {...allowanceOf(plan, priceOf(plan)), 'Next billing date': billingDateOf(data).displayValue}
    : contract && {
        'Plan name': textOf(subscriber?.pricePlan?.name),
        'Plan expires': formatDay(kyc?.terminationDate, 'MMMM'),
        'Next upgrade': formatDay(upgrade?.eligibilityDate, 'MMMM'),
      };
  const sim = subscriber?.simDetails;

  return (
    <View style={styles.list}>
      {!isRouter && !!changedOn && <ZolvaText mutedOpacity={0.64}>Last changed on {changedOn}</ZolvaText>}
      {contract && Number(upgrade?.Eligible) === 1 && (
        <UpgradeCard from={formatDay(upgrade?.eligibilityDate, 'MMM')} onPress={contract.onUpgrade} />
      )}
      {!contract && !!description && <ZolvaText customSize={16}>{description}</ZolvaText>}
      {contract && device && <DeviceDetails device={device} isRouter={isRouter} />}
      <DetailCard title="Plan details." entries={planDetails} />
      <DetailCard title="Rates." entries={recordsOf(plan?.rates)} />
      <DetailCard
        title="SIM details."
        entries={{'PUK number': textOf(sim?.pukNumber), 'SIM number': textOf(sim?.serialNumber)}}
      />
    </View>
  );
}

/**
 * An empty `from` drops the word before it too, so the sentence ends at "upgrade". The image fills
 * the card and comes first, which puts the texts and the arrow on top of it.
 */
function UpgradeCard({from, onPress}: {from: string; onPress: () => void}) {
  return (
    <ZolvaCard
      pressable
      bodyWidth
      padding={false}
      alignItems="stretch"
      onPress={event => event === 'card' && onPress()}>
      <View style={styles.upgrade}>
        <Image
          source={imageAssets.upgrade}
          contentPosition={{left: '50%', top: '75%'}}
          accessibilityLabel=""
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.offer}>
          <ZolvaText customSize={20} colorFixed={hexPearl}>
            You are eligible for an early upgrade{from && ' from '}
            <FormatText styles={['extraBold']} colorFixed={hexPearl}>
              {unbroken(from)}
            </FormatText>
          </ZolvaText>
          <ZolvaText bold customSize={20} colorFixed={hexPearl}>
            Get it now!
          </ZolvaText>
        </View>
        <ZolvaIcon icon="LargeArrow" customSize={32} customColor={hexPearl} />
      </View>
    </ZolvaCard>
  );
}

function DeviceDetails({device, isRouter}: {device: Record<string, unknown>; isRouter: boolean}) {
  // Builds a row from whatever fields the record has. A name is split where a small letter meets a
  // capital, so `serialNumber` becomes "serial Number" before the sentence casing. A falsy value
  // such as 0 or null counts as empty, and its row is left out.
  const fields = Object.entries(device)
    .filter(([name]) => name !== 'customerId')
    .map(([name, value]) => ({
      label: sentenceCaseStyle(name.replace(/([a-z])([A-Z])/g, '$1 $2')),
      value: sentenceCaseStyle(textOf((value || '') as LooseValue)),
    }));

  return (
    <View style={styles.device}>
      {!!fields[0]?.value && (
        <>
          <DetailTitle>{isRouter ? 'Router details.' : 'Device details.'}</DetailTitle>
          <ZolvaText>
            {isRouter
              ? 'Device details are based on your original purchase information.'
              : 'All device details are as per the purchase information.'}
          </ZolvaText>
        </>
      )}
      {fields.map((field, index) => !!field.value && <DetailRow key={index} {...field} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {gap: 24, padding: 16, paddingBottom: 32},
  upgrade: {height: 320, justifyContent: 'space-between', padding: 24, backgroundColor: '#082838'},
  offer: {gap: 8, maxWidth: 240},
  device: {gap: 12},
});

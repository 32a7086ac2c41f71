/*
 * Supplies the parts that the quote confirmation stacks: the device picture, the cover and its
 * price, the device value, the list of what is covered, the add-ons and the total. The parts keep
 * no state; they draw what they are given, and a switch reports back through its callback. Amounts
 * come in as cents and become text only here, through formatCents.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {formatCents} from '@/core/format/money';
import {settings} from '@/core/settings';
import {useIsDarkMode} from '@/design-system/theme';
import {PEARL, RAVEN, SUNSHINE} from '@/design-system/theme/colors';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {ZolvaText} from '@/design-system/ZolvaText';
import {imageAssets} from '@/design-tokens/images';
import type {Addon, Coverage, InsuranceQuoteDetails} from '../data/records';

/**
 * Runs the gradient from the top left corner to the bottom right one, over its full length.
 */
const DIAGONAL = {gradientBgStart: {x: 0, y: 0}, gradientBgEnd: {x: 1, y: 1}, gradientBgLocations: [0, 1]};

/**
 * The match is exact, so only 'Phone' gets the picture from settings, upright and with the shield.
 * Any other type gets the default image, tilted and without a shield. The whole view is hidden
 * from screen readers, as it only decorates.
 */
export function ImageIcon({deviceType}: {deviceType: string}) {
  const isPhone = deviceType === 'Phone';
  return (
    <View aria-hidden style={styles.device}>
      <Image
        accessibilityLabel=""
        source={isPhone ? settings.INSURANCE_PHONE_PICTURE_URL : imageAssets.defaultDeviceImage}
        contentFit="contain"
        style={[StyleSheet.absoluteFill, !isPhone && styles.turned]}
      />
      {isPhone && <ZolvaIcon icon="secure" customSize={52} style={styles.shield} />}
    </View>
  );
}

/**
 * Shared by the cover and the total so that both amounts look alike. The texts are aligned by
 * baseline, which sets the small PM level with the foot of the large figures.
 */
function MonthlyAmount({cents, color}: {cents: number; color?: string}) {
  return (
    <View style={styles.amount}>
      <ZolvaHeading size="large" colorFixed={color} paddingBottom={false}>
        {formatCents(cents)}
      </ZolvaHeading>
      <ZolvaText customSize={14} colorFixed={color}>
        PM
      </ZolvaText>
    </View>
  );
}

/**
 * The amount is the premium without add-ons, so it stays the same while the switches change the
 * total further down. The badge has the same background in both themes, which is why its text
 * colour is fixed too.
 */
export function CoverInfo({quote}: {quote: InsuranceQuoteDetails}) {
  return (
    <View style={[styles.spread, styles.fromTop]}>
      <View style={styles.labelled}>
        <ZolvaText customSize={12}>YOUR COVER</ZolvaText>
        <MonthlyAmount cents={quote.quoteValue} />
      </View>
      <View style={[styles.labelled, styles.atRight]}>
        <ZolvaText customSize={12}>Cover type</ZolvaText>
        <View style={styles.badge}>
          <ZolvaText bold upperCase customSize={12} colorFixed={RAVEN}>
            {quote.title}
          </ZolvaText>
        </View>
      </View>
    </View>
  );
}

/**
 * This amount carries no PM, unlike the premium, the add-ons and the total.
 */
export function DeviceValue({cents}: {cents: number}) {
  return (
    <View style={styles.labelled}>
      <View style={styles.line}>
        <ZolvaText customSize={12}>Device value</ZolvaText>
        <ZolvaIcon icon="Info" customSize={16} />
      </View>
      <ZolvaText bold customSize={16}>
        {formatCents(cents)}
      </ZolvaText>
    </View>
  );
}

/**
 * The key joins name and bonus, so the same name may appear twice with different bonuses, but not
 * the same pair. The double negation matters for an empty bonus: the bare string would otherwise
 * become a child of the View, where React Native wants no text outside a text component.
 */
export function FeatureListCard({coverages}: {coverages: Coverage[]}) {
  return (
    <ZolvaCard maxWidth={false}>
      <View style={styles.card}>
        <ZolvaText bold customSize={16}>
          Includes cover for
        </ZolvaText>
        {coverages.map(({name, bonus}) => (
          <View key={`${name} ${bonus}`} style={styles.line}>
            <ZolvaIcon icon="Tick" customSize={16} />
            <View style={styles.rest}>
              <ZolvaText customSize={14}>{name}</ZolvaText>
              {!!bonus && (
                <ZolvaText customSize={12} mutedOpacity={0.64}>
                  {bonus}
                </ZolvaText>
              )}
            </View>
          </View>
        ))}
      </View>
    </ZolvaCard>
  );
}

/**
 * The switch shows what isOn says and does not flip by itself; the parent has to answer onChange
 * with a new value. Its label is the add-on's name, which tells several switches apart for screen
 * readers. A value of 590 cents reads "R5,90 PM".
 */
export function AddonCard({addon, isOn, onChange}: {addon: Addon; isOn: boolean; onChange: (isOn: boolean) => void}) {
  return (
    <ZolvaCard maxWidth={false}>
      <View style={styles.card}>
        <View style={styles.spread}>
          <View style={styles.rest}>
            <ZolvaText bold customSize={16}>
              {addon.name}
            </ZolvaText>
            <ZolvaText customSize={14}>{`${formatCents(addon.value)} PM`}</ZolvaText>
          </View>
          <View>
            <ZolvaSwitch aria-label={addon.name} value={isOn} onPress={onChange} />
          </View>
        </View>
        <ZolvaDivider cardContext />
        <ZolvaText customSize={14}>{addon.description}</ZolvaText>
      </View>
    </ZolvaCard>
  );
}

/**
 * Takes a finished sum and adds nothing to it. The text is pearl in both themes because it lies on
 * the card's own gradient. The theme hook is called among the props, which is fine as long as it
 * runs on every render.
 */
export function TotalCard({cents}: {cents: number}) {
  return (
    <ZolvaCard
      neumorphic
      maxWidth={false}
      gradientBg={useIsDarkMode() ? 'tiberDark' : 'tiberLightReversed'}
      {...DIAGONAL}>
      <View style={styles.spread}>
        <ZolvaText bold customSize={16} colorFixed={PEARL}>
          Total
        </ZolvaText>
        <MonthlyAmount cents={cents} color={PEARL} />
      </View>
    </ZolvaCard>
  );
}

/**
 * The picture fills the 150 by 200 box, and the shield hangs 8 beyond its top and right edges. A
 * text block with the rest style takes the free width of its row, so long texts wrap beside the
 * tick or the switch.
 */
const styles = StyleSheet.create({
  device: {alignSelf: 'center', width: 150, height: 200, marginVertical: 16},
  turned: {transform: [{rotate: '12.74deg'}]},
  shield: {position: 'absolute', top: -8, right: -8},
  amount: {flexDirection: 'row', alignItems: 'baseline', gap: 4},
  spread: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16},
  fromTop: {alignItems: 'flex-start'},
  labelled: {gap: 4},
  atRight: {flexShrink: 1, alignItems: 'flex-end'},
  badge: {paddingVertical: 6, paddingHorizontal: 12, borderRadius: 16, backgroundColor: SUNSHINE},
  card: {gap: 12},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  rest: {flex: 1},
});

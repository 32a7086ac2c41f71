import {StyleSheet, View} from 'react-native';
import type {PricePlan} from '@/core/api/records/plans';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexPearl} from '@/design-tokens/palette';
import {DetailCard} from '../components/DetailCard';
import {PlanPicture} from '../components/PlanPicture';
import {allowanceOf, isPlexano, priceOf} from '../planFacts';

/** One plan that the number may change to. */
export function MigrationCard({plan, onPress}: {plan: PricePlan; onPress: () => void}) {
  const isDarkMode = useIsDarkMode();
  const isFlexible = isPlexano(plan);
  const price = priceOf(plan).replace(',00', '');

  return (
    <ZolvaCard
      pressable
      padding={false}
      minHeight={418}
      alignItems="stretch"
      gradientBg="bgSunshineCard"
      aria-label={[plan.name, isFlexible ? `${price} PM` : '', plan.description].map(textOf).filter(Boolean).join(', ')}
      onPress={event => event === 'card' && onPress()}>
      <View style={styles.banner}>
        <PlanPicture plan={plan} scale={isFlexible ? 1.3 : 1.5} />
        {isFlexible && (
          <View style={styles.price}>
            <ZolvaText bold customSize={32} colorFixed={hexPearl}>
              {price}
            </ZolvaText>
            <ZolvaText bold colorFixed={hexPearl}>
              PM
            </ZolvaText>
          </View>
        )}
      </View>
      <View style={[styles.body, isDarkMode ? styles.shaded : styles.lit]}>
        <ZolvaText customSize={16}>{textOf(plan.description)}</ZolvaText>
        {isFlexible ? (
          <DetailCard title="Plan details." entries={allowanceOf(plan, price)} />
        ) : (
          <DetailCard title="Rates." entries={recordsOf(plan.rates)} />
        )}
      </View>
    </ZolvaCard>
  );
}

const styles = StyleSheet.create({
  banner: {height: 220},
  price: {position: 'absolute', right: 16, bottom: 12, flexDirection: 'row', alignItems: 'baseline', gap: 4},
  body: {flexGrow: 1, minHeight: 198, gap: 16, padding: 16},
  // The card lets the page's yellow or black through, on which the text is lost.
  lit: {backgroundColor: 'rgba(255, 255, 255, 0.6)'},
  shaded: {backgroundColor: 'rgba(0, 0, 0, 0.5)'},
});

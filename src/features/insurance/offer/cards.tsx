/*
 * Draws two frosted cards for the insurance offer: one shows a cover plan with its picture and
 * ticked benefits, the other a device kind with its icon and name. Both stand on the same glass
 * style and take their measures from one hook that follows the window height, so a change of
 * height sizes them anew.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaBlurView} from '@/design-system/ZolvaBlurView';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {RAVEN} from '@/design-system/theme/colors';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {imageAssets} from '@/design-tokens/images';
import {zolvaTokens} from '@/design-tokens/tokens';
import type {InsurableDeviceKind, InsuranceCoverPlan} from './cover';

const GLASS = zolvaTokens.zolvaBaseOptionsColourPearl32;

const sizes = {
  regular: {text: 16, line: 24, gap: 8, tile: 120},
  short: {text: 14, line: 20, gap: 4, tile: 100},
};

/**
 * The card's height is 45% of the window, so 800 gives 360. The other measures come from one of
 * the two sets, and a height equal to the breakpoint already counts as regular.
 */
function useSizes() {
  const height = useAppDimensions(state => state.appDimensions.height);
  return {card: 0.45 * height, ...sizes[height < ZolvaConst.smallDeviceBreakpointHeight ? 'short' : 'regular']};
}

/**
 * The picture takes 0.6 of the card but never less than 200: a window of 800 gives 216, while one
 * of 700 would give 189 and is raised to 200. Benefit texts serve as React keys, so a plan must
 * not repeat one.
 */
export function QuoteCard({quote}: {quote: InsuranceCoverPlan}) {
  const {card, text, line, gap} = useSizes();
  return (
    <View style={[styles.glass, styles.card, {minHeight: card}]}>
      <ZolvaBlurView style={styles.blur} />
      <Image
        aria-hidden
        accessibilityLabel=""
        source={imageAssets[quote.image]}
        style={[styles.picture, {height: Math.max(0.6 * card, 200)}]}
      />
      {/* Room for the longest list, so that the cards are equally high. */}
      <View style={{gap, minHeight: 4 * line + 3 * gap}}>
        {quote.benefit.map(benefit => (
          <View key={benefit} style={[styles.benefit, {minHeight: line}]}>
            <ZolvaIcon icon="Tick" customSize={text} customColor={RAVEN} />
            <ZolvaText customSize={text} colorFixed={RAVEN} style={styles.wrapping}>
              {benefit}
            </ZolvaText>
          </View>
        ))}
      </View>
    </View>
  );
}

export function KindTile({kind}: {kind: InsurableDeviceKind}) {
  return (
    <View style={[styles.glass, styles.tile, {minHeight: useSizes().tile}]}>
      <ZolvaIcon icon={kind.icon} customSize={56} customColor={RAVEN} />
      <ZolvaText customSize={12} align="center" colorFixed={RAVEN}>
        {kind.name}
      </ZolvaText>
    </View>
  );
}

/**
 * The glass style clips its content, which keeps the blur and the picture inside the rounded
 * corners. Three tiles at a basis of 28% take 84% of a row, which leaves the rest for gaps before
 * they grow.
 */
const styles = StyleSheet.create({
  glass: {overflow: 'hidden', borderRadius: 24, borderWidth: 1, borderColor: GLASS, backgroundColor: GLASS},
  blur: {borderRadius: 24},
  card: {gap: 16, padding: 16},
  picture: {borderRadius: 16},
  benefit: {flexDirection: 'row', alignItems: 'center', gap: 8},
  wrapping: {flexShrink: 1},
  tile: {flexGrow: 1, flexBasis: '28%', alignItems: 'center', justifyContent: 'center', gap: 8},
});

/*
 * Draws two fixed prizes side by side on one card, parted by a double hairline. The mode is passed
 * down to both sections, which look up their text colour in the same palettes as the card, so
 * ground and lettering change together.
 */
import {StyleSheet, View} from 'react-native';
import {ZdsIcon} from '@/component-package/ZdsIcon';
import {ZdsText} from '@/component-package/ZdsText';
import {ofMode} from '@/design-tokens/modes';
import {palettes} from './palette';

export function KilomarkPrizeCard({isDarkMode = false}: {isDarkMode?: boolean}) {
  // The hairlines are a pair, and their order matters: the first colours the left border and the
  // second the right border of one empty view, which makes two lines that touch.
  const {prizeCard, hairlines} = ofMode(palettes, isDarkMode);
  return (
    <View style={[styles.card, {backgroundColor: prizeCard}]}>
      <KilomarkCardSection iconName="Gift" prizeLine1="3 GB +" prizeLine2="300 MIN" isDarkMode={isDarkMode} />
      <View style={[styles.hairlines, {borderLeftColor: hairlines[0], borderRightColor: hairlines[1]}]} />
      <KilomarkCardSection iconName="PricePlan" prizeLine2="300 MB" isDarkMode={isDarkMode} />
    </View>
  );
}

/**
 * The name and the condition are left out altogether when empty, while both prize lines keep their
 * text elements even without a value, as the second section's first line does.
 */
type SectionProps = {
  sectionName?: string;
  iconName: string;
  prizeLine1?: string;
  prizeLine2?: string;
  prizeCondtion?: string;
  isDarkMode: boolean;
};

function KilomarkCardSection({sectionName, iconName, prizeLine1, prizeLine2, prizeCondtion, isDarkMode}: SectionProps) {
  const ink = {color: ofMode(palettes, isDarkMode).prizeText};
  return (
    <View style={styles.section}>
      {!!sectionName && (
        <ZdsText size="MicroRegular" style={ink}>
          {sectionName}
        </ZdsText>
      )}
      <ZdsIcon name={iconName} size={32} />
      <View>
        <ZdsText size="HeadingXS" style={ink}>
          {prizeLine1}
        </ZdsText>
        <ZdsText size="HeadingXS" style={[ink, styles.raised]}>
          {prizeLine2}
        </ZdsText>
      </View>
      {!!prizeCondtion && (
        <ZdsText size="MicroLight" style={[ink, styles.muted]}>
          {prizeCondtion}
        </ZdsText>
      )}
    </View>
  );
}

/**
 * Equal flex gives both sections the same width. They stretch to the same height, and the space
 * between pushes icons to the top and amounts to the bottom, so these line up across the card.
 */
const styles = StyleSheet.create({
  card: {flexDirection: 'row', borderRadius: 32, paddingHorizontal: 20, marginBottom: 10},
  hairlines: {borderLeftWidth: 1, borderRightWidth: 1, marginLeft: 10, marginRight: 15, marginVertical: 20},
  section: {flex: 1, alignItems: 'flex-start', justifyContent: 'space-between', gap: 12, paddingVertical: 20},
  raised: {marginTop: -2},
  muted: {opacity: 0.64},
});

/*
 * Draws one selectable row as a ZolvaCard with the role of a radio button. The theme and hitstate
 * pick a Look, and the card's ground, the texts and the icon take their colours from it. The row
 * keeps no state: a tap goes out through the callbacks with the row's id, and the row looks
 * selected only once the owner passes hitstate back.
 */
import {StyleSheet, View} from 'react-native';
import {zolvaTokens} from '@/design-tokens/tokens';
import {useIsDarkMode} from '../theme';
import {PEARL, PEARL_64, RAVEN, SUNSHINE} from '../theme/colors';
import {ZolvaCard} from '../ZolvaCard';
import {ZolvaIcon, type IconName} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';

/** A measure of 0 counts as absent. */
export type CardListviewProps<Id> = {
  /**
   * Handed back unchanged to both callbacks, which is how an owner with one handler for many rows
   * tells them apart.
   */
  id?: Id;
  icon?: IconName;
  title?: string;
  subtitle?: string;
  customTitleSize?: number;
  customSubTitleSize?: number;
  customHeight?: number;
  customborderRadius?: number;
  customTitleMarginleft?: number;
  customPaddingLeft?: number;
  /**
   * Counts twice for the subtitle: 20 pads the whole column by 20 and the subtitle inside it by a
   * further 38.
   */
  customPaddingRight?: number;
  /** The row is the selected one. */
  hitstate?: boolean;
  /**
   * Takes the look's gradient in place of its flat ground; the card is given one or the other, not
   * both.
   */
  cardGradientBg?: boolean;
  /** Called twice for a tap, as the card reports it: at once, and 250 ms later. */
  onPress?: (id: Id) => void;
  /** Called once for a tap, at once: for a choice that spends money. */
  onChoose?: (id: Id) => void;
  testID?: string;
};

/**
 * Without text or icon the colour is passed on as undefined, which leaves the choice to ZolvaText
 * and ZolvaIcon.
 */
type Look = {ground: string; gradient: string; text?: string; icon?: string};

/**
 * Selection swaps the contrast: RAVEN under PEARL text in light mode, PEARL under RAVEN text in
 * dark mode. A new ground for a selected row needs a text and an icon colour that can be read on
 * it.
 */
const looks: Record<'light' | 'dark', Record<'rest' | 'selected', Look>> = {
  light: {
    rest: {ground: PEARL_64, gradient: 'lightmodecard100'},
    selected: {ground: RAVEN, gradient: 'lightModeGradientContrastDark', text: PEARL, icon: SUNSHINE},
  },
  dark: {
    rest: {ground: zolvaTokens.zolvaBaseOptionsColourPearl16, gradient: 'darkmodecard100'},
    selected: {ground: PEARL, gradient: 'darkModeGradientSunrise', text: RAVEN, icon: RAVEN},
  },
};

/** One row of a list to choose from. Its owner remembers the choice. */
export function CardListview<Id extends string | number | undefined = undefined>(props: CardListviewProps<Id>) {
  // The right padding needs its default of 0 because 18 is added to it below; undefined would make
  // that sum NaN.
  const {icon, subtitle, hitstate = false, customPaddingRight: paddingRight = 0} = props;
  const look = looks[useIsDarkMode() ? 'dark' : 'light'][hitstate ? 'selected' : 'rest'];
  const column = {marginLeft: props.customTitleMarginleft || 10, paddingLeft: props.customPaddingLeft, paddingRight};

  return (
    <ZolvaCard
      testID={props.testID}
      role="radio"
      aria-checked={hitstate}
      shadow={false}
      hitStateBg={false}
      padding={false}
      maxWidth={false}
      customBorderRadius={props.customborderRadius || 24}
      {...(props.cardGradientBg ? {gradientBg: look.gradient} : {customBgColor: look.ground})}
      onPress={event => {
        // The cast is needed because id is optional while the callbacks take Id. A row whose Id
        // excludes undefined must therefore be given an id, or its handlers receive undefined.
        props.onPress?.(props.id as Id);
        // The card reports a tap more than once, and this test lets just one of the reports
        // through.
        if (event === 'hitState') props.onChoose?.(props.id as Id);
      }}>
      <View style={[styles.row, {minHeight: props.customHeight || 64}]}>
        <ZolvaIcon icon={icon} size="large" customColor={look.icon} style={styles.icon} />
        <View style={[styles.texts, column]}>
          <ZolvaText bold customSize={props.customTitleSize || 14} colorFixed={look.text}>
            {props.title}
          </ZolvaText>
          {!!subtitle && (
            <View style={{paddingRight: paddingRight + 18}}>
              <ZolvaText customSize={props.customSubTitleSize || 10} colorFixed={look.text}>
                {subtitle}
              </ZolvaText>
            </View>
          )}
        </View>
      </View>
    </ZolvaCard>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  icon: {marginLeft: 16},
  texts: {flex: 1, paddingVertical: 8},
});

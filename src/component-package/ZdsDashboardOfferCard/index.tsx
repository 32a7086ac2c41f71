/*
 * Draws a wide offer card with an icon tile on the left and up to five texts on the right. The
 * press state is folded into the mode, and that one mode then picks the gradient, the caption
 * colours and the theme handed down to the other texts. The whole card is a single touch area,
 * with its spoken label built from the main text and the price unless the caller gives one.
 */
import {StyleSheet, View} from 'react-native';
import {colour, stops} from '../foundation/tokens';
import {cardRole, spoken, Touchable, type Labelled} from '../foundation/Touchable';
import {useHitState, type HitStateProps} from '../foundation/useHitState';
import {shownMode, useMode, type Themed} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

type ZdsDashboardOfferCardProps = Themed &
  Labelled &
  HitStateProps & {
    iconName?: string;
    /**
     * The tile stays 72 by 72 whatever this is; the default fills it exactly.
     */
    iconSize?: number;
    iconColor?: string;
    iconAccentColour?: string;
    /**
     * Wins over both defaults, even for a platform's logo. The check on the icon's name is
     * case-sensitive, so a name with `Platform` in it still gets the yellow tile.
     */
    iconBackgroundColor?: string;
    /**
     * Shares a line with the validity text. This one is cut to a single line, while the other is
     * pushed to the far side by its automatic left margin.
     */
    categoryText?: string;
    validityText?: string;
    headingText?: string;
    /**
     * Drawn without a check, unlike the other four texts, which leave no gap when they are
     * missing. It is cut after three lines.
     */
    mainText?: string;
    priceText?: string;
    /** False lets the main text use the whole width. */
    textWrap?: boolean;
  };

/**
 * Only the captions take a text colour from here. The heading, main text and price name none and
 * are left to the `ThemeScope` around them.
 */
const looks = {
  light: {ground: stops.lightGrey, category: colour.raven, validity: colour['raven-64']},
  dark: {ground: stops.black, category: colour.sunshine, validity: colour['pearl-64']},
};

export function ZdsDashboardOfferCard(props: ZdsDashboardOfferCardProps) {
  // The default icon colour is the same in both modes, as is the default yellow of the tile behind
  // it.
  const {iconName = 'Offer', iconSize = 72, iconColor = colour.raven, textWrap = true} = props;
  const {categoryText, validityText, headingText, mainText, priceText} = props;
  const {pressed, handlers} = useHitState(props);
  // With the press already in the mode, one lookup serves both states, and no separate pressed
  // colours are needed.
  const mode = shownMode(useMode(props.themeOverride), pressed);
  const look = looks[mode];
  // A platform's logo brings its own ground.
  const tile = props.iconBackgroundColor ?? (iconName.includes('platform') ? undefined : '#FFCB05');

  return (
    <ZdsGradient {...downwards} colors={look.ground} style={styles.card}>
      <Touchable
        {...handlers}
        {...cardRole(props.onPress)}
        aria-label={props.accessibilityLabel ?? spoken(mainText, priceText)}
        testId={props.testId}
        style={styles.surface}>
        <View style={[styles.tile, {backgroundColor: tile}]}>
          <ZdsIcon name={iconName} size={iconSize} colour={iconColor} accentColour={props.iconAccentColour} />
        </View>
        <ThemeScope darkMode={mode === 'dark'}>
          <View style={styles.texts}>
            <View style={styles.captions}>
              {categoryText ? (
                <ZdsText size="MicroSLight" numberOfLines={1} style={[styles.caption, {color: look.category}]}>
                  {categoryText}
                </ZdsText>
              ) : null}
              {validityText ? (
                <ZdsText size="MicroSLight" style={[styles.caption, styles.validity, {color: look.validity}]}>
                  {validityText}
                </ZdsText>
              ) : null}
            </View>
            {headingText ? (
              <ZdsText size="BodyBold" numberOfLines={1} style={styles.heading}>
                {headingText}
              </ZdsText>
            ) : null}
            <ZdsText size="MicroRegular" numberOfLines={3} style={[styles.main, textWrap && styles.narrow]}>
              {mainText}
            </ZdsText>
            {priceText ? (
              <ZdsText size="HeadingXS" style={styles.price}>
                {priceText}
              </ZdsText>
            ) : null}
          </View>
        </ThemeScope>
      </Touchable>
    </ZdsGradient>
  );
}

/**
 * The texts have 320 − 2 (borders) − 16 (padding) − 72 (tile) − 8 (gap) − 4 (right padding) = 218
 * points of width. `narrow` holds the main text to 169 of them, so it wraps earlier.
 */
const styles = StyleSheet.create({
  card: {width: 320, minHeight: 88, borderRadius: 24, overflow: 'hidden'},
  surface: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.08)',
  },
  tile: {width: 72, height: 72, borderRadius: 18, alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1, paddingRight: 4, paddingVertical: 4},
  captions: {flexDirection: 'row', alignItems: 'center', marginBottom: 2},
  caption: {flexShrink: 1, lineHeight: 11, textTransform: 'uppercase'},
  validity: {marginLeft: 'auto', marginBottom: 6, textAlign: 'right'},
  heading: {lineHeight: 17.6, marginBottom: 8},
  main: {lineHeight: 13.2, marginBottom: 2},
  narrow: {width: 169},
  price: {lineHeight: 22, textTransform: 'capitalize'},
});

/*
 * Draws a fixed-size pressable tile in one of two layouts. The basic one centres a logo on a
 * gradient; the other puts logo and title above a divider, with price and action icon below. Logo
 * serves both and accepts an icon name or a picture. A border is laid over whichever layout was
 * drawn.
 */
import {Image, type ImageProps} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import {colour, stops, type Stops} from '../foundation/tokens';
import {cardRole, Touchable, type Labelled, type PressHandler} from '../foundation/Touchable';
import {ZdsDivider} from '../ZdsDivider';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

/** An icon's name, or a picture. */
type LogoSource = string | {source?: ImageProps['source']; uri?: string};

type ZdsMarketPlaceCardProps = Labelled & {
  /**
   * The drawing tests for "basic" alone, so leaving it out gives the detailed layout.
   */
  variant?: 'basic' | 'detailed';
  logo: LogoSource;
  title?: string;
  price?: string;
  actionIcon?: string;
  actionIconColor?: string;
  /** Only the basic variant takes it. */
  customGradient?: Stops;
  onPress?: PressHandler;
};

/** A partner's tile, dark in both modes. */
export function ZdsMarketPlaceCard(props: ZdsMarketPlaceCardProps) {
  const {variant, logo, title, price, actionIconColor = colour.pearl, customGradient = stops.darkTile, onPress} = props;
  // The detailed variant is named by its text: "Music" and "R 49" give "Music R 49", and a missing
  // part leaves no stray space. Otherwise the icon name is used, as in "Gift marketplace card",
  // with "logo" standing in for a picture. An accessibilityLabel from the caller replaces either.
  const label =
    variant === 'detailed'
      ? [title, price].filter(Boolean).join(' ')
      : `${typeof logo === 'string' ? logo : 'logo'} marketplace card`;

  // The tile dims under a finger just when there is an onPress to answer it. The border view comes
  // last so that it paints over the gradient, and being absolutely placed it takes no room from
  // the content. It lies inside the Touchable, so a press on it still counts for the card.
  return (
    <Touchable
      {...cardRole(onPress)}
      aria-label={props.accessibilityLabel ?? label}
      testId={props.testId}
      style={({pressed}) => [styles.card, pressed && onPress && styles.pressed]}
      onPress={onPress}>
      {variant === 'basic' ? (
        <ZdsGradient {...downwards} colors={customGradient} style={styles.basic}>
          <Logo logo={logo} alone />
        </ZdsGradient>
      ) : (
        <ZdsGradient {...downwards} colors={stops.darkTile} style={styles.detailed}>
          <View style={styles.top}>
            <Logo logo={logo} />
            <ZdsText size="CardCta" style={styles.title}>
              {title}
            </ZdsText>
          </View>
          <ZdsDivider />
          <View style={styles.bottom}>
            <ZdsText size="MicroLight" style={styles.price}>
              {price}
            </ZdsText>
            <ZdsIcon name={props.actionIcon} colour={actionIconColor} />
          </View>
        </ZdsGradient>
      )}
      <View style={styles.border} />
    </Touchable>
  );
}

function Logo({logo, alone}: {logo: LogoSource; alone?: boolean}) {
  // A string is an icon name, drawn at 24 when it stands alone and at 18 above a title.
  if (typeof logo === 'string') return <ZdsIcon name={logo} size={alone ? 24 : 18} colour={colour.pearl} />;
  // A ready source wins over uri, which is wrapped into a source just when none is given.
  const source = logo.source ?? {uri: logo.uri};
  return (
    <Image
      accessibilityLabel=""
      source={source}
      contentFit="contain"
      style={alone ? styles.wideLogo : styles.smallLogo}
    />
  );
}

/**
 * The card clips its children to its radius of 32, and the border repeats that radius to follow
 * the same corner; change both together. A lone logo may spread over the padded width at a height
 * of 18, while the one above a title is held to an 18 by 18 square.
 */
const styles = StyleSheet.create({
  card: {
    width: 124,
    height: 134,
    borderRadius: 32,
    boxShadow: '0px 0px 24px rgba(0, 0, 0, 0.24)',
    overflow: 'hidden',
  },
  border: {...StyleSheet.absoluteFill, borderRadius: 32, borderWidth: 2, borderColor: 'rgba(255, 255, 255, 0.08)'},
  pressed: {opacity: 0.8},
  basic: {flex: 1, padding: 16, alignItems: 'center', justifyContent: 'center'},
  detailed: {flex: 1},
  top: {flex: 1, padding: 16, paddingBottom: 0, alignItems: 'flex-start', gap: 4},
  title: {color: colour.pearl, fontSize: 14, lineHeight: 16.8},
  bottom: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', padding: 16, paddingTop: 8},
  price: {color: 'rgba(255, 255, 255, 0.40)', lineHeight: 14.4},
  wideLogo: {width: '100%', height: 18},
  smallLogo: {width: 18, height: 18, marginBottom: 8},
});

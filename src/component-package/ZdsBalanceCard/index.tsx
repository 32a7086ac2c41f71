/*
 * Draws a small tile of fixed size with an icon, a heading and a subheading on a vertical
 * gradient. The mode picks the ground and the edge from one table, and a single ink colour serves
 * the icon and both texts. The press handler is optional and also determines the role props spread
 * onto the tile.
 */
import {StyleSheet} from 'react-native';
import {colour, face, stops} from '../foundation/tokens';
import {cardRole, Touchable, type Labelled, type PressHandler} from '../foundation/Touchable';
import {ink, useMode, type Themed} from '../foundation/useMode';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

type ZdsBalanceCardProps = Themed &
  Labelled & {icon?: string; heading?: string; subheading?: string; onPress?: PressHandler};

/**
 * The light tile is set off by a shadow, the dark one by its border alone.
 */
const looks = {
  light: {
    ground: stops.lightTile,
    edge: {borderColor: colour['pearl-32'], boxShadow: '0px 4px 8px rgba(0, 0, 0, 0.15)'},
  },
  dark: {ground: ['rgba(60, 60, 60, 0.8)', 'rgba(40, 40, 40, 0.9)'], edge: {borderColor: colour['pearl-16']}},
};

export function ZdsBalanceCard({icon, heading, subheading, onPress, ...props}: ZdsBalanceCardProps) {
  const mode = useMode(props.themeOverride);
  const text = {color: ink[mode]};

  // Without a label of its own the tile is read as heading and subheading, and an empty one is
  // skipped so that no stray space remains. Dimming needs a handler as well, so a tile that does
  // nothing does not react to touch.
  return (
    <Touchable
      {...cardRole(onPress)}
      aria-label={props.accessibilityLabel ?? [heading, subheading].filter(Boolean).join(' ')}
      testId={props.testId}
      style={({pressed}) => [styles.tile, looks[mode].edge, pressed && onPress && styles.pressed]}
      onPress={onPress}>
      <ZdsGradient {...downwards} colors={looks[mode].ground} style={styles.content}>
        <ZdsIcon name={icon} size={24} colour={ink[mode]} />
        <ZdsText size="BodyBold" style={[styles.heading, text]}>
          {heading}
        </ZdsText>
        <ZdsText style={[styles.subheading, text]}>{subheading}</ZdsText>
      </ZdsGradient>
    </Touchable>
  );
}

/**
 * Clipping at the tile is what rounds the corners of the gradient inside it.
 */
const styles = StyleSheet.create({
  tile: {width: 102, height: 93, borderRadius: 18, borderWidth: 1, overflow: 'hidden'},
  pressed: {opacity: 0.8},
  content: {flex: 1, padding: 8, alignItems: 'center', justifyContent: 'center'},
  heading: {marginTop: 4, marginBottom: 2, fontSize: 14, textAlign: 'center'},
  subheading: {fontFamily: face.light, fontSize: 10, textAlign: 'center'},
});

/*
 * Draws a small pressable link, an icon over its caption, with the title as accessible name unless
 * another label is given.
 */
import {StyleSheet} from 'react-native';
import {Touchable, type Labelled, type PressHandlers} from '../foundation/Touchable';
import {ink, useMode, type Themed} from '../foundation/useMode';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

type ZdsIconLinkProps = Themed & Labelled & PressHandlers & {iconName?: string; title?: string};

export function ZdsIconLink({iconName, title, accessibilityLabel = title, themeOverride, ...touch}: ZdsIconLinkProps) {
  // Icon and caption share this one ink, so both change together with the mode or with
  // themeOverride.
  const color = ink[useMode(themeOverride)];
  return (
    <Touchable {...touch} role="link" aria-label={accessibilityLabel} style={styles.tile}>
      <ZdsIcon name={iconName} size={24} colour={color} />
      <ZdsText size="MicroRegular" style={[styles.caption, {color}]}>
        {title}
      </ZdsText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {width: 61.5, padding: 4, gap: 8, alignItems: 'center'},
  caption: {textAlign: 'center'},
});

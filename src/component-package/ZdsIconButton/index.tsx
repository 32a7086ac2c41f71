/*
 * Draws a gradient tile with an icon and a caption below it, and flips between a resting and a
 * selected look on press. The component holds the selection itself and reports changes through
 * onValueChange. The mode picks a set of looks, the selection picks one of the two states in it,
 * and a colour override then replaces that state's tile and icon.
 */
import {useState} from 'react';
import {StyleSheet, View, type GestureResponderEvent} from 'react-native';
import {colour, stops} from '../foundation/tokens';
import {Touchable, type Labelled, type PressHandlers} from '../foundation/Touchable';
import {ink, useMode, type Themed} from '../foundation/useMode';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

type ZdsIconButtonProps = Themed &
  Labelled &
  PressHandlers & {
    iconName?: string;
    title?: string;
    /** The state at first show; from then on presses flip it. */
    selected?: boolean;
    /** "hornet" gives an orange tile, any other text a gold one. */
    colorOverride?: string;
    onValueChange?: (selected: boolean) => void;
  };

const hornet = {tile: ['#F05000', '#CF4500'], icon: colour.pearl};
const gold = {tile: stops.gold, icon: colour.raven};
const looks = {
  light: {
    border: colour['pearl-32'],
    rest: {tile: stops.lightTile, icon: colour.raven, caption: colour['raven-64']},
    selected: {tile: stops.black, icon: colour.pearl, caption: ink.light},
  },
  dark: {
    border: colour['pearl-16'],
    rest: {tile: stops.darkTile, icon: colour.bob, caption: colour['pearl-64']},
    selected: {tile: stops.lightGrey, icon: colour['raven-64'], caption: ink.dark},
  },
};

/**
 * The rest of the touch props are spread before role, label, style and onPress, so the values set
 * here win. The caption lies outside the Touchable, which is why the title is also its default
 * accessible name.
 */
export function ZdsIconButton({
  iconName,
  title,
  selected = false,
  colorOverride,
  themeOverride,
  accessibilityLabel = title,
  onValueChange,
  onPress,
  ...touch
}: ZdsIconButtonProps) {
  const look = looks[useMode(themeOverride)];
  // useState reads its argument at mount alone, so a later change of the selected prop does not
  // move the button.
  const [isSelected, setSelected] = useState(selected);
  const state = isSelected ? look.selected : look.rest;
  const override = colorOverride === 'hornet' ? hornet : gold;
  // An override hides the difference between rest and selected on the tile and icon; the caption
  // colour still comes from state and goes on showing it.
  const {tile, icon} = colorOverride ? override : state;

  // isSelected keeps its old value until the next render, so the new one is worked out again for
  // onValueChange, which runs before the caller's onPress.
  function toggle(event: GestureResponderEvent) {
    setSelected(!isSelected);
    onValueChange?.(!isSelected);
    onPress?.(event);
  }

  return (
    <View style={styles.column}>
      <ZdsGradient {...downwards} colors={tile} style={styles.tile}>
        <Touchable
          {...touch}
          role="button"
          aria-label={accessibilityLabel}
          aria-selected={isSelected}
          style={[styles.surface, {borderColor: look.border}]}
          onPress={toggle}>
          <ZdsIcon name={iconName} size={24} colour={icon} />
        </Touchable>
      </ZdsGradient>
      <ZdsText style={[styles.caption, {color: state.caption}]}>{title}</ZdsText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {width: 80, alignItems: 'center', gap: 8},
  tile: {borderRadius: 24, overflow: 'hidden'},
  surface: {padding: 20, borderRadius: 24, borderWidth: 1},
  caption: {textAlign: 'center'},
});

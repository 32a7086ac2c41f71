/*
 * Draws up to three controls at a card's corners: a chevron at the bottom left, a menu icon at the
 * top right and an add or remove badge at the top left. None of them acts by itself; a tap calls
 * `report` with the name of an action. The two icons can be tapped only if the card has an
 * `onPress`, whereas the badge always can.
 */
import {StyleSheet} from 'react-native';
import {Pressable} from '@/platform/pressable';
import {PEARL, PEARL_64, RAVEN} from '../theme/colors';
import {slopFor} from '../theme/touchTarget';
import {ZolvaIcon} from '../ZolvaIcon';
import {largeStepOf} from './cardLayout';
import type {ReportingPartProps} from './parts';

/**
 * Sets the badge's width, height and radius as well as its touch slop, so a new size needs
 * changing only here.
 */
const BADGE_SIZE = 26;

/** The controls in the card's corners. They lie over its pressable area, not in it. */
export function CardCorners({card, look, report}: ReportingPartProps) {
  const {iconAddRemove, onPress} = card;
  const inset = card.largeContent ? 32 : 16;
  // Gives a screen reader the card's name along with the action, such as "Remove Groceries". A
  // title that is not a plain string cannot be put into a label, so then the action stands alone.
  const named = (action: string) => (typeof card.title === 'string' ? `${action} ${card.title}` : action);
  // Without a listener an icon is only a sign, and a tap on it belongs to the card.
  const corner = [styles.corner, !onPress && styles.inert];

  // An `iconAddRemove` of "edit" draws no badge.
  return (
    <>
      {!!card.iconActionBottom && (
        <ZolvaIcon
          icon="ChevronRight"
          aria-label={onPress && named('Open')}
          customSize={card.iconSize + largeStepOf(card)}
          customColor={look.textColor}
          onPress={onPress && (() => report('iconActionBottom'))}
          style={[corner, {left: inset, bottom: inset}]}
        />
      )}
      {!!card.iconReadMore && (
        <ZolvaIcon
          icon="EllipsisVertical"
          aria-label={onPress && 'More'}
          customColor={look.textColor}
          onPress={onPress && (() => report('iconAddRemove'))}
          style={[corner, card.padding ? {top: 16, right: 8} : {top: 0, right: 0}]}
        />
      )}
      {!!iconAddRemove && iconAddRemove !== 'edit' && (
        <Pressable
          role="button"
          aria-label={named(iconAddRemove === 'add' ? 'Add' : 'Remove')}
          hitSlop={slopFor(BADGE_SIZE)}
          onPress={() => report('iconAddRemove')}
          style={[styles.badge, {borderColor: look.isDark ? PEARL_64 : PEARL}]}>
          <ZolvaIcon icon={iconAddRemove === 'add' ? 'Add' : 'Close'} customSize={12} customColor={PEARL} />
        </Pressable>
      )}
    </>
  );
}

/**
 * The badge's negative offsets push it 10 and 8 beyond the card's edge, so a parent that clips its
 * content would cut it off.
 */
const styles = StyleSheet.create({
  corner: {position: 'absolute'},
  inert: {pointerEvents: 'none'},
  badge: {
    position: 'absolute',
    left: -10,
    top: -8,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
    borderWidth: 2,
    backgroundColor: RAVEN,
  },
});

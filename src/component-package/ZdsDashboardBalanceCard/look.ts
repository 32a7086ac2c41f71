/*
 * Picks the balance card's colours from the mode, the press state and the grounds that the caller
 * may supply. The press changes the ground and the text, while the border, the icon and its ground
 * depend on the mode alone.
 */
import {colour, stops, type Stops} from '../foundation/tokens';
import {ink, shownMode, type Mode} from '../foundation/useMode';

/**
 * Stops given for one mode do nothing in the other: a card with only `customBackgroundLight` keeps
 * the default ground in dark mode.
 */
export type BalanceCardColours = {
  customBackgroundLight?: Stops;
  customBackgroundDark?: Stops;
  customIconBackgroundLight?: Stops;
  customIconBackgroundDark?: Stops;
};

const looks = {
  light: {
    ground: stops.lightTile,
    pressedGround: ['#000', '#000'],
    border: colour['pearl-32'],
    iconGround: ['#E6EAEB', '#E1E5E7'],
    icon: colour.raven,
    subtitle: colour['raven-64'],
  },
  dark: {
    ground: stops.darkTile,
    pressedGround: ['#FFF', '#FFF'],
    border: 'rgba(255, 255, 255, 0.08)',
    iconGround: ['rgba(73, 80, 88, 0.88)', 'rgba(56, 61, 66, 0.88)'],
    icon: colour.bob,
    subtitle: colour['pearl-64'],
  },
};

export function balanceCardLook(custom: BalanceCardColours, mode: Mode, pressed: boolean) {
  const {ground, pressedGround, border, iconGround, icon} = looks[mode];
  // Stays undefined when the caller gave none for this mode. A press hides it, since the pressed
  // ground comes first.
  const ownGround = mode === 'dark' ? custom.customBackgroundDark : custom.customBackgroundLight;
  const ownIconGround = mode === 'dark' ? custom.customIconBackgroundDark : custom.customIconBackgroundLight;
  const shown = shownMode(mode, pressed);

  return {
    border,
    icon,
    iconGround: ownIconGround ?? iconGround,
    ground: pressed ? pressedGround : (ownGround ?? ground),
    // A card's own background is taken to be dark, but only in the mode that it was given for.
    text: ownGround && !pressed ? colour.pearl : ink[shown],
    subtitle: ownGround ? 'rgba(255, 255, 255, 0.7)' : looks[shown].subtitle,
  };
}

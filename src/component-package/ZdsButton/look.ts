import {colour, stops, type Stops} from '../foundation/tokens';
import {ink, type Mode} from '../foundation/useMode';

export type ButtonLookProps = {
  variant: 'primary' | 'secondary';
  /** "default" is the large button; without it the button is small. */
  size?: 'default' | 'small';
  disabled?: boolean;
  /** Swaps the backgrounds at rest and pressed. */
  toggleInvertedColoring?: boolean;
  customPrimaryLightBgGradient?: Stops;
  customPrimaryDarkBgGradient?: Stops;
  customDisableLightBgGradient?: Stops;
  customDisableDarkBgGradient?: Stops;
  customDisableLightTextColor?: string;
  customDisableDarkTextColor?: string;
};

/** Either a gradient `fill` or an `outline` colour, and the colour of the label. */
type ButtonLook = {fill?: Stops; outline?: string; label: string};

function paletteOf(props: ButtonLookProps, mode: Mode) {
  if (mode === 'dark') {
    return {
      accent: props.customPrimaryDarkBgGradient ?? stops.gold,
      contrast: {fill: stops.lightGrey, label: colour.raven},
      disabledFill: props.customDisableDarkBgGradient ?? ['#606568', '#606568'],
      disabledOutline: '#606568',
      disabledLabel: props.customDisableDarkTextColor ?? '#ABADAF',
    };
  }
  return {
    accent: props.customPrimaryLightBgGradient ?? stops.gold,
    contrast: {fill: stops.black, label: colour.pearl},
    disabledFill: props.customDisableLightBgGradient ?? [colour.bob, colour.bob],
    disabledOutline: '#B4B6B9',
    disabledLabel: props.customDisableLightTextColor ?? colour['raven-32'],
  };
}

export function buttonLook(props: ButtonLookProps, mode: Mode, pressed: boolean): ButtonLook {
  const {variant, size, disabled, toggleInvertedColoring: inverted = false} = props;
  const palette = paletteOf(props, mode);
  const isPrimary = variant === 'primary';
  const isLarge = size === 'default';

  if (disabled) {
    const label = palette.disabledLabel;
    return isPrimary ? {fill: palette.disabledFill, label} : {outline: palette.disabledOutline, label};
  }
  if (!isPrimary && !pressed) return {outline: ink[mode], label: ink[mode]};

  // A large primary button rests on the accent and a small one on the contrast; a secondary one presses into contrast.
  const showsAccent = (isPrimary && isLarge !== pressed) !== inverted;
  if (!showsAccent) return palette.contrast;
  if (isLarge) return {fill: palette.accent, label: colour.raven};
  return {fill: stops.gold, label: isPrimary ? colour.raven : palette.contrast.label};
}

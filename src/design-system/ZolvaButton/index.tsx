/*
 * Draws a button and handles its taps. The press state and the colour mode decide the colours, the
 * colours help decide the size, and both go into a box that lies on either a soft surface or a
 * gradient. That face is wrapped in a pressable, or in a plain view if `pressable` is off, and
 * then placed: stuck to the bottom, across a full row, aligned within a row, or bare. A tap
 * reports to `onHit` first and then starts the delayed `onPress`.
 */
import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {isPressMeant} from '@/core/interaction/movement';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {Pressable} from '@/platform/pressable';
import {PulseHint} from '../CoachMarks/PulseHint';
import {useIsDarkMode} from '../theme';
import {ControlRow} from '../theme/ControlRow';
import {GradientFill} from '../theme/GradientFill';
import {slopFor} from '../theme/touchTarget';
import {useIsSmallDevice} from '../theme/useIsSmallDevice';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {spokenName} from '../ZolvaIcon/iconLook';
import {SoftSurface} from '../ZolvaNeumorphism/SoftSurface';
import {buttonColorsOf} from './buttonColors';
import {ButtonContent} from './ButtonContent';
import {buttonSizeOf} from './buttonLayout';
import {InFooterContext, Sticky} from './Sticky';
import type {ZolvaButtonProps} from './types';

export type {ZolvaButtonProps};

/**
 * The content's assumed least width and height when the touch area is worked out. A compact
 * gradient button with side padding 23 counts as 2 * 23 + 16 = 62 wide and 2 * 7 + 16 = 30 high.
 */
const SMALLEST_CONTENT = 16;

export function ZolvaButton(props: ZolvaButtonProps) {
  const {type, theme = 'primary', disabled = false, pressable = true, maxWidth = true, neumorphic} = props;
  const isDarkMode = useIsDarkMode();
  const isSmallDevice = useIsSmallDevice();
  const {pressed, press} = usePressDelay(props.onPress, props.hitStateTimeout);
  // A sheet often rises, or turns into its outcome, under an impatient finger. An outlined "Cancel" always works.
  const mustBeRead = useContext(InFooterContext) && theme !== 'tertiary' && type !== 'hyperLink';

  // A sticky button is centred unless the caller says otherwise. The content and the row share
  // this value.
  const align = props.align ?? (props.stickyBottomPos ? 'center' : undefined);
  const colors = buttonColorsOf(props, pressed, isDarkMode);
  // Needs the colours first, because a gradient makes the padding smaller. `fillsRow` is split off
  // since the rest is used directly as a style.
  const {fillsRow, ...size} = buttonSizeOf(props, {hasGradient: colors.hasGradient, isSmallDevice});

  const box = (
    <View
      style={[
        styles.box,
        size,
        {backgroundColor: colors.fill},
        !!colors.border && {borderWidth: 1, borderColor: colors.border},
      ]}>
      <ButtonContent button={{...props, align}} colors={colors} pressed={pressed} />
    </View>
  );

  // The soft surface replaces the gradient, so a neumorphic button never draws both.
  const face = neumorphic ? (
    <SoftSurface
      hitState={pressed}
      borderRadius={type === 'circle' ? 100 : 24}
      colorTheme={props.colorTheme}
      theme={props.neumorphicTheme}
      baseTheme={theme}
      shadowDisabled={props.disableShadow && theme === 'tertiary'}>
      {box}
    </SoftSurface>
  ) : (
    <>
      <GradientFill
        colors={colors.gradient}
        angle={170}
        style={{borderRadius: props.borderRadius ?? (size.borderRadius || 24)}}
      />
      {box}
    </>
  );

  // The caller's `style` is left out for a neumorphic button.
  const place = [fillsRow ? styles.filling : styles.fitting, !neumorphic && props.style];
  const control = (
    <>
      {props.pulse && <PulseHint displayOnlyOnceId={props.pulseDisplayOnlyOnceId} style={props.pulseStyle} />}
      {pressable ? (
        <Pressable
          testID={partId(props.testID, 'button')}
          role="button"
          aria-label={props['aria-label'] ?? spokenLabel(props)}
          aria-busy={props.showLoader}
          aria-expanded={props['aria-expanded']}
          disabled={disabled}
          hitSlop={slopFor(
            Math.max(size.minWidth, 2 * size.paddingHorizontal + SMALLEST_CONTENT),
            2 * size.paddingVertical + SMALLEST_CONTENT,
          )}
          onPress={() => {
            // Stops before `onHit`, so a tap that was not meant neither starts `onPress` nor gives
            // the surroundings their pressed look.
            if (mustBeRead && !isPressMeant()) return;
            props.onHit?.();
            press();
          }}
          style={place}>
          {face}
        </Pressable>
      ) : (
        <View testID={partId(props.testID, 'button')} style={place}>
          {face}
        </View>
      )}
    </>
  );

  // The order matters: a sticky button is placed by `Sticky` even if it would also fill its row.
  if (props.stickyBottomPos) return <Sticky button={props}>{control}</Sticky>;
  if (fillsRow) return <ZolvaFlexView>{control}</ZolvaFlexView>;
  // With `maxWidth` off the control comes without a row and its parent places it, unless it is
  // neumorphic.
  return maxWidth || neumorphic ? <ControlRow align={align}>{control}</ControlRow> : control;
}

// A form finds its buttons by this name, and a release build shortens the function's own.
ZolvaButton.displayName = 'ZolvaButton';

/**
 * Joins the texts with a comma, so "Pay" and "Today" are read as "Pay, Today". Without any text
 * the icon's name is spoken.
 */
const spokenLabel = ({text, subText, icon = ''}: ZolvaButtonProps) =>
  [text, subText].filter(Boolean).join(', ') || spokenName(icon);

const styles = StyleSheet.create({
  filling: {width: '100%'},
  fitting: {maxWidth: '100%'},
  box: {alignItems: 'center', justifyContent: 'center'},
});

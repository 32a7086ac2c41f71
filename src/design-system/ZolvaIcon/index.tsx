import {createElement} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import type {Align, IconAlignment} from '@/design-tokens/enumerations';
import {findZolvaIcon, type ZolvaIconName} from '@/design-tokens/icons/zolvaIcons';
import {Pressable} from '@/platform/pressable';
import {PulseHint, type PulseProps} from '../CoachMarks/PulseHint';
import {useIsDarkMode} from '../theme';
import {ControlRow} from '../theme/ControlRow';
import {useIsSmallDevice} from '../theme/useIsSmallDevice';
import {ZolvaText} from '../ZolvaText';
import {iconLookOf, spokenName, type IconLookProps} from './iconLook';

/** Servers name icons too; a name without a drawing draws none. */
export type IconName = ZolvaIconName | (string & {});

export type ZolvaIconProps = IconLookProps &
  PulseProps & {
    /** Without it nothing is drawn, not even the text. */
    icon?: IconName;
    testID?: string;
    /** Leaves the drawing out. */
    customIcon?: boolean;
    text?: string;
    textBold?: boolean;
    numberOfLines?: number;
    adjustsFontSizeToFit?: boolean;
    iconAlignment?: IconAlignment;
    /** Places the icon in a row of the full width. */
    align?: Align;
    fullWidth?: boolean;
    style?: StyleProp<ViewStyle>;
    pressable?: boolean;
    /** Called 250 ms after a tap. Without it the icon takes no taps, so they reach whatever holds it. */
    onPress?: () => void;
    /** Called at the tap itself. */
    onHit?: () => void;
    /** The surface under the icon shows its pressed look. */
    hitState?: boolean;
    'aria-label'?: string;
  };

export function ZolvaIcon(props: ZolvaIconProps) {
  const {icon, testID, text, iconAlignment = 'left', align, disabled, pressable = true, onPress} = props;
  const isDarkMode = useIsDarkMode();
  const isSmallDevice = useIsSmallDevice();
  const {pressed, press} = usePressDelay(onPress);
  if (!icon) return null;

  const isHit = pressed || !!props.hitState;
  const {width, height, color, opacity, textSize, textColor} = iconLookOf(props, {isHit, isDarkMode, isSmallDevice});
  const drawing = props.customIcon ? undefined : findZolvaIcon(icon);
  const layout = [styles.group, groups[iconAlignment], props.fullWidth && styles.spread];

  const content = (
    <>
      {drawing && createElement(drawing, {width, height, color, opacity, testID: partId(testID, 'icon')})}
      {!!text && (
        <View style={[styles.caption, captions[iconAlignment], disabled && styles.faded]}>
          <ZolvaText
            testID={partId(testID, 'text')}
            customSize={textSize}
            colorFixed={textColor}
            bold={props.textBold}
            align={iconAlignment === 'top' ? 'center' : 'left'}
            numberOfLines={props.numberOfLines ?? 2}
            adjustsFontSizeToFit={props.adjustsFontSizeToFit}>
            {text}
          </ZolvaText>
        </View>
      )}
    </>
  );

  const main = (
    <View style={[styles.main, props.fullWidth && styles.fullWidth, props.style]}>
      {props.pulse && (
        <PulseHint displayOnlyOnceId={props.pulseDisplayOnlyOnceId} style={[styles.pulse, props.pulseStyle]} />
      )}
      {onPress && pressable ? (
        <Pressable
          testID={partId(testID, 'pressable')}
          role="button"
          aria-label={props['aria-label'] ?? (text || spokenName(icon))}
          disabled={disabled}
          hitSlop={20}
          onPress={() => {
            props.onHit?.();
            press();
          }}
          style={layout}>
          {content}
        </Pressable>
      ) : (
        <View role={props['aria-label'] ? 'img' : undefined} aria-label={props['aria-label']} style={layout}>
          {content}
        </View>
      )}
    </View>
  );

  return align ? <ControlRow align={align}>{main}</ControlRow> : main;
}

const groups = StyleSheet.create({
  left: {},
  right: {flexDirection: 'row-reverse', justifyContent: 'flex-end'},
  top: {flexDirection: 'column'},
});

const captions = StyleSheet.create({
  left: {marginLeft: 8},
  right: {marginRight: 8},
  top: {marginTop: 5},
});

const styles = StyleSheet.create({
  main: {maxWidth: '100%'},
  fullWidth: {width: '100%'},
  group: {flexDirection: 'row', alignItems: 'center'},
  spread: {justifyContent: 'space-between'},
  caption: {flexShrink: 1, maxWidth: '100%'},
  faded: {opacity: 0.5},
  pulse: {marginLeft: -32, marginTop: -32},
});

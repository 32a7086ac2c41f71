import type {StyleProp, ViewStyle} from 'react-native';
import type {Align, ButtonRole, ButtonType, Color, IconAlignment, NeumorpicTheme} from '@/design-tokens/enumerations';
import type {Gradient} from '@/design-tokens/gradients';
import type {ColorThemes} from '@/design-tokens/themeColors';
import type {PulseProps} from '../CoachMarks/PulseHint';
import type {IconName} from '../ZolvaIcon';

export type ZolvaButtonProps = PulseProps & {
  testID?: string;
  type?: ButtonType;
  /** Tells a form which of its buttons submits. */
  role?: ButtonRole;
  /** What a screen reader says; the texts by default. A button with only an icon needs one. */
  'aria-label'?: string;
  'aria-expanded'?: boolean;
  /** Called once for every tap, `hitStateTimeout` ms after it. Guard it with `useGuardedAction` if it spends money. */
  onPress?: () => void;
  /** Called at the tap itself, for surroundings that share the pressed look. */
  onHit?: () => void;
  hitStateTimeout?: number;
  disabled?: boolean;
  /** A spinner in place of the content. Taps still count. */
  showLoader?: boolean;
  pressable?: boolean;

  text?: string;
  subText?: string;
  upperCase?: boolean;
  bold?: boolean;
  underLine?: boolean;
  fontFamily?: string;
  customFontSize?: number;
  mutedOpacity?: number;
  icon?: IconName;
  iconPressed?: IconName;
  iconSize?: number;
  iconAlignment?: IconAlignment;

  align?: Align;
  /** On by default: a minimum width, and a row of the full width in which `align` places the button. */
  maxWidth?: boolean;
  fullWidth?: boolean;
  compact?: boolean;
  padding?: boolean;
  paddingHorizontal?: number;
  paddingVertical?: number;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
  stickyBottomPos?: boolean;
  /** Leaves room for a second sticky button below this one. */
  stickyBottomHasSecondary?: boolean;
  stickyBottomPosCustom?: number;

  theme?: Color;
  /** Off: no fill. */
  backgroundColor?: boolean;
  /** A button without fill gets one while it is pressed. */
  pressableBg?: boolean;
  /** Off: a flat fill. */
  gradientBtn?: boolean;
  gradient?: Gradient;
  darkContext?: boolean;
  lightContext?: boolean;
  customBgColor?: string;
  customFontColor?: string;
  customIconColor?: string;
  /** A translucent fill, for circles over pictures. */
  bgOpacity?: boolean;
  bgOpacityDarkContext?: boolean;
  bgOpacityColorRGBA?: string;

  /** Stands on a soft surface, which the next three describe. */
  neumorphic?: boolean;
  colorTheme?: ColorThemes;
  neumorphicTheme?: NeumorpicTheme;
  disableShadow?: boolean;
};

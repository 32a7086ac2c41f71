import type {StyleProp, ViewStyle} from 'react-native';
import type {Align, Color, RibbonVariant} from '@/design-tokens/enumerations';
import type {IconName} from '../ZolvaIcon';

export type ZolvaBadgeProps = {
  testID?: string;
  mode?: 'badge' | 'pill' | 'chip' | 'ribbon';
  value?: string | number;
  align?: Align;
  fixedColorText?: string;
  fontSize?: number;
  fixedFontFamily?: string;
  /** Comes first: the mode's own values win over it. */
  style?: StyleProp<ViewStyle>;
  pressable?: boolean;
  /** Called at once. Without it the badge takes no taps. */
  onPress?: () => void;
  'aria-label'?: string;

  /** The height of a counter, which is twice as wide unless it is a circle. */
  size?: number;
  circle?: boolean;
  theme?: Color;
  fixedColor?: string;
  uppercase?: boolean;
  /** A counter shows its gradient and a pill has no ground. */
  neumorphic?: boolean;

  ribbonVariant?: RibbonVariant;
  ribbonType?: 'icon' | 'text';
  ribbonSize?: 'default' | 'small';
  ribbonIcon?: IconName;
  ribbonIconWidth?: number;
  ribbonIconHeight?: number;
  ribbonPointer?: boolean;

  /** A close bubble on the chip's corner. */
  chipOn?: boolean;
  chipSelected?: boolean;
  /** Turning it on shows the pressed look for a moment; the label stays bold while it is on. */
  hit?: boolean;
};

import type {ReactNode} from 'react';
import type {AlertColor, AlertComposition, AlertVariant, Align, Color} from '@/design-tokens/enumerations';
import type {IconName} from '../ZolvaIcon';

type GradientFormProps = {
  description?: string;
  color?: AlertColor;
  size?: 'small' | 'large';
};

type FlatFormProps = {
  /** Of the body. */
  align?: Align;
  variant?: AlertVariant;
  /** Drawn only in the composition `left`. */
  closeIcon?: boolean;
  /** Called after the close icon has hidden the alert. */
  onPress?: () => void;
  shadow?: boolean;
  shadowBottom?: boolean;
  shadowBottomSpacer?: boolean;
  shadowBottomOffset?: number;
  shadowColor?: string;
  customIconColor?: string;
  customIconSize?: number;
  /** The gap between icon, title, body and children. */
  spacing?: number;
  children?: ReactNode;
};

export type ZolvaAlertProps = GradientFormProps &
  FlatFormProps & {
    testID?: string;
    /** The gradient form (the default) or the flat one, which the theme `opaque` always takes. */
    neumorphic?: boolean;
    theme?: Color;
    composition?: AlertComposition;
    title?: string;
    body?: string;
    icon?: IconName;
    boldTitle?: boolean;
    customTitleSize?: number;
    /** Of the body in the flat form, of the description in the gradient form. */
    customBodySize?: number;
    padding?: boolean;
  };

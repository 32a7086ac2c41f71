import type {ReactNode} from 'react';
import {Text} from '@/platform/text';
import {useIsDarkMode} from '../theme';
import {useIsSmallDevice} from '../theme/useIsSmallDevice';
import {textColorOf} from '../ZolvaText/typography';
import {runStyleOf, type TypographyType} from './typographyType';

export {TypographyType, TypographyTypeArray} from './typographyType';

type FormatTextProps = {
  styles?: readonly TypographyType[];
  /** Applies only together with the style `fontSize`. */
  fontSize?: number;
  /** A `Color` name or any colour. */
  color?: string;
  colorFixed?: string;
  offsetColor?: boolean;
  hitState?: boolean;
  mutedOpacity?: number;
  children?: ReactNode;
};

/** A run of words with a look of its own, usually inside a `ZolvaText`. */
export function FormatText(props: FormatTextProps) {
  const {styles = [], fontSize, color, colorFixed, offsetColor, hitState = false, mutedOpacity = 1, children} = props;
  const isDarkMode = useIsDarkMode() !== hitState;
  const isSmallDevice = useIsSmallDevice();

  return (
    <Text
      style={{
        ...runStyleOf(styles, fontSize, isSmallDevice),
        color: textColorOf({theme: color, colorFixed, offsetColor}, isDarkMode),
        opacity: mutedOpacity,
      }}>
      {children}
    </Text>
  );
}

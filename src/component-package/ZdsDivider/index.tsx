/*
 * Draws a full-width divider: the variant and then the mode pick a pair of colours, which goes to
 * `Rule` together with the thickness.
 */
import {Rule, softRule} from '../foundation/Rule';
import {colour} from '../foundation/tokens';
import {useMode, type Themed} from '../foundation/useMode';

const looks = {
  default: softRule,
  card: {light: [colour['raven-16'], colour.pearl], dark: [colour['raven-24'], colour['pearl-32']]},
} as const;

type ZdsDividerProps = Themed & {variant?: keyof typeof looks; size?: number};

/** A band `size` high over a highlight of the same height. */
export function ZdsDivider({variant = 'default', size = 2, themeOverride}: ZdsDividerProps) {
  return <Rule colours={looks[variant][useMode(themeOverride)]} thickness={size} style={{width: '100%'}} />;
}

import type {ViewProps} from 'react-native';

export type GradientProps = ViewProps & {
  colors: readonly string[];
  /** Degrees as in CSS: 0 runs upwards, 90 to the right, 180 (the default) downwards. */
  angle?: number;
  /** Where each colour stands, from 0 to 1. Evenly spread unless there is one for each colour. */
  locations?: readonly number[];
};

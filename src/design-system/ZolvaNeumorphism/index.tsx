import {cloneElement, isValidElement, useState, type ReactNode} from 'react';
import {StyleSheet, View, type DimensionValue} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {usePressDelay} from '@/core/interaction/usePressDelay';
import {ZolvaConst, type Align} from '@/design-tokens/enumerations';
import {Pressable} from '@/platform/pressable';
import {slopFor} from '../theme/touchTarget';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {SoftSurface} from './SoftSurface';
import type {SurfaceLookProps} from './surfaceLook';

type ZolvaNeumorphismProps = SurfaceLookProps & {
  testID?: string;
  align?: Align;
  padding?: number;
  /** The width of the row in which the surface stands. */
  widthFlexView?: DimensionValue;
  /** The surface fills its row; otherwise it is as wide as its content. */
  fullWidth?: boolean;
  pressable?: boolean;
  /** Off: the single child leaves its taps to the surface. */
  childIsPressable?: boolean;
  /** Starts in the pressed look and keeps it until the first tap. */
  isHitState?: boolean;
  /** Called at once; the pressed look stays for 250 ms. Without it the surface takes no taps. */
  onPress?: () => void;
  'aria-label'?: string;
  children?: ReactNode;
};

export function ZolvaNeumorphism({
  testID,
  align,
  padding = ZolvaConst.baseContainerSpacing,
  widthFlexView,
  fullWidth,
  pressable = true,
  childIsPressable = true,
  isHitState = false,
  onPress,
  'aria-label': label,
  children,
  ...look
}: ZolvaNeumorphismProps) {
  const [startsHit, setStartsHit] = useState(isHitState);
  const {pressed, press} = usePressDelay();

  const tap = () => {
    setStartsHit(false);
    press();
    onPress?.();
  };

  const silencesChild = !childIsPressable && !look.switchContext;
  const surface = (
    <SoftSurface {...look} padding={padding} hitState={pressed || startsHit}>
      {silencesChild && isValidElement<{pressable?: boolean}>(children)
        ? cloneElement(children, {pressable: false})
        : children}
    </SoftSurface>
  );
  const place = fullWidth ? styles.filling : styles.fitting;

  return (
    <ZolvaFlexView testID={partId(testID, 'neumorphism')} align={align} width={widthFlexView}>
      {onPress && pressable ? (
        <Pressable
          role="button"
          aria-label={label}
          hitSlop={slopFor(look.customWidth ?? 2 * padding + 16, look.customHeight ?? 2 * padding + 16)}
          onPress={tap}
          style={place}>
          {surface}
        </Pressable>
      ) : (
        <View style={place}>{surface}</View>
      )}
    </ZolvaFlexView>
  );
}

const styles = StyleSheet.create({filling: {flex: 1}, fitting: {flexShrink: 1}});

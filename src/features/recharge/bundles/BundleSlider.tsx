/*
 * Shows bundles in a slider with one action button beneath, which acts on the bundle on display.
 * The slider reports its position and whether it is moving, and both feed back into the button.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {textOf} from '@/core/format/values';
import {useAppDimensions} from '@/core/layout/useAppDimensions';
import {ZolvaButton, type ZolvaButtonProps} from '@/design-system/ZolvaButton';
import {ZolvaRecharge} from '@/design-system/ZolvaRecharge';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {FormattedBundle} from '@/features/buy';

type BundleSliderProps = {
  bundles: FormattedBundle[];
  button: ZolvaButtonProps;
  /** Gets the bundle that was on display at the tap. */
  onPress: (bundle: FormattedBundle) => void;
};

export const FAVOURITE_BUTTON = {
  text: 'Favourite this bundle',
  icon: 'Favourites',
  iconSize: 24,
  theme: 'secondary',
} satisfies ZolvaButtonProps;

const WIDE_WINDOW = 700;

export function BundleSlider({bundles, button, onPress}: BundleSliderProps) {
  // A window of exactly 700 still gets its full width; from 701 on the fixed column width applies.
  const width = useAppDimensions(({appDimensions: size}) =>
    size.width > WIDE_WINDOW ? size.colWidthFixed : size.width,
  );
  const [place, setPlace] = useState({bundles, index: 0});
  // The button is disabled during a slide, so a tap cannot pick a bundle that is on its way out.
  const [isMoving, setIsMoving] = useState(false);
  // The index counts only for the array it was set for. If the fifth of six bundles was on display
  // and a list of two arrives, the index reads 0 instead of 4. Arrays are compared by identity, so
  // callers must keep theirs stable between renders.
  const index = place.bundles === bundles ? place.index : 0;
  const bundle = bundles[index];
  if (!bundle) return null;

  return (
    <ZolvaRecharge
      testID="recharge-slider"
      sliderItems={bundles}
      activeIndex={index}
      sliderContainerWidth={width}
      sliderContainerHeight={64}
      sliderContainerStyle={styles.strip}
      showBottomPagination
      onSliderChange={shown => setPlace({bundles, index: shown})}
      onMovingChange={setIsMoving}>
      <View style={styles.action}>
        <ZolvaButton {...button} align="center" disabled={isMoving} onPress={() => onPress(bundle)} />
        {!!textOf(bundle.restrictionCopy) && (
          <ZolvaText size="small" align="center">
            {bundle.restrictionCopy}
          </ZolvaText>
        )}
      </View>
    </ZolvaRecharge>
  );
}

const styles = StyleSheet.create({strip: {alignItems: 'center'}, action: {gap: 12, padding: 16, paddingTop: 24}});

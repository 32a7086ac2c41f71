/*
 * Draws a picture banner in layers: the image at the back, a surface over it that may darken it,
 * and the texts and an optional button on top. The surface carries the banner's spoken name and
 * takes its presses if there is a handler; otherwise it is announced as an image. The content
 * layer lets touches through except on the button, so banner and button are pressed independently.
 */
import {Image, type ImageProps} from 'expo-image';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {colour, type Stops} from '../foundation/tokens';
import {Touchable, type Labelled, type PressHandler} from '../foundation/Touchable';
import {ZdsButton, type ZdsButtonProps} from '../ZdsButton';
import {ZdsText} from '../ZdsText';

export type BannerContent = {
  headline?: string;
  body?: string;
  backgroundImage?: ImageProps['source'];
  alignment?: 'left' | 'center' | 'right';
  /** False leaves the picture undarkened. */
  showOverlay?: boolean;
  /**
   * Without text there is no button, and the other button props go unused.
   */
  buttonText?: string;
  buttonVariant?: ZdsButtonProps['variant'];
  buttonSize?: ZdsButtonProps['size'];
  buttonToggleInvertedColoring?: boolean;
  buttonCustomPrimaryLightBgGradient?: Stops;
  buttonCustomPrimaryDarkBgGradient?: Stops;
  buttonCustomDisableLightBgGradient?: Stops;
  buttonCustomDisableDarkBgGradient?: Stops;
  buttonCustomDisableLightTextColor?: string;
  buttonCustomDisableDarkTextColor?: string;
  /**
   * Runs for the button alone; as the banner's surface is a sibling and not a parent,
   * onBannerPress is not called too.
   */
  onButtonPress?: PressHandler;
};

/**
 * The banner's handler gets no event, unlike the button's.
 */
type ZdsBannerProps = BannerContent & Labelled & {onBannerPress?: () => void; style?: StyleProp<ViewStyle>};

/**
 * Width over height: a banner 360 wide is 202.5 high.
 */
export const BANNER_RATIO = 16 / 9;

/**
 * Left and right each leave a fifth of the width free on the far side. The constant assertion
 * keeps words such as 'center' as literal types, which the style props require.
 */
const placements = {
  left: {content: {alignItems: 'flex-start', maxWidth: '80%'}, text: {}},
  center: {content: {alignItems: 'center'}, text: {textAlign: 'center'}},
  right: {content: {alignItems: 'flex-end', marginLeft: '20%'}, text: {textAlign: 'right'}},
} as const;

export function ZdsBanner(props: ZdsBannerProps) {
  const {headline, body, buttonText, alignment, showOverlay = true, onBannerPress, testId} = props;
  // Anything but 'center' or 'right' is placed left, including a missing value or an unknown one
  // that arrives at run time.
  const {content, text} = placements[alignment === 'center' || alignment === 'right' ? alignment : 'left'];
  const label = props.accessibilityLabel ?? headline;
  // The darkening belongs to the surface, so with showOverlay false the surface is still there,
  // transparent and pressable.
  const surface = [StyleSheet.absoluteFill, showOverlay && styles.overlay];

  // The banner's touch area lies under the content, not around it: a button cannot hold another.
  return (
    <View style={[styles.banner, props.style]}>
      <Image source={props.backgroundImage} contentFit="cover" accessibilityLabel="" style={StyleSheet.absoluteFill} />
      {onBannerPress ? (
        <Touchable role="button" aria-label={label} testId={testId} style={surface} onPress={() => onBannerPress()} />
      ) : (
        <View accessible role="img" aria-label={label} testID={testId} style={surface} />
      )}
      <View style={[styles.content, content]}>
        <View style={styles.texts}>
          <ZdsText size="HeadingS" style={[styles.headline, text]}>
            {headline}
          </ZdsText>
          {body ? (
            <ZdsText size="MicroLight" style={[styles.body, text]}>
              {body}
            </ZdsText>
          ) : null}
        </View>
        {buttonText ? (
          <ZdsButton
            variant={props.buttonVariant ?? 'primary'}
            size={props.buttonSize}
            toggleInvertedColoring={props.buttonToggleInvertedColoring}
            customPrimaryLightBgGradient={props.buttonCustomPrimaryLightBgGradient}
            customPrimaryDarkBgGradient={props.buttonCustomPrimaryDarkBgGradient}
            customDisableLightBgGradient={props.buttonCustomDisableLightBgGradient}
            customDisableDarkBgGradient={props.buttonCustomDisableDarkBgGradient}
            customDisableLightTextColor={props.buttonCustomDisableLightTextColor}
            customDisableDarkTextColor={props.buttonCustomDisableDarkTextColor}
            testId={partId(testId, 'button')}
            onPress={props.onButtonPress}>
            {buttonText}
          </ZdsButton>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The content covers the whole surface. With 'box-none' on it and 'none' on the texts, a press
 * beside or on the words reaches the surface below; without them the content would swallow it.
 */
const styles = StyleSheet.create({
  banner: {width: '100%', aspectRatio: BANNER_RATIO, overflow: 'hidden'},
  overlay: {backgroundColor: colour['raven-32']},
  content: {
    flex: 1,
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 32,
    paddingVertical: 24,
    pointerEvents: 'box-none',
  },
  texts: {maxWidth: '100%', gap: 4, pointerEvents: 'none'},
  headline: {color: colour.pearl, lineHeight: 28.8},
  body: {color: colour.pearl, fontSize: 14, lineHeight: 18},
});

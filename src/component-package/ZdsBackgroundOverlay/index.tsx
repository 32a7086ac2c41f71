/*
 * Fills its parent with a dark ground and draws each particle twice: once in a still SVG layer
 * with soft gradients, and once as a moving circle above it. A blur may cover both. Missing
 * particles are dropped first, so both layers work from the same list. The blur filter and the
 * gradients are found by ids that are unique to each instance.
 */
import {Fragment, useId} from 'react';
import {StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native';
import Svg, {Circle, Defs, FeGaussianBlur, Filter, RadialGradient, Stop} from 'react-native-svg';
import {hasSvgFilters} from '@/platform/blur/svgFilters';
import {Blur} from '../foundation/Blur';
import type {Mode} from '../foundation/useMode';
import {Glow} from './Glow';
import {
  completed,
  DEFAULT_BACKGROUND_COLOR,
  DEFAULT_BLUR_AMOUNT,
  DEFAULT_BLUR_TYPE,
  DEFAULT_PARTICLES,
  DEFAULT_SVG_BLUR_INTENSITY,
  DESIGN_SPACE,
  extractColorAndOpacity,
  type ZdsParticle,
} from './particles';

type ZdsBackgroundOverlayProps = {
  /**
   * Null or nothing gives the default particles. An empty list gives the plain ground, without
   * glows and without the blur view.
   */
  particles?: readonly (ZdsParticle | null | undefined)[] | null;
  animate?: boolean;
  backgroundColor?: string;
  /** Frosts the moving circles. */
  useNativeBlur?: boolean;
  blurType?: Mode;
  blurAmount?: number;
  /** The standard deviation of the still layer's blur. */
  svgBlurIntensity?: number;
  style?: StyleProp<ViewStyle>;
};

/** A dark backdrop of soft glows that fills its parent: a still, blurred layer under a moving one. */
export function ZdsBackgroundOverlay({
  particles,
  animate = true,
  backgroundColor = DEFAULT_BACKGROUND_COLOR,
  useNativeBlur = true,
  blurType = DEFAULT_BLUR_TYPE,
  blurAmount = DEFAULT_BLUR_AMOUNT,
  svgBlurIntensity = DEFAULT_SVG_BLUR_INTENSITY,
  style,
}: ZdsBackgroundOverlayProps) {
  const shown = (particles ?? DEFAULT_PARTICLES).filter(particle => particle !== null && particle !== undefined);
  return (
    <View style={[StyleSheet.absoluteFill, {backgroundColor}, style]}>
      <View style={styles.layers}>
        <StillGlows particles={shown} blur={svgBlurIntensity} />
        {shown.map((particle, index) => (
          <Glow key={index} particle={particle} animate={animate} />
        ))}
        {useNativeBlur && shown.length > 0 && <Blur mode={blurType} amount={blurAmount} />}
      </View>
    </View>
  );
}

function StillGlows({particles, blur}: {particles: ZdsParticle[]; blur: number}) {
  // The drawing takes the window's size, not the parent's; the layer around it clips what sticks
  // out. The viewBox lets particles keep their design coordinates.
  const {width, height} = useWindowDimensions();
  // In a browser all drawings share one set of ids.
  const id = useId().replace(/\W/g, '');

  return (
    <Svg width={width} height={height} viewBox={`0 0 ${DESIGN_SPACE.width} ${DESIGN_SPACE.height}`}>
      {hasSvgFilters && (
        <Defs>
          <Filter id={`blur${id}`} x="-100%" y="-100%" width="300%" height="300%">
            <FeGaussianBlur in="SourceGraphic" stdDeviation={blur} />
          </Filter>
        </Defs>
      )}
      {particles.map((particle, index) => {
        // A particle without a colour is left out here, though the moving layer draws it in the
        // fallback colour.
        if (!particle.color) return null;
        const {x, y, size, opacity} = completed(particle);
        // The alpha is split off so that it can be multiplied with the particle's own opacity.
        // '#7FFBE766' has an alpha of 0.4, and with an opacity of 0.25 the centre of the glow is
        // drawn at 0.1.
        const {color, opacity: alpha} = extractColorAndOpacity(particle.color);
        return (
          <Fragment key={index}>
            <Defs>
              <RadialGradient id={`grad${id}${index}`} cx="50%" cy="50%" r={hasSvgFilters ? '80%' : '50%'}>
                <Stop offset="0%" stopColor={color} stopOpacity={alpha * opacity} />
                <Stop offset="100%" stopColor={color} stopOpacity={0} />
              </RadialGradient>
            </Defs>
            <Circle
              cx={x}
              cy={y}
              r={size / 2}
              fill={`url(#grad${id}${index})`}
              filter={hasSvgFilters ? `url(#blur${id})` : undefined}
            />
          </Fragment>
        );
      })}
    </Svg>
  );
}

/**
 * Touches pass through the glows to whatever lies beneath, and circles that reach past the edge
 * are cut off.
 */
const styles = StyleSheet.create({layers: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'}});

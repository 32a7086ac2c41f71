/*
 * Draws a progress bar with an optional header of texts above it. The remaining props are spread
 * to both parts, which pick what they use, together with one dark-mode flag worked out beforehand
 * so that both keep to the same theme. No state is held: the width of the fill, the spoken value
 * and the colours are derived from the props at every render.
 */
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import type {Align} from '@/design-tokens/enumerations';
import {hexPearl, hexSunshine, zolvaBaseOptionsLightModeNeutralPearl64} from '@/design-tokens/palette';
import {GradientView} from '@/platform/gradient';
import {useIsDarkMode} from '../theme';
import {mutedInkOf, PEARL, RAVEN, SUNSHINE} from '../theme/colors';
import {ZolvaFlexView} from '../ZolvaFlexView';
import {ZolvaIcon, type ZolvaIconProps} from '../ZolvaIcon';
import {ZolvaText} from '../ZolvaText';

type HeaderProps = Pick<ZolvaIconProps, 'icon' | 'customIcon'> & {
  testID?: string;
  title?: string;
  subTitle?: string;
  description?: string;
  subDescription?: string;
  customTitleSize?: number;
  customDescriptionSize?: number;
};

type BarProps = {
  testID?: string;
  /**
   * In percent. `Bar` brings a value outside 0 to 100 into that range, so callers need not clamp
   * it.
   */
  percentage: number;
  /** On by default; off gives a flat fill in `activeBarColor`. */
  gradientProgress?: boolean;
  activeBarColorStart?: string;
  activeBarColorEnd?: string;
  activeBarColor?: string;
  inactiveBarColor?: string;
  /** The thickness of the bar. */
  customeSize?: number;
  /** Turns the bar upright. */
  horizontal?: boolean;
};

type ZolvaProgressProps = HeaderProps &
  BarProps & {
    align?: Align;
    hitState?: boolean;
    /** Names a bar without a title. */
    'aria-label'?: string;
  };

/**
 * The gradient fill also takes its border from `gradient`, so that entry colours two things at
 * once.
 */
const tracks = {
  light: {gradient: PEARL, flat: zolvaBaseOptionsLightModeNeutralPearl64},
  dark: {gradient: RAVEN, flat: 'rgba(122, 122, 122, 0.40)'},
};

export function ZolvaProgress({align, hitState = false, ...props}: ZolvaProgressProps) {
  // On two booleans `!==` is an exclusive or, so `hitState` turns the theme around: light mode
  // with it on gives true, dark mode with it on gives false.
  const isDark = useIsDarkMode() !== hitState;
  // Only the four texts open a header. An icon without any of them is not drawn, and the bar then
  // stands alone without the header's bottom margin.
  const hasHeader = !!(props.title || props.subTitle || props.description || props.subDescription);

  return (
    <ZolvaFlexView align={align}>
      <View style={styles.rest}>
        {hasHeader && <Header {...props} isDark={isDark} />}
        <Bar {...props} label={props['aria-label'] || props.title} isDark={isDark} />
      </View>
    </ZolvaFlexView>
  );
}

function Header({
  testID,
  icon,
  title,
  subTitle,
  description,
  subDescription,
  ...props
}: HeaderProps & {isDark: boolean}) {
  // Shared by both secondary texts so that they cannot drift apart. `as const` keeps 'small' a
  // literal type, where a plain object would widen it to string.
  const muted = {size: 'small', colorFixed: mutedInkOf(props.isDark)} as const;
  return (
    <View style={styles.header}>
      {!!icon && (
        <View style={styles.badge}>
          <ZolvaIcon
            testID={partId(testID, 'leftIcon')}
            icon={icon}
            customIcon={props.customIcon}
            customSize={16}
            customColor={PEARL}
          />
        </View>
      )}
      <View style={styles.rest}>
        {!!title && (
          <ZolvaText testID={partId(testID, 'title')} size="medium" customSize={props.customTitleSize}>
            {title}
          </ZolvaText>
        )}
        {!!subTitle && (
          <ZolvaText testID={partId(testID, 'subTitle')} {...muted}>
            {subTitle}
          </ZolvaText>
        )}
      </View>
      <View style={styles.descriptions}>
        {!!description && (
          <ZolvaText testID={partId(testID, 'description')} bold size="medium" customSize={props.customDescriptionSize}>
            {description}
          </ZolvaText>
        )}
        {!!subDescription && (
          <ZolvaText testID={partId(testID, 'subDescription')} {...muted}>
            {subDescription}
          </ZolvaText>
        )}
      </View>
    </View>
  );
}

/**
 * The outer view is the track and carries the role and spoken values. The test id goes to the fill
 * inside it, so a test that finds it gets the part whose width changes.
 */
function Bar({gradientProgress = true, customeSize, isDark, ...props}: BarProps & {label?: string; isDark: boolean}) {
  const {activeBarColorStart = hexSunshine, activeBarColorEnd = hexPearl} = props;
  // `|| 0` catches a missing value and NaN, which would otherwise pass through both Math calls. So
  // 130 gives 100, -5 gives 0 and NaN gives 0. A fraction stays in the width but is rounded for
  // speech: 33.4 draws 33.4% and is announced as 33.
  const share = Math.min(Math.max(props.percentage || 0, 0), 100);
  const colors = tracks[isDark ? 'dark' : 'light'];
  const backgroundColor = props.inactiveBarColor || (gradientProgress ? colors.gradient : colors.flat);
  const testID = partId(props.testID, 'progressBar');

  // By default the gradient fill is 8 high on a track of 6: the track centres it, so it stands out
  // by 1 above and below, and must not be clipped. Its border of 2 leaves 4 for the gradient
  // itself. A `customeSize` gives track and fill the same height.
  return (
    <View
      role="progressbar"
      aria-label={props.label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(share)}
      style={[styles.track, {height: customeSize || 6, backgroundColor}, props.horizontal && styles.upright]}>
      {gradientProgress ? (
        <GradientView
          testID={testID}
          colors={[activeBarColorStart, activeBarColorEnd]}
          locations={[0.4, 1]}
          angle={90}
          style={[styles.gradient, {width: `${share}%`, height: customeSize || 8, borderColor: colors.gradient}]}
        />
      ) : (
        <View
          testID={testID}
          style={[styles.flat, {width: `${share}%`, backgroundColor: props.activeBarColor || SUNSHINE}]}
        />
      )}
    </View>
  );
}

/**
 * `upright` is a transform only: layout still reserves the unturned width and height, so the
 * caller has to leave room above and below.
 */
const styles = StyleSheet.create({
  rest: {flex: 1},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8},
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: SUNSHINE,
  },
  descriptions: {alignItems: 'flex-end'},
  track: {justifyContent: 'center', borderRadius: 1000},
  upright: {transform: [{rotate: '270deg'}]},
  gradient: {borderRadius: 1000, borderWidth: 2, overflow: 'hidden'},
  flat: {height: '100%', borderRadius: 1000},
});

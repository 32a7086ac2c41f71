/*
 * Shows a notice with icon, title, description and link, either on a gradient card or bare under a
 * rule. ZdsNotification settles the mode and whether the compact line applies, draws the ground
 * and the close button, and hands the content to Notice. Notice then picks one of three
 * arrangements: a single line, the icon beside the texts, or the icon above them. Dismissing is up
 * to the owner, since no visibility is kept here.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {Rule, softRule} from '../foundation/Rule';
import {colour, options, type Stops} from '../foundation/tokens';
import {Touchable} from '../foundation/Touchable';
import {ink, useMode, type Mode, type Themed} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';
import {downwards, ZdsGradient, type GradientPoint} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

type ZdsNotificationProps = Themed & {
  size?: 'small' | 'large';
  /** Without a card the notice stands bare under a rule. */
  hasCard?: boolean;
  /** Where the icon stands. */
  stack?: 'left' | 'top';
  /** One line of icon, description and link; only when small and not stacked on top. */
  cardHorizontal?: boolean;
  /**
   * Adds a rule and a close button at the trailing side, except in the compact line, which has
   * neither.
   */
  dismissable?: boolean;
  /**
   * Not drawn in the compact line.
   */
  title?: ReactNode;
  description?: ReactNode;
  link?: ReactNode;
  iconName?: string;
  iconSize?: number;
  iconColor?: string;
  iconAccentColor?: string;
  gradientColors?: Stops;
  gradientStart?: GradientPoint;
  gradientEnd?: GradientPoint;
  /**
   * A press on the close button does nothing but call this; the notice stays until its owner stops
   * drawing it.
   */
  onClose?: () => void;
  testId?: string;
};

const looks = {
  light: {card: ['#E6EAEB', '#E1E5E7'], close: colour['raven-64']},
  dark: {card: ['#363C3F', '#303538'], close: colour['pearl-64']},
};

const fontSize = options['font-size'];
/**
 * The icon size is a default that iconSize replaces. The text sizes apply to titles and
 * descriptions given as plain text, not to ready-made nodes.
 */
const sizes = {
  small: {icon: 24, title: fontSize['02'], description: fontSize['01']},
  large: {icon: 40, title: fontSize['05'], description: fontSize['02']},
};

export function ZdsNotification(props: ZdsNotificationProps) {
  const {size = 'small', stack, hasCard, testId} = props;
  const mode = useMode(props.themeOverride);
  // All three conditions must hold: cardHorizontal with size "large" or stack "top" falls back to
  // the normal arrangement.
  const isCompact = Boolean(props.cardHorizontal) && size === 'small' && stack !== 'top';

  // The gradient is drawn first and fills the box absolutely, so it lies behind the row without
  // affecting its height. Start and end fall back separately, so a caller may set just one.
  // ThemeScope hands the settled mode to the content, so that nodes passed in by the caller can
  // follow a themeOverride too.
  return (
    <View testID={testId} style={[styles.box, hasCard && styles.card]}>
      {hasCard ? (
        <ZdsGradient
          colors={props.gradientColors ?? looks[mode].card}
          start={props.gradientStart ?? downwards.start}
          end={props.gradientEnd ?? downwards.end}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Rule colours={softRule[mode]} />
      )}
      <View style={styles.row}>
        <ThemeScope darkMode={mode === 'dark'}>
          <Notice {...props} mode={mode} isCompact={isCompact} />
        </ThemeScope>
        {props.dismissable && !isCompact && (
          <>
            <Rule vertical colours={softRule[mode]} />
            <Touchable
              role="button"
              aria-label="Close notification"
              testId={partId(testId, 'close')}
              style={styles.close}
              onPress={() => props.onClose?.()}>
              <ZdsIcon name="Close" colour={looks[mode].close} />
            </Touchable>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * React Native needs bare text to sit inside a text component, so strings and numbers are told
 * apart here and wrapped by Notice, while other nodes go through with their own styling.
 */
const isText = (node: ReactNode) => typeof node === 'string' || typeof node === 'number';

/**
 * size gets its default again because ZdsNotification spreads its props on as received, where it
 * may still be undefined.
 */
function Notice({mode, isCompact, size = 'small', ...props}: ZdsNotificationProps & {mode: Mode; isCompact: boolean}) {
  const {iconSize = sizes[size].icon, iconColor = ink[mode], link} = props;
  const isStacked = props.stack === 'top';
  // Stacked texts may use the full width; beside an icon, plain text wraps at 232.
  const maxWidth = isStacked ? '100%' : 232;
  const padding = props.hasCard ? styles.padded : styles.underRule;

  // When stacked, a negative margin pulls the neighbours closer without shrinking the drawing: a
  // 40 icon with -4 on each side takes up 32, and a 24 icon with -2 takes up 20.
  const icon = (
    <View style={{width: iconSize, height: iconSize, margin: isStacked ? (iconSize >= 40 ? -4 : -2) : 0}}>
      <ZdsIcon name={props.iconName} size={iconSize} colour={iconColor} accentColour={props.iconAccentColor} />
    </View>
  );
  const title = isText(props.title) ? (
    <ZdsText size="HeadingXS" style={{fontSize: sizes[size].title, maxWidth}}>
      {props.title}
    </ZdsText>
  ) : (
    props.title
  );
  const description = isText(props.description) ? (
    <ZdsText size="MicroLight" style={{fontSize: sizes[size].description, maxWidth}}>
      {props.description}
    </ZdsText>
  ) : (
    <View style={styles.texts}>{props.description}</View>
  );

  // This branch pads by 16 even without a card, where the other arrangements under a rule get just
  // 8 at the top.
  if (isCompact) {
    return (
      <View style={[styles.notice, styles.line, styles.padded]}>
        {icon}
        <View style={styles.notice}>{description}</View>
        {link}
      </View>
    );
  }
  return (
    <View style={[styles.notice, !isStacked && styles.row, padding]}>
      {icon}
      <View style={isStacked ? styles.stacked : styles.texts}>
        {title}
        {description}
        {link}
      </View>
    </View>
  );
}

/**
 * The box clips its overflow, which rounds the corners of the absolutely filled gradient once the
 * card radius is added. In texts, flexShrink lets long words wrap beside the icon instead of
 * pushing past the row.
 */
const styles = StyleSheet.create({
  box: {width: '100%', overflow: 'hidden'},
  card: {
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.08)',
    boxShadow: '0px 2px 48px rgba(0, 0, 0, 0.1)',
  },
  row: {flexDirection: 'row'},
  line: {flexDirection: 'row', alignItems: 'center'},
  notice: {flex: 1, gap: 8},
  padded: {padding: 16},
  underRule: {paddingTop: 8},
  texts: {flexShrink: 1, maxWidth: 264, alignItems: 'flex-start', gap: 8},
  stacked: {alignItems: 'flex-start', gap: 8},
  close: {paddingHorizontal: 16, justifyContent: 'center'},
});

/*
 * Draws a balance tile: a touch area with the icon, heading, pill and amount, and the buttons
 * below it. The press state feeds `balanceCardLook`, which picks the colours, and `shownMode`,
 * which tells the caller's error content what ground it stands on. In the error state the message
 * takes the amount's place, and an error button may join the buy button.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {cardRole, spoken, Touchable, type Labelled, type PressHandler} from '../foundation/Touchable';
import {useHitState, type HitStateProps} from '../foundation/useHitState';
import {shownMode, useMode, type Themed} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';
import {ZdsButton} from '../ZdsButton';
import {downwards, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsProvider} from '../ZdsProvider';
import {ZdsText} from '../ZdsText';
import {balanceCardLook, type BalanceCardColours} from './look';

type ZdsDashboardBalanceCardProps = Themed &
  Labelled &
  HitStateProps &
  BalanceCardColours & {
    heading?: string;
    amount?: string;
    amountColor?: string;
    iconName?: string;
    iconColor?: string;
    /** A short word in a pill at the top right. */
    indicator?: string;
    /**
     * Fills the pill only. The word in it stays white, so a pale colour makes it hard to read.
     */
    indicatorColor?: string;
    hideViewDetails?: boolean;
    hideBuyButton?: boolean;
    buttonText?: string;
    /**
     * Belongs to the buy button. A press on the rest of the card goes to `onPress`, which is also
     * what `cardRole` is given.
     */
    onButtonPress?: PressHandler;
    error?: boolean;
    /**
     * Drawn only while `error` is true, in place of the amount. The "VIEW DETAILS" line is left
     * out whenever a message is given.
     */
    errorMessage?: ReactNode;
    /**
     * Ignored unless `error` is true. It stands below the buy button, or alone when that one is
     * hidden.
     */
    errorButton?: ReactNode;
  };

export function ZdsDashboardBalanceCard(props: ZdsDashboardBalanceCardProps) {
  const {heading, amount, indicator, indicatorColor = '#DB0316', buttonText = 'Buy', error, errorMessage} = props;
  const mode = useMode(props.themeOverride);
  const {pressed, handlers} = useHitState(props);
  // The whole props object is passed because the caller's own grounds are read from it.
  const look = balanceCardLook(props, mode, pressed);
  // A pressed card swaps its ground, to black in light mode and to white in dark mode. The error
  // content must follow that swap, not the resting mode, to stay readable.
  const isDark = shownMode(mode, pressed) === 'dark';
  const errorButton = error ? props.errorButton : undefined;
  // Decides whether the row of buttons exists at all. With `hideBuyButton` set and no error
  // button, an empty row would still add its 16 points of bottom padding.
  const hasButtons = !props.hideBuyButton || Boolean(errorButton);

  // The buttons stand beside the card's own touch area, not in it: a button cannot hold another.
  return (
    <ZdsGradient {...downwards} colors={look.ground} style={styles.card}>
      <View style={[styles.border, {borderColor: look.border}]} />
      <Touchable
        {...handlers}
        {...cardRole(props.onPress)}
        aria-label={props.accessibilityLabel ?? spoken(heading, amount, indicator)}
        testId={partId(props.testId, 'card')}
        style={styles.surface}>
        <View style={styles.header}>
          <ZdsGradient {...downwards} colors={look.iconGround} style={styles.iconTile}>
            <ZdsIcon name={props.iconName} colour={props.iconColor ?? look.icon} />
          </ZdsGradient>
          <ZdsText numberOfLines={2} style={[styles.heading, {color: look.text}]}>
            {heading}
          </ZdsText>
          {indicator ? (
            <View style={[styles.pill, {backgroundColor: indicatorColor}]}>
              <ZdsText style={styles.indicator}>{indicator}</ZdsText>
            </View>
          ) : null}
        </View>
        {error ? (
          <ThemeScope darkMode={isDark}>{errorMessage}</ThemeScope>
        ) : (
          <ZdsText size="HeadingXS" style={[styles.amount, {color: props.amountColor ?? look.text}]}>
            {amount}
          </ZdsText>
        )}
        {!props.hideViewDetails && !errorMessage && (
          <ZdsText size="MicroSRegular" style={[styles.details, {color: look.subtitle}]}>
            VIEW DETAILS
          </ZdsText>
        )}
      </Touchable>
      {hasButtons && (
        <View style={styles.buttons}>
          {!props.hideBuyButton && (
            <ZdsButton
              variant="primary"
              size="small"
              toggleInvertedColoring
              accessibilityLabel={spoken(buttonText, heading)}
              onPress={props.onButtonPress}>
              {buttonText}
            </ZdsButton>
          )}
          {errorButton ? <ZdsProvider context={{isDark}}>{errorButton}</ZdsProvider> : null}
        </View>
      )}
    </ZdsGradient>
  );
}

/**
 * `border` is laid over the card's full area, so its one point of width takes no room from the
 * content. It comes before the touch area in the tree and therefore lies under it. The radius of
 * 24 is repeated so that border and surface follow the card's corners.
 */
const styles = StyleSheet.create({
  card: {width: 164, minHeight: 140, borderRadius: 24, overflow: 'hidden'},
  border: {...StyleSheet.absoluteFill, borderRadius: 24, borderWidth: 1},
  surface: {flexGrow: 1, padding: 16, paddingBottom: 8, borderRadius: 24},
  header: {flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4},
  iconTile: {width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center'},
  heading: {flex: 1, fontSize: 12, lineHeight: 13},
  pill: {minWidth: 42, padding: 4, borderRadius: 4, alignItems: 'center'},
  indicator: {color: '#FFF', fontSize: 10, lineHeight: 11, textTransform: 'uppercase'},
  amount: {lineHeight: 24},
  details: {lineHeight: 12},
  buttons: {gap: 8, paddingHorizontal: 16, paddingBottom: 16},
});

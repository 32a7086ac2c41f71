/*
 * Fills a large card with an icon and title in the header and one or two labelled amounts below.
 * Layout, background and press handling are left to ZdsLargeCard, which calls the two functions
 * given here while it renders.
 */
import {StyleSheet, View} from 'react-native';
import type {PressHandler} from '../foundation/Touchable';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsLargeCard} from '../ZdsLargeCard';
import {ZdsText} from '../ZdsText';

type ZdsKredaCardProps = {title?: string; available?: string; owed?: string; onPress?: PressHandler};

/** The airtime advance: what can still be taken and, if anything, what is owed. */
export function ZdsKredaCard({title, available, owed, onPress}: ZdsKredaCardProps) {
  // An absent or empty owed leaves out the second amount. One that is present turns red if it
  // holds a digit from 1 to 9, so "R 0.00" stays white and "R 10.50" is red; the text is not
  // parsed as a number.
  return (
    <ZdsLargeCard
      onPress={onPress}
      title={() => (
        <View style={styles.title}>
          <ZdsIcon name="Kreda" size={26} colour="white" />
          <ZdsText size="BodyBold" style={styles.name}>
            {title}
          </ZdsText>
        </View>
      )}
      content={() => (
        <View style={styles.amounts}>
          <Amount label="Available" value={available} color="#FFFFFF" />
          {owed ? <Amount label="Amount owed" value={owed} color={/[1-9]/.test(owed) ? '#DB0316' : '#FFFFFF'} /> : null}
        </View>
      )}
    />
  );
}

/**
 * Stacks a muted label over its value, and the caller picks just the value's colour.
 */
function Amount({label, value, color}: {label: string; value?: string; color: string}) {
  return (
    <View style={styles.amount}>
      <ZdsText size="Card" style={styles.label}>
        {label}
      </ZdsText>
      <ZdsText size="HeadingM" style={[styles.value, {color}]}>
        {value}
      </ZdsText>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {flexDirection: 'row', alignItems: 'center', gap: 16, flexShrink: 1},
  name: {color: '#FFFFFF', flexShrink: 1},
  amounts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 8},
  amount: {gap: 4},
  label: {color: 'rgba(255, 255, 255, 0.64)'},
  value: {lineHeight: 32},
});

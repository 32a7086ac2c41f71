/*
 * Holds the colours and layout for a row of dots laid over the bottom of its parent, where touches
 * pass through to what lies beneath.
 */
import {StyleSheet} from 'react-native';
import {colour} from './tokens';

export const dotColours = {
  light: {active: colour.raven, rest: colour['raven-24']},
  dark: {active: colour.sunshine, rest: colour['pearl-24']},
};

export const dotStyles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    pointerEvents: 'none',
  },
  dot: {borderRadius: 4},
});

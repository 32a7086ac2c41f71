/*
 * Draws a pill-shaped tag that can be selected, with an optional small button to remove it. The
 * mode picks one of two look tables, and the selection comes from the owner or, without one, from
 * the tag's own state. A press runs the owner's handler first and then flips that own state. The
 * remove button lies over the pill as a sibling, not a child, so each has its own handler.
 */
import {useState} from 'react';
import {StyleSheet, View, type GestureResponderEvent} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {colour, face, stops} from '../foundation/tokens';
import {Touchable, type Labelled, type PressHandler} from '../foundation/Touchable';
import {ink, useMode, type Themed} from '../foundation/useMode';
import {diagonally, ZdsGradient} from '../ZdsGradient';
import {ZdsIcon} from '../ZdsIcon';
import {ZdsText} from '../ZdsText';

type ZdsTagProps = Themed &
  Labelled & {
    label?: string;
    /** Without it the tag flips by itself. */
    selected?: boolean;
    showClose?: boolean;
    onPress?: PressHandler;
    onRemove?: () => void;
  };

/**
 * The pressed colours apply only to an unselected tag. A selected one shows its fill as a
 * gradient, and styles.on replaces the border colour.
 */
const looks = {
  light: {
    rest: {borderColor: '#000'},
    pressed: {backgroundColor: 'rgba(255, 255, 255, 0.40)', borderColor: colour['pearl-32']},
    selected: {fill: stops.black, label: colour.pearl},
    remove: {backgroundColor: '#E6EAEB', borderColor: colour['pearl-32']},
    removePressed: {backgroundColor: '#C6CCCE', borderColor: '#E3E5E7'},
  },
  dark: {
    rest: {borderColor: '#fff'},
    pressed: {backgroundColor: '#1F2529', borderColor: 'rgba(255, 255, 255, 0.08)'},
    selected: {fill: ['rgba(255,204,0,1)', 'rgba(228,156,21,1)'], label: colour.raven},
    remove: {backgroundColor: '#363C3F', borderColor: 'rgba(255, 255, 255, 0.08)'},
    removePressed: {backgroundColor: '#1F2529', borderColor: '#3B4045'},
  },
};

export function ZdsTag({label = '', selected, showClose, onPress, onRemove, testId, ...props}: ZdsTagProps) {
  // ZdsText takes its ink from the surrounding theme, which a themeOverride given here does not
  // change, so the label's colour is set explicitly from this mode.
  const mode = useMode(props.themeOverride);
  const [ownSelected, setOwnSelected] = useState(false);
  // An owner's false counts as a decision: false ?? true stays false.
  const isSelected = selected ?? ownSelected;
  const look = looks[mode];

  function press(event: GestureResponderEvent) {
    onPress?.(event);
    // When the owner decides, the look changes only once a new selected arrives. The handler gets
    // the touch event, not the new state.
    if (selected === undefined) setOwnSelected(!ownSelected);
  }

  return (
    <View style={styles.holder}>
      <Touchable
        role="button"
        aria-label={props.accessibilityLabel ?? label}
        aria-selected={isSelected}
        hitSlop={{top: 8, bottom: 8}}
        testId={testId}
        style={({pressed}) => [styles.chip, pressed && !isSelected ? look.pressed : look.rest, isSelected && styles.on]}
        onPress={press}>
        {isSelected && <ZdsGradient {...diagonally} colors={look.selected.fill} style={StyleSheet.absoluteFill} />}
        <ZdsText
          size="MicroLight"
          style={[
            styles.label,
            showClose && styles.beforeRemove,
            isSelected ? {fontFamily: face.extraBold, color: look.selected.label} : {color: ink[mode]},
          ]}>
          {label}
        </ZdsText>
      </Touchable>
      {showClose && (
        <Touchable
          role="button"
          aria-label={`Remove ${label}`}
          hitSlop={8}
          testId={partId(testId, 'close')}
          style={({pressed}) => [styles.remove, pressed ? look.removePressed : look.remove]}
          onPress={() => onRemove?.()}>
          <ZdsIcon name="closeold" size={8} colour={ink[mode]} />
        </Touchable>
      )}
    </View>
  );
}

const centred = {alignItems: 'center', justifyContent: 'center'} as const;

/**
 * The remove button reaches 20 in from the right edge, 16 wide plus an offset of 4, so
 * beforeRemove widens the label's right padding from 16 to 24. The chip's hidden overflow trims
 * the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  holder: {alignSelf: 'stretch'},
  chip: {...centred, height: 32, borderRadius: 20, borderWidth: 1, overflow: 'hidden'},
  on: {borderColor: colour.raven},
  label: {lineHeight: 14, paddingHorizontal: 16},
  beforeRemove: {paddingRight: 24},
  remove: {...centred, position: 'absolute', top: 4, right: 4, width: 16, height: 16, borderRadius: 8, borderWidth: 1},
});

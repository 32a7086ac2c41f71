/*
 * Draws one contact that can be chosen, with its texts in the middle and a choice mark at the end.
 * `useChoiceRow` turns the props into touch handlers and two flags. The hit flag, the mode and the
 * item's `disabled` then pick a single look, which colours the ground, the texts and the mark
 * together.
 */
import {StyleSheet, View} from 'react-native';
import {ChoiceMark, useChoiceRow, type ChoiceRowProps} from '../foundation/ChoiceRow';
import {firmRule, Rule} from '../foundation/Rule';
import type {ChoiceItem} from '../foundation/selection';
import {stops} from '../foundation/tokens';
import {Touchable} from '../foundation/Touchable';
import {useMode} from '../foundation/useMode';
import {StatusIndicator} from '../StatusIndicator';
import {ThemeScope} from '../ThemeContext';
import {ZdsAvatar} from '../ZdsAvatar';
import {slanting, ZdsGradient} from '../ZdsGradient';
import {ZdsText} from '../ZdsText';

/**
 * The row tests its optional fields for truth, so an empty text counts as a missing one. Without
 * `metaText` the upright rule after it goes too, and `secondaryText` starts the line.
 */
export type ZdsContactListItem = ChoiceItem & {
  primaryText: string;
  secondaryText?: string;
  /** Stands before the secondary text. */
  metaText?: string;
  /** The address of a picture; without one no avatar is drawn. */
  avatar?: string;
  status?: string;
};

/**
 * An empty `ground` hands the gradient no colours, so only a hit row has a ground of its own. Its
 * texts must contrast with that ground: light mode goes from black text to white on near black.
 */
const looks = {
  light: {
    rest: {ground: [], text: '#000000', meta: 'rgba(0, 0, 0, 0.48)', icon: '#000000'},
    hit: {ground: ['#24282B', '#000000'], text: '#ffffff', meta: '#ffffff', icon: '#ffffff'},
    disabled: {ground: [], text: '#B5B0AF', meta: '#B5B0AF', icon: 'rgba(8, 40, 56, 0.40)'},
  },
  dark: {
    rest: {ground: [], text: '#FFFFFF', meta: 'rgba(255, 255, 255, 0.48)', icon: '#FFFFFF'},
    hit: {ground: stops.lightGrey, text: '#000000', meta: '#000000', icon: '#000000'},
    disabled: {ground: [], text: '#E6E3E2', meta: '#E6E3E2', icon: 'rgba(176, 184, 184, 0.40)'},
  },
};

export function ZdsContactListOption(props: ChoiceRowProps<ZdsContactListItem>) {
  const {primaryText, secondaryText, metaText, avatar, status, disabled} = props.item;
  const mode = useMode(props.themeOverride);
  // The flags go to different places: `pressed` reaches the theme scope, while `isHit` picks the
  // colours and is what the status indicator gets as its `pressed`.
  const {pressed, isHit, touch} = useChoiceRow(props);
  // A hit wins over `disabled`, so a disabled row that is also hit takes the hit look.
  const look = isHit ? looks[mode].hit : looks[mode][disabled ? 'disabled' : 'rest'];

  return (
    <Touchable {...touch} style={styles.option}>
      <ThemeScope darkMode={mode === 'dark'} pressed={pressed}>
        <ZdsGradient {...slanting} colors={look.ground} style={styles.row}>
          {avatar ? <ZdsAvatar src={avatar} size="small" themeOverride={mode} /> : null}
          <View style={styles.texts}>
            <ZdsText style={[styles.primary, {color: look.text}]}>{primaryText}</ZdsText>
            <View style={styles.secondLine}>
              {metaText ? (
                <>
                  <ZdsText size="MicroLight" style={{color: look.meta}}>
                    {metaText}
                  </ZdsText>
                  <Rule vertical colours={firmRule[mode]} />
                </>
              ) : null}
              {secondaryText ? (
                <ZdsText size="MicroLight" style={{color: look.text}}>
                  {secondaryText}
                </ZdsText>
              ) : null}
            </View>
            {status ? <StatusIndicator status={status} pressed={isHit} themeOverride={mode} /> : null}
          </View>
          <ChoiceMark {...props} mode={mode} colour={look.icon} />
        </ZdsGradient>
      </ThemeScope>
    </Touchable>
  );
}

/**
 * `texts` takes all the width left over, which keeps the choice mark at the far edge however short
 * the name is.
 */
const styles = StyleSheet.create({
  option: {padding: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, padding: 8, borderRadius: 8},
  texts: {flex: 1},
  primary: {lineHeight: 16},
  secondLine: {flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4},
});

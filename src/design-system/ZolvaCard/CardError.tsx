/*
 * Covers a card with an error message and up to two buttons, which report "error" and "error1".
 * The layer has an opaque ground and fills its parent without adding to its height, so the parent
 * must reserve `errorHeightOf` first.
 */
import {StyleSheet, View} from 'react-native';
import {ZolvaButton} from '../ZolvaButton';
import {ZolvaText} from '../ZolvaText';
import type {ReportingPartProps} from './parts';
import type {Card} from './readCard';

/** What the error layer needs, so that a low card does not cut off its way to try again. */
export const errorHeightOf = (card: Card) => 112 + (card.ErrorText2 ? 20 : 0) + (card.ErrorButtonText1 ? 44 : 0);

export function CardError({card, look, report}: ReportingPartProps) {
  // A dark blur counts as dark ground even if the look itself is light. Ground, texts and second
  // button all follow this one value, so they keep their contrast.
  const isOnDark = look.isDark || card.blurBgType === 'dark';
  const line = {bold: true, align: 'center', isOnDarkContext: isOnDark} as const;
  // Shared by both buttons; the second differs by having no fill, which marks it as the lesser
  // choice.
  const button = {compact: true, align: 'center'} as const;

  return (
    <View style={[styles.layer, {backgroundColor: isOnDark ? '#2F393F' : '#D8DEDF'}]}>
      <ZolvaText {...line}>{card.ErrorText1}</ZolvaText>
      {!!card.ErrorText2 && <ZolvaText {...line}>{card.ErrorText2}</ZolvaText>}
      <View style={styles.buttons}>
        {!!card.ErrorButtonText && (
          <ZolvaButton
            {...button}
            text={card.ErrorButtonText}
            icon={card.ErrorButtonIcon}
            onPress={() => report('error')}
          />
        )}
        {!!card.ErrorButtonText1 && (
          <ZolvaButton
            {...button}
            text={card.ErrorButtonText1}
            backgroundColor={false}
            darkContext={isOnDark}
            onPress={() => report('error1')}
          />
        )}
      </View>
    </View>
  );
}

/**
 * A change to these paddings and gaps, or to the size of the texts and buttons, also calls for new
 * numbers in `errorHeightOf`.
 */
const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, justifyContent: 'center', padding: 8},
  buttons: {marginTop: 24, gap: 10},
});

/*
 * Pieces shared by the two limit views: the way into the form for a new limit, and the small text
 * blocks of their panels. Callers get `open` and `isBusy` together and are expected to disable
 * their button while busy, since `open` itself does not test for it.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useChange} from '@/core/changes/useChange';
import {unbroken} from '@/core/format/values';
import {navigate} from '@/core/navigation/navigationRef';
import type {ParamsOf} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {setSpendLimit} from '../changes';
import {MUTED, SPACING} from '../components/layout';

/** Opens the form for a new limit, but not while one is being changed: it would show the old one. */
export function useLimitForm() {
  // Nothing is run through this hook here; it only watches whether the change is under way. The
  // form is what sends it.
  const {isBusy} = useChange(setSpendLimit);
  const open = useWhileShown((params: ParamsOf<'CreditLimitUpdateScreen'>) =>
    navigate('SettingsStack', {screen: 'CreditLimitUpdateScreen', params}),
  );
  return {open, isBusy};
}

/**
 * The amount comes as finished text, so the caller decides how an unknown one reads. Children
 * stand under it in the same block.
 */
export function Figure({caption, amount, children}: {caption: string; amount: string; children?: ReactNode}) {
  return (
    <View style={styles.figure}>
      <ZolvaText upperCase size="small" mutedOpacity={MUTED}>
        {caption}
      </ZolvaText>
      <ZolvaText bold customSize={32}>
        {amount}
      </ZolvaText>
      {children}
    </View>
  );
}

/**
 * The texts take the width left beside the icon, so long sentences wrap there and don't push past
 * the edge.
 */
export function Hint({children}: {children: ReactNode}) {
  return (
    <View style={styles.hint}>
      <ZolvaIcon icon="Info" customSize={18} />
      <View style={styles.hintTexts}>{children}</View>
    </View>
  );
}

/** A bold amount inside a sentence. */
export const Strong = ({children}: {children: string}) => <Text style={styles.strong}>{unbroken(children)}</Text>;

const styles = StyleSheet.create({
  figure: {gap: 4},
  hint: {flexDirection: 'row', alignItems: 'flex-start', gap: SPACING / 2},
  hintTexts: {flex: 1, gap: 4},
  strong: {fontFamily: OrvaneSans.extraBold},
});

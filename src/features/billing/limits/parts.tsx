import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {unbroken} from '@/core/format/values';
import {navigate} from '@/core/navigation/navigationRef';
import type {ParamsOf} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {OrvaneSans} from '@/design-tokens/enumerations';
import {Text} from '@/platform/text';
import {MUTED, SPACING} from '../components/layout';

export const useOpenLimitUpdate = () =>
  useWhileShown((params: ParamsOf<'CreditLimitUpdateScreen'>) =>
    navigate('SettingsStack', {screen: 'CreditLimitUpdateScreen', params}),
  );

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

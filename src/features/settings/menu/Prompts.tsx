import {ScrollView, StyleSheet, View} from 'react-native';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexRaven} from '@/design-tokens/palette';

export type Prompt = {testID?: string; icon: string; title: [string, string]; body: string; onPress: () => void};

/** Invitations to complete the profile. */
export function Prompts({prompts}: {prompts: Prompt[]}) {
  if (prompts.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={styles.row}>
      {prompts.map(({testID, icon, title, body, onPress}) => (
        <ZolvaCard
          key={icon}
          testID={testID}
          aria-label={`${title.join(' ')}, ${body}`}
          width={144}
          minHeight={185}
          gradientBg="lightModeGradientSunriseLight"
          hitStateBg={false}
          onPress={event => event === 'card' && onPress()}>
          <View style={styles.content}>
            <ZolvaIcon icon={icon} customSize={28} customColor={hexRaven} style={styles.icon} />
            <ZolvaText bold customSize={18} colorFixed={hexRaven}>
              {title.join('\n')}
            </ZolvaText>
            <ZolvaText size="small" colorFixed={hexRaven}>
              {body}
            </ZolvaText>
          </View>
        </ZolvaCard>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The room for the cards' shadows is taken from the gap below.
  scroller: {flexGrow: 0, marginBottom: -24},
  row: {flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 24},
  content: {gap: 8},
  icon: {alignSelf: 'flex-start'},
});

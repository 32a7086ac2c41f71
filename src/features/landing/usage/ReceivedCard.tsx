import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';
import {Panel} from './parts';

type ReceivedCardProps = {sharer?: string; onStop: () => void; onOpenTerms: () => void; children: ReactNode};

/** Who shares with the number, with what was used of it below. */
export function ReceivedCard({sharer, onStop, onOpenTerms, children}: ReceivedCardProps) {
  return (
    <Panel>
      <View style={styles.row}>
        <View style={styles.rest}>{!!sharer && <ZolvaText mutedOpacity={0.64}>{`From ${sharer}`}</ZolvaText>}</View>
        <ZolvaButton text="Stop" theme="secondary" compact maxWidth={false} onPress={onStop} />
      </View>
      {children}
      <View>
        <ZolvaText size="small">By using this service you agree to our</ZolvaText>
        <ZolvaButton
          type="hyperLink"
          underLine
          align="left"
          padding={false}
          customFontSize={12}
          text="Terms and Conditions."
          onPress={onOpenTerms}
        />
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: 8}, rest: {flex: 1}});

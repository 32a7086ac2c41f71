import {StyleSheet, View} from 'react-native';
import {textOf, type LooseValue} from '@/core/format/values';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {lookUp} from '@/design-tokens/lookUp';
import {StatusPill} from './parts';
import {formatAmount, formatNumber, formatStatus} from './rules';

type MembershipCardProps = {
  name?: string;
  number?: string;
  status?: string;
  dataUnit?: LooseValue;
  usageUnit?: string;
  voiceUnit?: LooseValue;
  image?: string;
  onPress: () => void;
};

const PILL_COLORS = {OWNER: '#193947', ACTIVE: '#48A105', 'PENDING INVITE': '#03669A'};

export function MembershipCard({name, number, status = 'Owner', image, onPress, ...usage}: MembershipCardProps) {
  const label = formatStatus(status);
  return (
    <ZolvaCard maxWidth={false} padding={false} hitStateBg={false} onPress={event => event === 'card' && onPress()}>
      <View style={styles.card}>
        <View style={styles.row}>
          <ZolvaAvatar size={40} source={textOf(image) || 'defaultAvatar'} pressable={false} />
          <View style={styles.rest}>
            <ZolvaText bold customSize={16} numberOfLines={1}>
              {textOf(name)}
            </ZolvaText>
            <ZolvaText>{formatNumber(number)}</ZolvaText>
          </View>
          <View>
            <StatusPill label={label} color={lookUp(PILL_COLORS, label.toUpperCase())} />
          </View>
        </View>
        <ZolvaDivider cardContext />
        <View style={styles.row}>
          <Used icon="Data" amount={formatAmount({value: usage.dataUnit, uom: usage.usageUnit})} />
          <Used icon="Voice" amount={formatAmount({value: usage.voiceUnit, uom: 'MIN'})} />
        </View>
      </View>
    </ZolvaCard>
  );
}

function Used({icon, amount}: {icon: string; amount: string}) {
  return (
    <View style={[styles.row, styles.rest]}>
      <ZolvaIcon icon={icon} customSize={18} />
      <ZolvaText>{`${amount} used`}</ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {width: '100%', gap: 12, padding: 16},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  rest: {flex: 1},
});

import {StyleSheet, View} from 'react-native';
import type {GroupBalanceEntry} from '@/core/api/records/sharing';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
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
  /** What the person has used; nothing is said where it did not come. */
  data?: GroupBalanceEntry;
  voice?: GroupBalanceEntry;
  image?: string;
  onPress: () => void;
};

const PILL_COLORS = {OWNER: '#193947', ACTIVE: '#48A105', 'PENDING INVITE': '#03669A'};

export function MembershipCard({name, number, status = 'Owner', image, data, voice, onPress}: MembershipCardProps) {
  const label = formatStatus(status);
  const used = [
    ...recordsOf([data]).map(amount => ({icon: 'Data', amount: formatAmount(amount)})),
    ...recordsOf([voice]).map(amount => ({icon: 'Voice', amount: formatAmount({...amount, uom: 'MIN'})})),
  ];

  return (
    <ZolvaCard maxWidth={false} padding={false} hitStateBg={false} onPress={event => event === 'card' && onPress()}>
      <View style={styles.card}>
        <View style={styles.row}>
          <ZolvaAvatar size={40} source={textOf(image) || 'defaultAvatar'} pressable={false} />
          <View style={[styles.row, styles.rest, styles.wrapping]}>
            <View style={[styles.rest, styles.person]}>
              <ZolvaText bold customSize={16} numberOfLines={1}>
                {textOf(name)}
              </ZolvaText>
              <ZolvaText>{formatNumber(number)}</ZolvaText>
            </View>
            <View>
              <StatusPill label={label} color={lookUp(PILL_COLORS, label.toUpperCase())} />
            </View>
          </View>
        </View>
        {used.length > 0 && (
          <>
            <ZolvaDivider cardContext />
            <View style={styles.row}>
              {used.map(each => (
                <Used key={each.icon} {...each} />
              ))}
            </View>
          </>
        )}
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
  // On the narrowest phones a long status goes below, so that the number stays on one line.
  wrapping: {flexWrap: 'wrap', rowGap: 4},
  person: {minWidth: 100},
});

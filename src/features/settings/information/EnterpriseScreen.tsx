import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDataContext} from '@/core/homeData/useDataContext';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaProgress} from '@/design-system/ZolvaProgress';
import {ZolvaText} from '@/design-system/ZolvaText';
import {hexPearl} from '@/design-tokens/palette';
import {QueryView} from '@/shell/QueryView';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {GlowingAvatar} from '../components/GlowingAvatar';
import {useIdentity} from '../useIdentity';
import {enterpriseRowsOf} from './enterpriseRows';

type Row = ReturnType<typeof enterpriseRowsOf>[number];

export function EnterpriseScreen({navigation}: ScreenProps<'EnterpriseScreen'>) {
  const {displayName, avatar, username} = useIdentity();
  const {dashboardData} = useDataContext();

  return (
    <ZolvaSafeAreaView pageTitle="Enterprise Sharing">
      <View style={styles.header}>
        <GlowingAvatar
          avatar={avatar}
          onPress={() => navigation.navigate('SettingsStack', {screen: 'UpdateProfileImageScreen'})}
        />
        {!!displayName && (
          <ZolvaText bold align="center" customSize={24}>
            {displayName}
          </ZolvaText>
        )}
        {!!username && <ZolvaText align="center">{username}</ZolvaText>}
      </View>
      {/* Without a usable number the dashboard is never asked for, and there is nothing to wait for. */}
      <QueryView query={dashboardData} waiting={dashboardData.isFetching ? undefined : false}>
        {dashboard => <Balances rows={enterpriseRowsOf(dashboard.unifiedBalances?.enterpriseBalances)} />}
      </QueryView>
    </ZolvaSafeAreaView>
  );
}

function Balances({rows}: {rows: Row[]}) {
  if (rows.length === 0) return null;
  return (
    <View style={styles.card}>
      <ZolvaCard shadow padding={false} pressable={false} maxWidth={false}>
        {rows.map((row, index) => (
          <Fragment key={index}>
            {index > 0 && <ZolvaDivider cardContext />}
            <Balance {...row} />
          </Fragment>
        ))}
      </ZolvaCard>
    </View>
  );
}

function Balance({type, icon, colour, amount, percentage}: Row) {
  return (
    <View style={styles.balance}>
      <View style={[styles.tile, {backgroundColor: colour}]}>
        <ZolvaIcon icon={icon} customSize={16} customColor={hexPearl} />
      </View>
      <View style={styles.usage}>
        <View style={styles.line}>
          <ZolvaText>{type}</ZolvaText>
          <ZolvaText bold>{amount}</ZolvaText>
        </View>
        <ZolvaProgress aria-label={type} percentage={percentage} gradientProgress={false} activeBarColor={colour} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: 8, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24},
  card: {paddingHorizontal: 16},
  balance: {flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16},
  tile: {borderRadius: 8, padding: 8},
  usage: {flex: 1, gap: 8},
  line: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8},
});

import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import type {MainBalance} from '@/core/api/records/balance';
import {textOf} from '@/core/format/values';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {isUnlimited, keyOf, type TypeKey} from './balanceTypes';
import {BundleHistory} from './BundleHistory';
import {BundlesChart} from './BundlesChart';
import {BundlesDataShare} from './BundlesDataShare';
import type {BalanceTypeRecord} from './queries';
import {TopUpUsage} from './TopUpUsage';
import {VoiceHistory} from './VoiceHistory';

export type TermsPage = 'general' | 'dataShare' | 'fairUsage';

type BearerItemProps = {
  bearerItem: MainBalance;
  msisdn: string;
  data: BalanceTypeRecord;
  receivesMinutes: boolean;
  activeIndex: number;
  onRetry: () => unknown;
  onRecharge: (type: TypeKey, msisdn: string) => void;
  onOpenTerms: (page: TermsPage) => void;
};

/** The sections of one balance type. */
export const BearerItem = memo(function BearerItem(props: BearerItemProps) {
  const {bearerItem, msisdn, receivesMinutes, activeIndex, onRetry, onRecharge, onOpenTerms} = props;
  const {type, purchaseHistory, topUpUsage} = props.data;
  const hasLimit = !isUnlimited(bearerItem);
  const history = {bundles: purchaseHistory, msisdn, activeIndex};

  return (
    <View style={styles.sections}>
      <View>
        <View style={styles.glow}>
          <ZolvaGlow distance={180} />
        </View>
        {hasLimit ? (
          <BundlesChart
            {...history}
            bearerItem={bearerItem}
            onRecharge={() => onRecharge(type, msisdn)}
            onOpenPolicy={() => onOpenTerms('fairUsage')}
          />
        ) : (
          <Unlimited balance={bearerItem} />
        )}
      </View>
      {type === 'voice' && receivesMinutes && (
        <>
          <ZolvaDivider />
          <VoiceHistory key={msisdn} msisdn={msisdn} onOpenTerms={() => onOpenTerms('general')} />
        </>
      )}
      <ZolvaDivider />
      {type === 'data' && (
        <BundlesDataShare key={msisdn} selectedMsisdn={msisdn} onOpenTerms={() => onOpenTerms('dataShare')} />
      )}
      {hasLimit && <BundleHistory {...history} onRetry={onRetry} />}
      {type !== 'airtime' && (
        <>
          {hasLimit && <ZolvaDivider />}
          <TopUpUsage balanceType={type} bundles={topUpUsage} msisdn={msisdn} onRetry={onRetry} />
        </>
      )}
    </View>
  );
});

function Unlimited({balance}: {balance: MainBalance}) {
  return (
    <View style={styles.unlimited}>
      <ZolvaIcon icon={textOf(balance.iconName)} customSize={28} />
      <ZolvaText bold upperCase align="center" customSize={12} colorFixed="#888">
        you have
      </ZolvaText>
      <ZolvaText bold align="center" customSize={38}>{`Unlimited ${keyOf(balance)}`}</ZolvaText>
    </View>
  );
}

const styles = StyleSheet.create({
  sections: {gap: 20},
  glow: {position: 'absolute', top: 100, left: 0, right: 0, zIndex: -1},
  unlimited: {alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 24},
});

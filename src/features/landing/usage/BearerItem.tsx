import {StyleSheet, View} from 'react-native';
import type {MainBalance, PurchasedBundle, TopUsageEntry} from '@/core/api/records/balance';
import type {VoiceShareStatus} from '@/core/api/records/sharing';
import {textOf} from '@/core/format/values';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaText} from '@/design-system/ZolvaText';
import {QueryView, type Query} from '@/shell/QueryView';
import {isUnlimited, keyOf, type TypeKey} from './balanceTypes';
import {BundleHistory} from './BundleHistory';
import {BundlesChart} from './BundlesChart';
import {BundlesDataShare} from './BundlesDataShare';
import {titleOfUsage, TopUpUsage} from './TopUpUsage';
import {VoiceHistory} from './VoiceHistory';

export type TermsPage = 'general' | 'dataShare' | 'fairUsage';

type BearerItemProps = {
  bearerItem: MainBalance;
  msisdn: string;
  /** Absent for a balance that is none of the four: of that only the figure is known. */
  type?: TypeKey;
  purchases: Query<PurchasedBundle[]>;
  topUsage: Query<TopUsageEntry[]>;
  voiceShare: Query<VoiceShareStatus>;
  activeIndex: number;
  onRecharge: (type: TypeKey, msisdn: string) => void;
  onOpenTerms: (page: TermsPage) => void;
};

/** The sections of one balance type. Each waits for its own answer. */
export function BearerItem(props: BearerItemProps) {
  const {bearerItem, msisdn, type, purchases, topUsage, voiceShare, activeIndex, onRecharge, onOpenTerms} = props;
  const hasLimit = !isUnlimited(bearerItem);

  return (
    <View style={styles.sections}>
      <View>
        <View style={styles.glow}>
          <ZolvaGlow distance={180} />
        </View>
        {hasLimit ? (
          <BundlesChart
            bundles={type && purchases.data}
            msisdn={msisdn}
            activeIndex={activeIndex}
            bearerItem={bearerItem}
            onRecharge={() => onRecharge(type ?? 'data', msisdn)}
            onOpenPolicy={() => onOpenTerms('fairUsage')}
          />
        ) : (
          <Unlimited balance={bearerItem} />
        )}
      </View>
      {type && <ZolvaDivider />}
      {type === 'voice' && (
        <VoiceHistory key={msisdn} msisdn={msisdn} status={voiceShare} onOpenTerms={() => onOpenTerms('general')} />
      )}
      {type === 'data' && (
        <BundlesDataShare key={msisdn} selectedMsisdn={msisdn} onOpenTerms={() => onOpenTerms('dataShare')} />
      )}
      {type && hasLimit && (
        <QueryView query={purchases} failed={{title: "Recharges couldn't load"}}>
          {bundles => <BundleHistory bundles={bundles} msisdn={msisdn} activeIndex={activeIndex} />}
        </QueryView>
      )}
      {type && type !== 'airtime' && (
        <>
          {hasLimit && <ZolvaDivider />}
          <QueryView query={topUsage} failed={{title: `${titleOfUsage(type)} couldn't load`}}>
            {usage => <TopUpUsage balanceType={type} bundles={usage} msisdn={msisdn} />}
          </QueryView>
        </>
      )}
    </View>
  );
}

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

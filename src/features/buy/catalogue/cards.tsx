import {memo} from 'react';
import {View} from 'react-native';
import {ZdsRechargeCard} from '@/component-package/ZdsRechargeCard';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {useWhileUncovered} from '@/core/interaction/useWhileUncovered';
import {advanceCardOf, bundleCardOf} from './cardContents';

/** A card may pay at once. One that is pressed under a checkout would also change what that sells. */
type BundleCardProps = {bundle: CatalogueBundle; onPress: (bundle: CatalogueBundle) => void};

export const CollapsableRechargeCard = memo(function CollapsableRechargeCard({bundle, onPress}: BundleCardProps) {
  const choose = useWhileUncovered(() => onPress(bundle));
  return (
    <View testID="collapsable-recharge-card">
      <ZdsRechargeCard {...bundleCardOf(bundle)} expanded isDark={null} onPress={choose} />
    </View>
  );
});

export const CollapsableKredaCard = memo(function CollapsableKredaCard({bundle, onPress}: BundleCardProps) {
  const choose = useWhileUncovered(() => onPress(bundle));
  return (
    <View testID="collapsable-kreda-card">
      <ZdsRechargeCard {...advanceCardOf(bundle)} isDark={null} onPress={choose} />
    </View>
  );
});

import {memo} from 'react';
import {View} from 'react-native';
import {ZdsRechargeCard} from '@/component-package/ZdsRechargeCard';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {advanceCardOf, bundleCardOf} from './cardContents';

type BundleCardProps = {bundle: CatalogueBundle; onPress: (bundle: CatalogueBundle) => void};

export const CollapsableRechargeCard = memo(function CollapsableRechargeCard({bundle, onPress}: BundleCardProps) {
  return (
    <View testID="collapsable-recharge-card">
      <ZdsRechargeCard {...bundleCardOf(bundle)} expanded isDark={null} onPress={() => onPress(bundle)} />
    </View>
  );
});

export const CollapsableKredaCard = memo(function CollapsableKredaCard({bundle, onPress}: BundleCardProps) {
  return (
    <View testID="collapsable-kreda-card">
      <ZdsRechargeCard {...advanceCardOf(bundle)} isDark={null} onPress={() => onPress(bundle)} />
    </View>
  );
});

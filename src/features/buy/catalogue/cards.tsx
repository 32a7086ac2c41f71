import {createContext, memo, useContext} from 'react';
import {View} from 'react-native';
import {ZdsRechargeCard} from '@/component-package/ZdsRechargeCard';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {useWhileUncovered} from '@/core/interaction/useWhileUncovered';
import {advanceCardOf, bundleCardOf} from './cardContents';

/** The cards of one view that were folded or opened. Its list forgets those that are far from the screen. */
export const ToggledCards = createContext(new WeakMap<CatalogueBundle, boolean>());

function useToggled(bundle: CatalogueBundle, isOpenAtFirst: boolean) {
  const toggled = useContext(ToggledCards);
  return {
    expanded: toggled.get(bundle) ?? isOpenAtFirst,
    onToggle: (isOpen: boolean) => void toggled.set(bundle, isOpen),
  };
}

/** A card may pay at once. One that is pressed under a checkout would also change what that sells. */
type BundleCardProps = {bundle: CatalogueBundle; onPress: (bundle: CatalogueBundle) => void};

export const CollapsableRechargeCard = memo(function CollapsableRechargeCard({bundle, onPress}: BundleCardProps) {
  const choose = useWhileUncovered(() => onPress(bundle));
  const details = useToggled(bundle, true);
  return (
    <View testID="collapsable-recharge-card">
      <ZdsRechargeCard {...bundleCardOf(bundle)} {...details} isDark={null} onPress={choose} />
    </View>
  );
});

export const CollapsableKredaCard = memo(function CollapsableKredaCard({bundle, onPress}: BundleCardProps) {
  const choose = useWhileUncovered(() => onPress(bundle));
  const details = useToggled(bundle, false);
  return (
    <View testID="collapsable-kreda-card">
      <ZdsRechargeCard {...advanceCardOf(bundle)} {...details} isDark={null} onPress={choose} />
    </View>
  );
});

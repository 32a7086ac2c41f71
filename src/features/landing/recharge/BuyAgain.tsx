import {StyleSheet, View} from 'react-native';
import {ZdsCarousel} from '@/component-package/ZdsCarousel';
import {ZdsDashboardOfferCard} from '@/component-package/ZdsDashboardOfferCard';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import {writtenAmount} from '@/core/format/money';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {hexRaven, hexSunshine} from '@/design-tokens/palette';
import {formatBearer} from './rechargeTiles';
import {GroupTitle} from './TileGroups';

type BuyAgainProps = {bundlesData?: CatalogueBundle[]; onBuy: (bundle: CatalogueBundle) => void};

export function BuyAgain({bundlesData, onBuy}: BuyAgainProps) {
  const theme = useIsDarkMode() ? 'dark' : 'light';
  const items = recordsOf(bundlesData).map((bundle, id) => ({id, bundle}));
  if (items.length === 0) return null;

  return (
    <>
      <View style={styles.divider}>
        <ZolvaDivider />
      </View>
      <GroupTitle>Buy again</GroupTitle>
      <ZdsCarousel
        items={items}
        template={({bundle}) => <BuyAgainItem bundle={bundle} theme={theme} onPress={() => onBuy(bundle)} />}
        itemsPerPage={1}
        alignItemsToStart
        spacing={4}
        edgePadding={12}
        themeOverride={theme}
      />
    </>
  );
}

type BuyAgainItemProps = {bundle: CatalogueBundle; theme: 'light' | 'dark'; onPress: () => void};

function BuyAgainItem({bundle, theme, onPress}: BuyAgainItemProps) {
  return (
    <ZdsDashboardOfferCard
      iconName="RecentPurchases"
      iconSize={40}
      iconColor={hexRaven}
      iconBackgroundColor={hexSunshine}
      categoryText={formatBearer(textOf(bundle.bundleType))}
      mainText={textOf(bundle.description).replace('  ', '').trim()}
      priceText={writtenAmount(bundle.cost)}
      textWrap={false}
      themeOverride={theme}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({divider: {marginTop: 16, marginHorizontal: 16}});

import {View, type ViewStyle} from 'react-native';
import {ZolvaCard, type ZolvaCardProps} from '@/design-system/ZolvaCard';
import {ZolvaListView, type ListViewItem, type ZolvaListViewProps} from '@/design-system/ZolvaListView';

type MenuCardProps<Item extends ListViewItem> = ZolvaListViewProps<Item> &
  Pick<ZolvaCardProps, 'gradientBg'> & {listStyle?: ViewStyle};

/** A card of divided rows, each of which leads somewhere unless it holds a control of its own. */
export function MenuCard<Item extends ListViewItem>({gradientBg, listStyle, ...list}: MenuCardProps<Item>) {
  return (
    <ZolvaCard shadow padding={false} pressable={false} maxWidth={false} gradientBg={gradientBg}>
      <View style={listStyle}>
        <ZolvaListView hasItemsDivider actionIcons clearHitState {...list} />
      </View>
    </ZolvaCard>
  );
}

import {ZolvaCard, type ZolvaCardProps} from '@/design-system/ZolvaCard';
import {ZolvaListView, type ListViewItem, type ZolvaListViewProps} from '@/design-system/ZolvaListView';

type MenuCardProps<Item extends ListViewItem> = ZolvaListViewProps<Item> & Pick<ZolvaCardProps, 'gradientBg'>;

/** A card of divided rows, each of which leads somewhere unless it holds a control of its own. */
export function MenuCard<Item extends ListViewItem>({gradientBg, ...list}: MenuCardProps<Item>) {
  return (
    <ZolvaCard shadow padding={false} pressable={false} maxWidth={false} gradientBg={gradientBg}>
      <ZolvaListView hasItemsDivider actionIcons clearHitState {...list} />
    </ZolvaCard>
  );
}

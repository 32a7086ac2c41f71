import {ZdsBannerCarousel, type ZdsBannerItem} from '@/component-package/ZdsBannerCarousel';
import type {Banner} from '@/core/api/records/applets';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {navigateToScreen} from '../navigateToScreen';
import {BannerFrame} from './BannerFrame';

const ALIGNMENTS = ['left', 'center', 'right'] as const;

const itemOf = (banner: Banner, index: number, open: (banner: Banner) => unknown) =>
  ({
    id: index,
    headline: textOf(banner.title),
    body: textOf(banner.subtitle),
    buttonText: textOf(banner.button_title),
    backgroundImage: banner.image_url ? {uri: textOf(banner.image_url)} : undefined,
    alignment: ALIGNMENTS.find(alignment => alignment === banner.content_alignment) ?? 'left',
    showOverlay: false,
    // The texts are light, so the pictures are dark in either theme.
    imageBrightness: 'dark',
    onButtonPress: () => void open(banner),
  }) satisfies ZdsBannerItem;

/** All of the operator's banners, taking turns. */
export function CampaignBanners() {
  // Not until it is there: the hot spot's check may hang after its loader has been sent away.
  const open = useGuardedAction((banner: Banner) => void navigateToScreen(banner));
  const items = useDataContext().banners.data?.map((banner, index) => itemOf(banner, index, open)) ?? [];
  if (items.length === 0) return null;

  return (
    <BannerFrame>
      <ZdsBannerCarousel items={items} autoPlayInterval={3500} onBannerPress={item => item.onButtonPress()} />
    </BannerFrame>
  );
}

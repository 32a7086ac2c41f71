import {useFlag} from '@/core/config/appConfig';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {navigateToScreen} from '@/features/home';
import {LandingPage} from './components/LandingPage';
import {withPartnerAddress} from './partnerAddress';
import {useLandingTiles, useMyGifts, useSummerCampaign} from './queries';
import {withCounter} from './tiles';

export function LandingDiscoverScreen() {
  const page = useLandingTiles('discover');
  const msisdn = useDefaultMsisdn();
  const gifts = useMyGifts();
  const {summerCampaign} = useSummerCampaign();
  const showsHotSpot = useFlag('FEATURE_SPOTLO_APPLET_V2');
  const counts = {
    gifts: gifts.data?.unclaimedGiftsCount,
    campaignEntries: summerCampaign.data?.entries,
    hasCampaignFailed: summerCampaign.isError,
  };

  return (
    <LandingPage
      {...page}
      title="Discover"
      tiles={page.tiles.map(tile => withCounter(tile, counts))}
      isShown={tile => showsHotSpot || !tile.id.includes('spotlo')}
      onOpen={tile => navigateToScreen(tile, () => withPartnerAddress(tile, msisdn))}
    />
  );
}

/*
 * Holds the screens for campaigns, gifts, loyalty and referrals behind functions in one file.
 * Opening any of them fetches that file, and the function under the asked key then gives the
 * component.
 */
import {CampaignsScreen} from '@/features/rewards/campaigns/CampaignsScreen';
import {GiftScreen} from '@/features/rewards/gifts/GiftScreen';
import {KilomarkCampaignScreen} from '@/features/rewards/kilomark/KilomarkCampaignScreen';
import {HelvoBucksScreen} from '@/features/rewards/loyalty/HelvoBucksScreen';
import {ReferAFriend} from '@/features/rewards/referrals/ReferAFriendScreen';
import {ShareTheApp} from '@/features/rewards/referrals/ShareTheAppScreen';
import {HelvoBucksBundleScreen} from '@/features/rewards/store/HelvoBucksBundleScreen';

export const screens = {
  CampaignsScreen: () => CampaignsScreen,
  GiftScreen: () => GiftScreen,
  HelvoBucksBundleScreen: () => HelvoBucksBundleScreen,
  HelvoBucksScreen: () => HelvoBucksScreen,
  KilomarkCampaignScreen: () => KilomarkCampaignScreen,
  // This key and ShareTheApp carry no Screen ending, unlike the others.
  ReferAFriend: () => ReferAFriend,
  ShareTheApp: () => ShareTheApp,
};

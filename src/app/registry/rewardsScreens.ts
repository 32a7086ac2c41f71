import {UnbuiltScreen} from '@/shell/UnbuiltScreen';

export const screens = {
  CampaignsScreen: () => UnbuiltScreen,
  GiftScreen: () => UnbuiltScreen,
  HelvoBucksBundleScreen: () => UnbuiltScreen,
  HelvoBucksScreen: () => UnbuiltScreen,
  KilomarkCampaignScreen: () => UnbuiltScreen,
  ReferAFriend: () => UnbuiltScreen,
  ShareTheApp: () => UnbuiltScreen,
};

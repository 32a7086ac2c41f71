import {campaignsDefaultList, getActiveCampaignScreen} from './campaigns';

test('a campaign that was seen is no longer offered, but can still be opened by name', () => {
  const [signUp] = campaignsDefaultList;
  expect(getActiveCampaignScreen()).toBe(signUp);

  campaignsDefaultList.forEach(campaign => campaign.viewedCount++);
  expect(getActiveCampaignScreen('')).toBeNull();
  expect(getActiveCampaignScreen('CreateOrvaneIDCampaignScreen')).toBe(signUp);
  expect(getActiveCampaignScreen('BetaBannerCampaignScreen')).toBeNull();
});

import type {DashboardRecord} from '@/core/api/records/balance';
import {lower, textOf} from '@/core/format/values';
import {forNumber, gateway} from '@/core/gateway/clients';
import {bodyOf, recordOrNone} from '@/core/gateway/replies';

export type StoryRecord = {
  /** That of a category's first story names the whole category. */
  title?: string;
  /** An address or the key of a built-in picture. */
  image?: string;
  video?: string;
  /** The milliseconds of one hundredth of the story's time. */
  duration?: number | string;
  viewed?: boolean;
  link?: string;
  link_text?: string;
  shareLink?: string;
  shareText?: string;
  appletData?: unknown;
  cardHeroStyleProps?: {imgBg?: string};
};

export type StoriesByCategory = Record<string, StoryRecord[]>;

type StoryView = {storyId: string; msisdn: string; category: string};

const {banner} = gateway;

function getStoresQuery({msisdn, subscriber, kyc}: DashboardRecord) {
  const audience = {
    'X-Customer-Segment': lower(subscriber?.customerSegment),
    'X-Subscriber-Type': lower(kyc?.subscriptionType) === 'converged' ? 'postpaid' : 'prepaid',
    'X-Govt-Subscriber': subscriber?.isGovt === true ? 'yes' : 'no',
  };
  return recordOrNone<StoriesByCategory>(banner.get('stories', forNumber(textOf(msisdn), audience)));
}

const getStoryViewStatus = ({storyId, msisdn, category}: StoryView) =>
  bodyOf(banner.put('stories/view', {}, forNumber(msisdn, {'X-Story-Id': storyId, 'X-Story-Category': category})));

const endpoints = {
  getStoresQuery,
  getStoryViewStatus,
  getRegisterQuery: () => bodyOf(banner.get('banners/onBoarding')),
  getLoginQuery: () => bodyOf(banner.get('banners/welcome')),
};

/** The calls of the stories and banners service. */
export const useBannerApi = () => endpoints;

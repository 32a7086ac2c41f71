import type {ReactNode} from 'react';
import {appRoutes} from '@/core/navigation/appRoutes';
import {settings, urlOnHost} from '@/core/settings';
import type {StoryType} from '@/design-tokens/enumerations';

export type Story = {
  /** An address or the name of a route. */
  link?: string;
  link_text?: string;
  title?: string;
  video?: string;
  /** The video's poster. */
  image?: string;
  /** The milliseconds in which the page's bar grows by one hundredth. */
  duration?: number;
  shareText?: string;
  shareLink?: string;
};

export type StoryPage = {
  id?: string | number;
  storyType?: StoryType;
  /** An address or the key of a built-in picture; `bgBlurContent` too. */
  bgContent?: string;
  bgBlurContent?: string;
  content?: ReactNode;
  /** Wins over the story's link. */
  link?: string;
  data?: Story;
};

export const APP_DOWNLOAD_LINK = urlOnHost(settings.WEB_SITE_URL, '/app-download');

export const isAddress = (text: unknown): text is string => typeof text === 'string' && text.includes('http');

/** Where the call to action leads: a route's name and its parameters. */
export function storyTargetOf({link, data}: StoryPage): [name: string, params?: object] {
  const target = link || data?.link || '';
  if (isAddress(target)) return ['WebviewScreenModal', {title: data?.title, url: target}];
  const route = appRoutes.get(target);
  if (!route) return ['HomeScreen'];
  return route.parentStack ? [route.parentStack, {screen: target, params: {}}] : [target];
}

export function sharingOf({title, link, shareText, shareLink}: Story = {}) {
  const greeting = `Helvo. ${title ? `Check out ${title}. ` : ''}Get rewarded for using the Orvane app`;
  return {
    message: `${shareText || greeting} | ${APP_DOWNLOAD_LINK}`,
    url: shareLink || (isAddress(link) ? link : APP_DOWNLOAD_LINK),
  };
}

import {appSessionStories, type SessionStoryGroup} from '@/core/config/holders';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {onSignOut} from '@/core/session/signOuts';
import type {Story, SwipeDirection} from '@/design-system/ZolvaStories';
import type {StoriesByCategory, StoryRecord} from './api';

export type SessionStory = SessionStoryGroup<Story>;

/** The strip fills this list, and the stories screen plays it and marks what was seen. */
export const sessionStories = appSessionStories as SessionStory[];

export const setSessionStories = (groups: SessionStory[]) => void sessionStories.splice(0, Infinity, ...groups);

onSignOut(() => setSessionStories([]));

const storyOf = (record: StoryRecord): Story => ({
  title: textOf(record.title),
  image: textOf(record.image),
  video: textOf(record.video),
  duration: Number.parseInt(textOf(record.duration), 10) || undefined,
  link: textOf(record.link),
  link_text: textOf(record.link_text),
  shareLink: textOf(record.shareLink),
  shareText: textOf(record.shareText),
});

/** One group for each category that has a story to play. */
export function groupsOf(answer?: StoriesByCategory | null): SessionStory[] {
  const categories = Object.entries(answer ?? {}).filter(([, list]) => recordsOf(list).length > 0);
  return categories.map(([storyCategory, list], index) => {
    const records = recordsOf(list);
    const first = records[0]!;
    const title = textOf(first.title);
    return {
      index,
      pageTitle: title,
      viewed: false,
      isRemoteStory: true,
      isRemoteViewed: Boolean(first.viewed),
      storyCategory,
      storyType: first.video && !first.appletData ? 'video' : 'image',
      title,
      imgBg: textOf(first.image) || textOf(first.cardHeroStyleProps?.imgBg) || 'Onboarding00',
      data: records.map(storyOf),
    };
  });
}

export const unviewedFirst = (groups: readonly SessionStory[]) =>
  [...groups].sort((one, other) => Number(one.viewed) - Number(other.viewed));

/** The group to play after `current`: its neighbour for a swipe, else the first unviewed one, if there is any. */
export function nextGroupOf(groups: readonly SessionStory[], current: SessionStory, swipe?: SwipeDirection) {
  if (swipe) return groups.at((current.index + (swipe === 'left' ? 1 : -1)) % groups.length);
  return groups.find(group => !group.viewed && group.index !== current.index);
}

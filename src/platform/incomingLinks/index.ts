import {Linking} from 'react-native';
import {asyncStore} from '../asyncStore';
import type {IncomingLinks} from './types';

// After a restart Android hands out the launching link again.
const SPENT_LINK = 'spent-launch-link';

export const incomingLinks: IncomingLinks = {
  async takeLaunchLink() {
    const [link, spent] = await Promise.all([Linking.getInitialURL(), asyncStore.getItem(SPENT_LINK)]);
    if (spent) await asyncStore.removeItem(SPENT_LINK);
    return link === spent ? null : link;
  },
  async skipLaunchLinkOnce() {
    const link = await Linking.getInitialURL();
    if (link) await asyncStore.setItem(SPENT_LINK, link);
  },
  subscribe(onLink) {
    const subscription = Linking.addEventListener('url', ({url}) => onLink(url));
    return () => subscription.remove();
  },
};

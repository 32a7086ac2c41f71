import type {IncomingLinks} from './types';

/** The address as it is now. Its query then leaves the address bar, so that a reload does not act on it again. */
function takeAddress(address: string) {
  if (address.includes('?')) history.replaceState(history.state, '', location.pathname);
  return address;
}

export const incomingLinks: IncomingLinks = {
  takeLaunchLink: async () => takeAddress(location.href),
  skipLaunchLinkOnce: async () => {},
  // The only link that reaches a page without loading it anew is one that differs after the "#".
  subscribe(onLink) {
    const handleChange = (event: HashChangeEvent) => onLink(takeAddress(event.newURL));
    window.addEventListener('hashchange', handleChange);
    return () => window.removeEventListener('hashchange', handleChange);
  },
};

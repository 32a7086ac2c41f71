import {analytics, type EventFields} from '@/platform/analytics';
import {settings} from '../settings';
import {EventName, type NavigationAction, type NavigationCategory, type NavigationText} from './vocabulary';

type NavigationDetails = {
  category?: NavigationCategory;
  action?: NavigationAction;
  text?: NavigationText;
  level?: string | number;
  postion?: string | number;
} & Partial<Record<'utm_source' | 'utm_medium' | 'utm_campaign' | 'utm_content', string | null>>;

/** Opens the analytics service, if this build has its keys. Called once, before the first event. */
export function startAnalytics() {
  analytics.start({
    apiKey: settings.FIREBASE_WEB_API_KEY,
    authDomain: settings.FIREBASE_AUTH_DOMAIN,
    projectId: settings.FIREBASE_PROJECT_ID,
    storageBucket: settings.FIREBASE_STORAGE_BUCKET,
    messagingSenderId: settings.FIREBASE_MESSAGING_SENDER_ID,
    appId: settings.FIREBASE_APP_ID,
    measurementId: settings.FIREBASE_MEASUREMENT_ID,
  });
}

/** Sends the fields that have a value, and no identifier of the user. A lost event troubles nobody. */
function trackAppEvent(name: EventName, fields: Record<string, string | number | null | undefined>) {
  const filled = Object.entries(fields).filter(([, value]) => (value ?? '') !== '');
  analytics.logEvent(name, Object.fromEntries(filled) as EventFields).catch(() => {});
}

export function trackScreenView(name?: string) {
  if (name) trackAppEvent(EventName.screen_view, {screen_name: name, screen_class: name});
}

export function trackNavigation(details: NavigationDetails) {
  trackAppEvent(EventName.navigation, {
    navigation_category: details.category,
    navigation_action: details.action,
    navigation_text: details.text,
    item_level: details.level,
    item_position: details.postion,
    utm_source: details.utm_source,
    utm_medium: details.utm_medium,
    utm_campaign: details.utm_campaign,
    utm_content: details.utm_content,
  });
}

const tracking = {trackScreenView, trackNavigation};

/** The two ways to report. Neither ever fails or changes, so effects may depend on them. */
export const useAnalytics = () => tracking;

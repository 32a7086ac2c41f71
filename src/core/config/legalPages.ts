import {settings, urlOnHost} from '@/core/settings';

export const termsUrl = () => urlOnHost(settings.WEB_SITE_URL, '/home/terms-and-conditions');

export const privacyPolicyUrl = () => urlOnHost(settings.WEB_SITE_URL, '/home/help/content/privacy-policy');

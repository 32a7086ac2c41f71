import {phone} from '@test/phone';
import {trackNavigation, trackScreenView} from './useAnalytics';

test('events carry only the fields that have a value', () => {
  trackScreenView('');
  trackScreenView('landing');
  trackNavigation({postion: 0, utm_source: 'sms', utm_medium: '', utm_content: null});
  expect(phone.analyticsEvents).toEqual([
    {name: 'screen_view', fields: {screen_name: 'landing', screen_class: 'landing'}},
    {name: 'navigation', fields: {item_position: 0, utm_source: 'sms'}},
  ]);
});

test('a build without the service’s settings sends nothing', () => {
  phone.hasServiceSettings = false;
  trackScreenView('landing');
  expect(phone.analyticsEvents).toEqual([]);
});

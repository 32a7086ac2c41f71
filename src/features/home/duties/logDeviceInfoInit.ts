import {Platform} from 'react-native';
import type {UserData} from '@/core/session/userData';
import {settings} from '@/core/settings';
import {sendEvents} from '@/core/telemetry/events';
import {device} from '@/platform/device';

const usernameOf = ({email, phoneNumber}: UserData) =>
  email?.includes('@') ? email : phoneNumber?.replace(/^0/, '27').replace(/^\+/, '');

/** Reports which phone the user is on. */
export function logDeviceInfoInit(user: UserData) {
  const username = usernameOf(user);
  const {
    appVersion,
    apiLevel: _apiLevel,
    fingerprint: _print,
    hasDynamicIsland: _island,
    ...facts
  } = device.readFacts();
  // Every event names a target. Nothing is sent to this one.
  const url = settings.KXL_CONFIG_URL.replace(/^(\w+:\/\/[^/]+).*/, '$1/deviceinfo');

  sendEvents({
    activity: 'UserDeviceInfo',
    osVersion: facts.systemVersion,
    requestBody: {data: {username}},
    responseBody: {
      data: {id: username, platformOs: Platform.OS, env: settings.ENV, version: appVersion, ...facts},
      config: {url, method: 'POST'},
      status: 200,
    },
  });
}

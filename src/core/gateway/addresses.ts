import {remoteValue} from '@/core/config/appConfig';
import type {ServiceKey} from '@/core/config/keys';
import {APP_CONFIG, type AppConfigMap} from '@/core/config/holders';
import {textOrNone} from '@/core/format/values';
import {RequestError} from './request';

let firstMap: AppConfigMap | undefined;

/**
 * A client's base address; nothing when the configuration lacks it. The clients stay with the configuration of their
 * first request, so that one run never talks to two deployments. Only what that one lacks comes from the present one.
 */
export function baseAddress(family: ServiceKey, isVersioned: boolean) {
  firstMap ??= APP_CONFIG.value;
  const valueOf = (key: ServiceKey) => textOrNone(firstMap?.[key]) || remoteValue(key);
  const base = valueOf(family);
  const version = isVersioned && valueOf('BASE_URL_VERSION');
  return base && version ? base + version : base;
}

/** The address of a gateway operation for a plain request, by the configuration in force now. */
export function operationAddress(family: ServiceKey, operation: string) {
  const base = remoteValue(family);
  if (!base) throw new RequestError('The service has no address');
  return `${base}${remoteValue('BASE_URL_VERSION') ?? ''}${operation}`;
}

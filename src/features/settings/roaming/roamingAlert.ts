import {subscriberRoamingStatus} from '@/core/api/profile';
import type {LinkedNumberSummary, RoamingType} from '@/core/api/records/user';
import {textOf} from '@/core/format/values';
import {isRecord, parseJson, recordsOf} from '@/core/helpers/json';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import type {AlertColor} from '@/design-tokens/enumerations';

/** A change that the network has accepted and may not have made yet. `status` is the state asked for. */
export type RoamingAlert = {
  status: boolean;
  msisdn: string;
  title: string;
  body: string;
  icon: string;
  color: AlertColor;
  timestamp?: number;
  /** The roaming type that it is about. Older records lack it. */
  type?: unknown;
};

const LIFETIME = 8 * 60 * 60 * 1000;

const ACTIVATION = {
  title: 'Activation pending',
  body: "You've activated international roaming. You will receive an SMS once the service is active.",
  icon: 'Info',
  color: 'blue',
} as const;

const DEACTIVATION = {
  title: 'Deactivation pending',
  body: "You've deactivated international roaming. You will receive an SMS once the service has been deactivated.",
  icon: 'Info',
  color: 'orange',
} as const;

export const noticeOf = (isWanted: boolean) => (isWanted ? ACTIVATION : DEACTIVATION);

export const newAlert = (msisdn: string, type: RoamingType, status: boolean): RoamingAlert => ({
  status,
  msisdn,
  ...noticeOf(status),
  timestamp: Date.now(),
  type: type.id,
});

export const isActive = ({active}: RoamingType) => String(active) === 'true';

/** Whether the network reports what was asked for. Without a type, any active one counts as roaming. */
export const hasComeTrue = ({status, type}: RoamingAlert, types: RoamingType[]) =>
  status === types.some(each => isActive(each) && (type === undefined || each.id === type));

export const hasExpired = ({timestamp}: RoamingAlert) => timestamp !== undefined && Date.now() - timestamp > LIFETIME;

const keyOf = (msisdn: string) => STORAGE_KEY.ROAMING_ALERT_STATUS + msisdn;

// The store holds the record's JSON text, which it encodes once more.
export const keepAlert = (alert: RoamingAlert) =>
  appStorage({key: keyOf(alert.msisdn), type: 'setItem', value: JSON.stringify(alert)});

export const removeAlert = (msisdn: string) => appStorage({key: keyOf(msisdn), type: 'removeItem'});

export async function readAlert(msisdn: string) {
  const record = parseJson(textOf(await appStorage<string>({key: keyOf(msisdn), type: 'getItem'})));
  const isUsable = isRecord(record) && record.msisdn === msisdn && typeof record.status === 'boolean';
  return isUsable ? (record as RoamingAlert) : null;
}

/**
 * Forgets the requests that have come true. Or else roaming that is switched back on another phone would look like a
 * change still on its way. The list of numbers can't tell, since it has other states than on and off.
 */
export async function removeFulfilled(numbers: LinkedNumberSummary[]) {
  for (const {msisdn} of numbers) {
    const asked = await readAlert(msisdn);
    if (!asked) continue;
    const types = recordsOf((await subscriberRoamingStatus(msisdn).catch(() => null))?.roamingTypes);
    const isOver = types.length > 0 && (hasComeTrue(asked, types) || hasExpired(asked));
    // The user may have asked for something else meanwhile.
    if (isOver && (await readAlert(msisdn))?.timestamp === asked.timestamp) await removeAlert(msisdn);
  }
}

import {parseJson} from '@/core/helpers/json';
import {log} from '@/core/log';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';
import {hidePolicy, showPolicy} from './useKredaStore';

const key = STORAGE_KEY.KREDA_DETAILS;

/** The default numbers that have been shown the policy on this phone. */
type KredaPolicySeenList = string[];

async function readSeenList(): Promise<KredaPolicySeenList> {
  const text = await appStorage({key, type: 'getItem', value: ''});
  const list = parseJson(text);
  if (text && list === undefined) log.warn('Failed to parse KREDA_DETAILS, resetting...');
  return Array.isArray(list) ? list : [];
}

/** Makes the advance screen show its policy first, once for each default number on this phone. Never fails. */
export async function checkKredaPolicy(msisdn: string) {
  const numbers = await readSeenList();
  if (numbers.includes(msisdn)) return hidePolicy();
  await appStorage({key, type: 'setItem', value: JSON.stringify([...numbers, msisdn])});
  showPolicy();
}

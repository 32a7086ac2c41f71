import {sha256} from '@noble/hashes/sha2.js';
import {utf8ToBytes} from '@noble/hashes/utils.js';
import {asyncStore} from '@/platform/asyncStore';
import {device} from '@/platform/device';

const KEY = 'obfuscated_device_id';

const digest = (...parts: (string | number)[]) => btoa(String.fromCharCode(...sha256(utf8ToBytes(parts.join('|')))));

function newInstallationId() {
  const {apiLevel, fingerprint, model} = device.readFacts();
  const seed = digest('android', apiLevel, fingerprint, model);
  return digest(seed, Date.now(), Math.random().toString(36).slice(2, 15)).slice(0, 32);
}

/** A pseudonym that stays until the app's data is cleared. When the store fails, a temporary one that is not kept. */
export async function getInstallationId(): Promise<string> {
  try {
    const stored = await asyncStore.getItem(KEY);
    if (stored) return stored;
    const id = newInstallationId();
    await asyncStore.setItem(KEY, id);
    return id;
  } catch {
    return `temp_${Date.now()}`;
  }
}

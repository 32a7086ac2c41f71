import {asyncStore} from '@/platform/asyncStore';

type Access<Value> = {key: string; type: 'getItem' | 'setItem' | 'removeItem'; value: Value};

/**
 * JSON values in the asynchronous store, for what is no secret. Never fails: a read gives `value` when nothing usable
 * is stored, and everything else gives `value` back.
 */
export function appStorage<Value>(access: Access<Value>): Promise<Value>;
export function appStorage<Value>(access: {key: string; type: 'getItem' | 'removeItem'}): Promise<Value | undefined>;
export async function appStorage({key, type, value}: Omit<Access<unknown>, 'value'> & {value?: unknown}) {
  try {
    if (type === 'setItem') await asyncStore.setItem(key, JSON.stringify(value ?? null));
    if (type === 'removeItem') await asyncStore.removeItem(key);
    const text = type === 'getItem' && (await asyncStore.getItem(key));
    return text ? JSON.parse(text) : value;
  } catch {
    return value;
  }
}

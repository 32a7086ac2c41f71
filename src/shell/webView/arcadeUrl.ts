import {cbc} from '@noble/ciphers/aes.js';
import {pbkdf2} from '@noble/hashes/pbkdf2.js';
import {sha256} from '@noble/hashes/sha2.js';
import {hexToBytes, utf8ToBytes} from '@noble/hashes/utils.js';
import {remoteValue} from '@/core/config/appConfig';
import {log} from '@/core/log';
import {settings} from '@/core/settings';

/** The number as the games partner deciphers it. Salt and vector are fixed because the partner's are. */
export function encryptMsisdn(msisdn?: string): string | null {
  const passphrase = settings.TWINZO_ENC_KEY;
  if (!msisdn || !passphrase) return null;
  try {
    const salt = hexToBytes(passphrase);
    const key = pbkdf2(sha256, passphrase, salt, {c: 1000, dkLen: 32});
    return btoa(String.fromCharCode(...cbc(key, salt.slice(0, 16)).encrypt(utf8ToBytes(msisdn))));
  } catch (error) {
    log.warn('encryptMsisdn error:', error);
    return null;
  }
}

export function getEncryptedArcadeUrl(msisdn?: string): string | null {
  const address = remoteValue('ARCADE_GAME_URL');
  const identifier = address && encryptMsisdn(msisdn);
  return identifier ? `${address}?identifier=${encodeURIComponent(identifier)}` : null;
}

/*
 * Keeps one public key per device in the shared state and checks signatures against it, so a
 * device must register before it can be verified.
 */
import {createVerify} from 'node:crypto';
import {body, caller, service} from '../http';

function isSignedBy(publicKey: string, payload: string, signature: string) {
  // Node throws on a key it cannot parse; that counts as a failed signature here, not as a server
  // error.
  try {
    const key = {key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki'} as const;
    return createVerify('SHA256').update(payload).verify(key, signature, 'base64');
  } catch {
    return false;
  }
}

export const biometric = service()
  .post('/registerBiometric', async c => {
    caller(c);
    const {deviceId, publicKey} = await body<{deviceId: string; publicKey: string}>(c, 'deviceId', 'publicKey');
    c.var.state.biometricKeys.set(deviceId, publicKey);
    return c.json({statusCode: 200});
  })
  .post('/verifyBiometric', async c => {
    caller(c);
    const sent = await body<{deviceId: string; payload: string; signature: string}>(
      c,
      'deviceId',
      'payload',
      'signature',
    );
    const key = c.var.state.biometricKeys.get(sent.deviceId) ?? '';
    // The outcome is in the body's statusCode; the HTTP status stays 200 even for a mismatch.
    return c.json({statusCode: isSignedBy(key, sent.payload, sent.signature) ? 200 : 401});
  });

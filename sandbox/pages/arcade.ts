/*
 * Serves the game's start page, which greets the player named by the encrypted `identifier` in the
 * address. Its buttons send JSON actions to the app through the bridge.
 */
import {createDecipheriv, pbkdf2Sync} from 'node:crypto';
import {html} from 'hono/html';
import {service} from '../http';
import {keys} from '../keys';
import {page} from '../page';
import {bridge} from './bridge';

/** The player's number, as the partner reads it from the address. */
function playerOf(identifier = '') {
  try {
    // The password is the hexadecimal text itself, while salt and initial vector are its 16
    // decoded bytes.
    const salt = Buffer.from(keys.arcade, 'hex');
    const key = pbkdf2Sync(keys.arcade, salt, 1000, 32, 'sha256');
    const cipher = createDecipheriv('aes-256-cbc', key, salt.subarray(0, 16));
    return cipher.update(identifier, 'base64', 'utf8') + cipher.final('utf8');
  } catch {
    // An absent or garbled identifier fails to decrypt; the page then shows its alert.
    return undefined;
  }
}

export const arcade = service().get('/', c => {
  const player = playerOf(c.req.query('identifier'));
  return c.html(
    page(
      'Twinzo',
      html`${player ? html`<p>Playing as ${player}.</p>` : html`<p role="alert">This link names no player.</p>`}
        <button onclick="tellApp(JSON.stringify({action: 'buyBundles'}))">Buy data to play on</button>
        <button class="plain" onclick="tellApp(JSON.stringify({action: 'back'}))">Leave the game</button>
        ${bridge}`,
    ),
  );
});

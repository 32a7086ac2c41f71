/*
 * Serves two hot-spot pages that differ only in title, and the call behind their button. The
 * button stays disabled until a `spotlo` message brings the user's number and token. The page then
 * posts that number with the token, and the line is marked as connected.
 */
import {html} from 'hono/html';
import {bearerUser, body, refuse, service} from '../http';
import {page} from '../page';
import {findLine} from '../state';
import {bridge} from './bridge';

const ONE_HOUR = 3_600_000;

/** Knows the subscriber only from the message that the app sends after each load. */
const hotspotPage = (title: string) =>
  page(
    title,
    html`<p id="greeting">Waiting for the app to say who you are…</p>
      <p id="outcome" role="status"></p>
      <button id="connect" disabled>Connect for one hour</button>
      <button class="plain" onclick="tellApp('close-spotlo')">Close</button>
      ${bridge}
      <script>
        addEventListener('message', ({data}) => {
          if (data?.type !== 'spotlo') return;
          const {msisdn, name, token} = data.payload.user;
          greeting.textContent = 'Welcome, ' + (name ?? msisdn) + '.';
          connect.disabled = false;
          connect.onclick = async () => {
            const headers = {Authorization: 'Bearer ' + token};
            const reply = await fetch('connect', {method: 'POST', headers, body: JSON.stringify({msisdn})});
            outcome.textContent = (await reply.json()).message;
          };
        });
      </script>`,
  );

/**
 * The pages fetch the relative address `connect`, which resolves to the route beside them; a page
 * one level deeper would miss it.
 */
export const hotspot = service()
  .get('/spotlo', c => c.html(hotspotPage('Spotlo hot spots')))
  .get('/offers', c => c.html(hotspotPage('Spotlo offers')))
  .post('/connect', async c => {
    const {msisdn} = await body<{msisdn: string}>(c, 'msisdn');
    // A number that the user does not hold and one without a line both end in the same 403.
    const line = bearerUser(c).numbers.includes(msisdn) && findLine(c.var.state, msisdn);
    if (!line) return refuse(403, 'This number is not yours.');
    // Connecting again restarts the hour and does not add to it.
    line.hotspotUntil = Date.now() + ONE_HOUR;
    return c.json({message: 'You are connected for one hour.'});
  });

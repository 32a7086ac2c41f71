/*
 * Serves the page and the routes by which a running sandbox is watched and steered. The journal
 * and the faults come in as arguments and the rest is read from the call's state, so the routes
 * work on the very objects that the sandbox uses to answer the app.
 */
import {html} from 'hono/html';
import type {Fault} from './faults';
import {hints} from './hints';
import {body, service} from './http';
import type {Entry} from './journal';
import {page} from './page';
import type {State} from './state';
import {demo, DEMO_PIN} from './state/users';

/**
 * Hono's `html` escapes plain strings but inserts nested `html` results as markup. The page shows
 * the last 30 journal entries, oldest first.
 */
const overview = ({outbox}: State, journal: Entry[]) =>
  page(
    'Orvane stand-in services',
    html`<h2>Subscribers</h2>
      <p>The PIN is ${DEMO_PIN}.</p>
      <table>
        ${Object.values(demo).map(
          ({username, about}) =>
            html`<tr>
              <th>${username}</th>
              <td>${about}</td>
            </tr>`,
        )}
      </table>
      ${hints.map(
        ({area, text, links = []}) =>
          html`<h2>${area}</h2>
            <p>${text}</p>
            ${links.map(link => html`<p><a href="http://localhost:8081/${link}">${link}</a></p>`)}`,
      )}
      <h2>Messages sent</h2>
      <ul>
        ${outbox.map(({to, subject, link}) => html`<li>${to}: <a href="${link}">${subject}</a></li>`)}
      </ul>
      <h2>Latest requests</h2>
      <p><a href="/_journal">The whole journal</a></p>
      <table>
        ${journal.slice(-30).map(
          ({status, method, path}) =>
            html`<tr>
              <td>${status}</td>
              <td>${method} ${path}</td>
            </tr>`,
        )}
      </table>`,
  );

/** What a person can read and switch while the sandbox runs. Tests use the sandbox object itself. */
export const controls = (journal: Entry[], faults: Map<string, Fault>) =>
  service()
    .get('/', c => c.html(overview(c.var.state, journal)))
    .get('/_journal', c => c.json(journal))
    .put('/_faults/:operation{.+}', async c => {
      // The name may hold slashes, as in `oauth/token`. Setting a name again replaces its fault
      // but keeps its old place in the Map, and `takeFault` picks the last match by place.
      faults.set(c.req.param('operation'), await body<Fault>(c));
      return c.json(Object.fromEntries(faults));
    })
    .delete('/_faults', c => {
      // Emptied in place, because the sandbox looks up its faults in this same Map.
      faults.clear();
      return c.json({});
    })
    .put('/_config', async c => c.json(Object.assign(c.var.state.config, await body<object>(c))))
    .put('/_token-seconds/:seconds{\\d+}', c => c.json((c.var.state.tokenSeconds = Number(c.req.param('seconds')))));

/*
 * Serves the web pages on which a subscriber links another number or changes the username. The
 * forms have no action, so the browser posts back to the page's own address and the ticket in its
 * query reaches the POST handler, where it identifies the user. A rejected entry shows the same
 * form again with a problem text and status 400. Linking ends in a redirect to the app named in
 * the ticket, a username change in a page that messages its host.
 */
import {html} from 'hono/html';
import {refuse, service, type Call} from '../http';
import {page} from '../page';
import {findLine, findUser, isLinked, linkLine} from '../state';
import {readToken, userOfToken} from '../tokens';

function visitor(c: Call) {
  const ticket = c.req.query('ticket');
  const user = userOfToken(c.var.state, 'account', ticket) ?? refuse(400, 'This link is no longer valid');
  return {user, app: String(readToken(c.var.state, 'account', ticket)?.app)};
}

const sentForm = async (c: Call) => new URLSearchParams(await c.req.text());

function linkForm(c: Call, problem?: string) {
  // The form is prefilled with the first number not yet linked, in local notation: 27830000021 is
  // shown as 0830000021. With none free the field stays empty.
  const free = c.var.state.lines.find(line => !isLinked(c.var.state, line));
  return page(
    'Link a number',
    html`<form method="post">
      <label>Cellphone number <input name="number" type="tel" value="${free && `0${free.msisdn.slice(2)}`}" /></label>
      <p role="alert">${problem}</p>
      <button>Link number</button>
      <button class="plain" name="cancel" value="yes">Cancel</button>
    </form>`,
  );
}

const usernameForm = (problem?: string) =>
  page(
    'Change your username',
    html`<form method="post">
      <label>New e-mail address <input name="email" type="email" /></label>
      <p role="alert">${problem}</p>
      <button>Save username</button>
    </form>`,
  );

/** The pages on which a subscriber links a further number or changes the username. */
export const accountPages = service()
  .get('/link', c => c.html(linkForm(c)))
  .post('/link', async c => {
    const {state} = c.var;
    const {user, app} = visitor(c);
    const form = await sentForm(c);
    if (form.has('cancel')) return c.redirect(`${app}?activeState=linking&status=cancel`);
    // Only the last nine digits count, so "083 000 0021" and "+27 83 000 0021" both become
    // 27830000021.
    const line = findLine(state, `27${form.get('number')?.replace(/\D/g, '').slice(-9)}`);
    if (!line || isLinked(state, line)) return c.html(linkForm(c, 'This number is unknown or already linked.'), 400);
    linkLine(state, user, line);
    return c.redirect(`${app}?activeState=linking&status=success`);
  })
  .get('/username', c => c.html(usernameForm()))
  .post('/username', async c => {
    const {user} = visitor(c);
    const email = (await sentForm(c)).get('email')?.toLowerCase() ?? '';
    if (!email.includes('@') || findUser(c.var.state, email)) {
      return c.html(usernameForm('This address cannot be used.'), 400);
    }
    // The user object is changed in place, and the phone is cleared along with the new address.
    Object.assign(user, {email, phone: undefined});
    return c.html(
      page(
        'Your username is changed',
        html`<p>Log in again with ${email}.</p>
          <script>
            const text = JSON.stringify({status: 'clearsession'});
            window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
          </script>`,
      ),
    );
  });

/*
 * Answers each path below the site with a page, whether or not there is text for it. The heading
 * comes from the last segment, the text from the first topic found anywhere in the path. An
 * unknown path still gets its heading and the links.
 */
import {html} from 'hono/html';
import {service} from '../http';
import {page} from '../page';

const terms = html`<h2>Using the service</h2>
  <p>Bundles are valid for the period shown when you buy them, and what is left of them lapses when it ends.</p>
  <h2>Charges</h2>
  <p>Prices include VAT. Use beyond a bundle is charged at the rates of your plan.</p>`;

const privacy = html`<p>We keep your number, your e-mail address and your usage to run your account.</p>`;

const help = html`<h2>I forgot my PIN</h2>
  <p>Choose “Forgot PIN” when you log in, and we send you a link.</p>
  <h2>Somebody else uses my number</h2>
  <p><a class="wayfinder-link" href="/pages/site/home/help/content/fraud">Report fraud</a> and we block the SIM.</p>`;

/**
 * Order counts, as the first match wins. `/pages/site/home/help/content/fraud` contains `help`, so
 * it shows the help text under the heading "Fraud".
 */
const contents = [
  ['terms-and-conditions', terms],
  ['privacy-policy', privacy],
  ['help', help],
] as const;

/**
 * Empty segments are dropped, so a slash at the end changes nothing: `terms-and-conditions/` gives
 * "Terms and conditions".
 */
function titleOf(path: string) {
  const words = path.split('/').filter(Boolean).at(-1)?.replaceAll('-', ' ') ?? '';
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** The operator's web site: every path is a page, named after its last segment. The phone hides the site's own bar. */
export const site = service().get('/*', c =>
  c.html(
    page(
      titleOf(c.req.path),
      html`${contents.find(([topic]) => c.req.path.includes(topic))?.[1]}
        <p><small>This page stands in for the one on the operator’s web site.</small></p>
        <nav class="nav-container">
          <a href="/pages/site/help">Help</a> · <a href="/pages/site/terms-and-conditions">Terms</a>
        </nav>`,
    ),
  ),
);

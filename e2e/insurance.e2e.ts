/*
 * Walks through the insurance screens: the cover offer, quotes for a phone, a router and a SIM,
 * and a request to be called back. Apart from the offer, the journeys open their screen directly
 * through `linkTo`. Answers are given with `choose` and `field`, which look only at visible
 * controls, as earlier steps can remain in the page. Wrong or empty answers are tried along the
 * way, and the same journey then goes on with good ones.
 */
import assert from 'node:assert/strict';
import type {Locator, Page} from 'playwright-core';
import {eventually, journey, press, see} from './harness';
import {arriveAt} from './navigation';

const linkTo = (screen: string) => `/?stack=InsuranceStack&screen=${screen}`;

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true});
const field = (page: Page) => page.getByRole('textbox').filter({visible: true}).last();
const cards = (page: Page) => page.getByRole('radio').filter({visible: true});
/**
 * Matches part of a card's text, whatever its case, and takes the first hit, so the name must be
 * telling enough.
 */
const choose = (page: Page, name: string) => cards(page).filter({hasText: name}).first().click();

/** Presses until a tab opens: a quick machine is back before the guard against a double tap has let go. */
async function opensOutside(page: Page, control: Locator, address: RegExp) {
  // The wait for the tab starts together with the click, or a fast tab could open unnoticed.
  // Without a tab in 5 seconds the attempt throws, and `eventually` clicks again until its 30
  // seconds are over.
  const [tab] = await eventually(() =>
    Promise.all([page.context().waitForEvent('page', {timeout: 5000}), control.click()]),
  );
  await tab.waitForURL(address);
  await tab.close();
}

journey('the cover offer shows its plans and leads to the insurer', async ({page, open}) => {
  await open({as: 'prepaid', path: '/landing-discover-screen'});
  await press(page, 'Device insurance');
  await opensOutside(page, button(page, 'Visit self-service portal'), /insurance\/claims$/);
  await press(page, 'Explore insurance');
  await see(page, 'Choose the cover that fits your lifestyle.');
  await see(page, /Orvane Mobile \(Pty\) Ltd \(Orvane\) is an authorised financial services provider/);

  // The wheel scrolls what lies under the mouse, so the pointer has to be on the plans first.
  await page.getByText('Theft or loss').hover();
  await page.mouse.wheel(311, 0);
  await page.locator('[style*="linear-gradient"][style*="255, 165, 0"]').waitFor();

  await opensOutside(page, button(page, 'Get a quote'), /insurance\/device-cover$/);
  // Several buttons of this name may be visible, and a click needs exactly one.
  await opensOutside(page, button(page, 'Visit self-service portal').last(), /insurance\/claims$/);
  await opensOutside(page, button(page, 'Call me back'), /insurance\/call-me-back$/);
  await press(page, 'Back');
  await arriveAt(page, 'InsuranceHomeScreen');
});

journey('a phone is quoted by brand and model, after a dead end', async ({page, open}) => {
  await open({as: 'prepaid', path: linkTo('InsuranceQuoteScreen')});
  await choose(page, 'Phone');
  await choose(page, 'Nokia');
  await see(page, 'No models found!');
  await press(page, 'Refresh');
  // The message has to go and come back. Without this wait, the old one would pass for the answer
  // to the refresh.
  await page.getByText('No models found!').waitFor({state: 'hidden'});
  await see(page, 'No models found!');
  await press(page, 'Back');
  await choose(page, 'Apple');

  await see(page, 'Choose the device model.');
  await field(page).fill('fold');
  await see(page, "This device doesn't seem to be on the list of insurable devices.");
  // Capitals must not matter to the search. The list may take a moment to narrow down to four, so
  // the count is repeated.
  await field(page).fill('IPHONE 14');
  await eventually(async () => assert.equal(await cards(page).count(), 4));
  await choose(page, 'Pro Max');
  await see(page, 'Choose the cover that fits your lifestyle.');
  assert.equal(await button(page, 'Back').count(), 1);
  await press(page, 'Back');
  await see(page, 'Choose the device model.');
});

journey('a router and a SIM are quoted in rand', async ({page, open}) => {
  await open({as: 'prepaid', path: linkTo('InsuranceQuoteScreen')});
  await choose(page, 'Router');
  await choose(page, 'Archer');
  // Anchored, because a loose match would also accept R1790.
  await see(page, /^R179$/);
  await see(page, /^R15\s000$/);
  await press(page, 'Edit');
  // Back must be pressed on the list of routers, not on the quote that is just closing.
  await page.getByText('YOUR COVER').waitFor({state: 'hidden'});
  await press(page, 'Back');

  await choose(page, 'Cyber SIM');
  await see(page, "What is the device's cellphone number?");
  // Typed key by key, as a person would, so that the field handles every digit as it comes.
  await field(page).pressSequentially('0121234567');
  await see(page, 'Enter a valid cellphone number.');
  assert.ok(await button(page, 'Continue').isDisabled());
  await field(page).fill('');
  await field(page).pressSequentially('+27821234567');
  // The country code becomes a zero and the digits are grouped: +27821234567 turns into 082 123
  // 4567.
  assert.equal(await field(page).inputValue(), '082 123 4567');
  await press(page, 'Continue');
  await see(page, 'Replacement of SIM card');
  await see(page, '082 123 4567');
  assert.equal(await page.getByText('Device value').count(), 0);
  await press(page, 'Edit');
  assert.equal(await field(page).inputValue(), '');
});

journey('a call-back is asked for, with a mistake at every step', async ({page, open}) => {
  await open({as: 'prepaid', path: linkTo('InsuranceCallMeBackScreen')});
  await choose(page, 'Claim assistance');
  // Nine characters padded with spaces to 20. The counter includes the spaces, but the minimum of
  // 10 does not, so the text is refused.
  await field(page).fill('It broke.'.padEnd(20));
  await see(page, '20/256');
  await press(page, 'Continue');
  await see(page, 'Please provide a more detailed description (at least 10 characters).');
  await press(page, 'Refresh');
  await field(page).fill('My phone fell into the pool.');
  await press(page, 'Continue');

  await see(page, 'Confirm your cellphone number.');
  await field(page).fill('0521234567');
  await see(page, 'Enter a valid ccellphone number.');
  await field(page).fill('0821234567');
  await press(page, 'Continue');

  await see(page, 'What is your policy number?');
  // Only nine digits once the dash and the space are left out, one short of a policy number. The
  // step can also be skipped.
  await field(page).fill('123-456 789');
  await see(page, 'Enter a valid 10-digit policy number.');
  await press(page, 'Clear');
  await press(page, 'Skip');

  await choose(page, '08:00 - 12:00');
  await opensOutside(page, page.getByRole('link', {name: 'privacy policy'}), /privacy-policy$/);
  await press(page, 'No');
  await see(page, 'Your request could not be sent.');
  await press(page, 'Done');

  // Lifts later draws into the range from 0.5 up to, but not including, 1: a draw of 0.2 becomes
  // 0.6. The old function is passed in as `random`, or the new one would call itself without end.
  await page.evaluate('Math.random = (random => () => 0.5 + random() / 2)(Math.random)');
  // After the failure only the time is chosen anew; the description and the number need not be
  // entered again.
  await choose(page, '12:00 - 16:30');
  await press(page, 'Yes');
  await see(page, 'Your request has been sent.');
});

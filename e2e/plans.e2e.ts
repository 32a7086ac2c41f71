/*
 * Walks through the life of a plan: changing, paying, scheduling, withdrawing and cancelling, then
 * home internet leads, the youth plan, subscriptions and upgrades. The journeys drive the app by
 * the texts and buttons a user sees, then look into the sandbox for the calls that arrived and for
 * whom. The small helpers wait for a sheet or question before they press, because buttons of the
 * same name follow one another. The order of steps within a journey matters, as later ones build
 * on the plan or number that earlier ones left.
 */
import assert from 'node:assert/strict';
import {format} from 'date-fns/format';
import {subMonths} from 'date-fns/subMonths';
import type {Page} from 'playwright-core';
import type {Sandbox} from '../sandbox';
import {findLine} from '../sandbox/state';
import {button, isGone, seeInPage, switchNumber} from './controls';
import {eventually, holdBack, journey, press, read, see} from './harness';
import {arriveAt, goTo} from './navigation';

const question = (page: Page, name: string) => page.getByRole('textbox', {name: `What's your ${name}`});

/**
 * Gives the body of the latest call. Before any call there is none, and taking fields out of it
 * throws, so wait for the result on screen first.
 */
const bodyOf = (sandbox: Sandbox, operation: string) => sandbox.calls(operation).at(-1)?.body as Record<string, string>;

/** Presses a button of the sheet that shows this text, and waits until the text has gone. */
async function answerSheet(page: Page, text: string | RegExp, name: string) {
  await see(page, text);
  await press(page, name);
  // Without this wait, the next step could press a button on the sheet that is just leaving.
  await isGone(page, text);
}

async function switchTo(page: Page, number: string) {
  // The pattern fits 083 000 0100 up to 083 000 0199, so callers name the number they want and not
  // the one now shown.
  await switchNumber(page, /^083 000 01\d\d$/, number);
  await button(page, number).waitFor();
}

/** Without a text, what the form has filled in stands. */
async function answer(page: Page, name: string, text?: string) {
  // The question has to be there before Continue is pressed, since the question before it has a
  // button of the same name.
  await (text === undefined ? question(page, name).waitFor() : question(page, name).fill(text));
  await press(page, 'Continue');
}

journey('a plan is changed for free and for a charge, but not without the airtime', async ({page, sandbox, open}) => {
  await open({as: 'switcher', path: '/products'});
  await see(page, 'Pay as you go');
  await press(page, 'Change plan');
  await press(page, /^Orvane Basic/);
  // The second click must not change the plan twice: the list of customers at the end of the
  // journey would then have an entry too many.
  await (await read(button(page, 'Switch plan'))).dblclick();
  await answerSheet(page, "You've switched to the Orvane Basic.", 'Done');
  await arriveAt(page, 'ProductsScreen');
  await see(page, 'with no extras. Prices include VAT');

  await press(page, 'Change plan');
  await press(page, /^Orvane Vrylo/);
  await press(page, 'Switch plan');
  await answerSheet(page, "You've switched to the Orvane Vrylo.", 'Done');
  // Balances are held in cents, so this is R194,90 after the charge for the change.
  assert.equal(findLine(sandbox.state, '27830000100')?.airtimeCents, 19_490);

  await switchTo(page, '083 000 0102');
  await see(page, 'is free. Prices include VAT');
  await press(page, 'Change plan');
  await press(page, /^Orvane Vrylo/);
  await see(page, 'you will lose the benefits of Orvane Talk More.');
  await press(page, 'Switch plan');
  await answerSheet(page, 'Please recharge with R5.7 or more', 'Recharge airtime');
  await arriveAt(page, 'BuyAirtimeScreen');
  await press(page, 'R10');
  await press(page, 'Buy now');
  await page.frameLocator('iframe').getByRole('button', {name: 'Pay R10,00'}).click();
  // The R10 recharge adds 1 000 cents, so the line stood at 300 when the plan was refused. The
  // payment ends in a frame, hence the wait.
  await eventually(() => assert.equal(findLine(sandbox.state, '27830000102')?.airtimeCents, 1_300));
  // Two changes for the first number and none for 083 000 0102: the app turned that one down
  // without sending an order.
  assert.deepEqual(sandbox.customersOf('changePricePlan'), ['27830000100', '27830000100']);
});

journey('a linked Plexano number pays, schedules a change, withdraws it and ends', async ({page, sandbox, open}) => {
  await open({as: 'switcher'});
  await see(page, 'We could not collect');
  await goTo(page, 'ProductsStack', 'ProductsScreen');
  await switchTo(page, '083 000 0101');
  await press(page, 'Pay now');
  await page.frameLocator('iframe').getByRole('button', {name: 'Pay R169,00'}).click();
  await arriveAt(page, 'ProductsScreen');
  await see(page, '10 GB data');
  // The card of the home screen underneath goes too.
  await eventually(async () => assert.equal(await page.getByText('We could not collect').count(), 0));

  await press(page, 'Change plan');
  await press(page, /^Plexano 20GB/);
  await see(page, 'the new amount of R249,00 PM');
  await press(page, 'Switch plan');
  await press(page, 'Done');
  await see(page, 'Your plan change to 20GB for R249,00 is scheduled for');

  // Held back so that the button can be seen disabled, and the screen left, while the withdrawal
  // is still running.
  const release = holdBack(sandbox, 'cancelPlanSchedule');
  await press(page, 'Cancel plan change');
  await see(page, 'your current plan of 10GB for R169,00 PM');
  await (await read(button(page, 'Cancel change'))).dblclick();
  await page.getByRole('button', {name: 'Cancel change', disabled: true}).waitFor();
  // Whoever does not wait is told wherever he is.
  await page.keyboard.press('Escape');
  await arriveAt(page, 'HomeScreen');
  // The answer is let go once the home screen has been reached, so the result has to appear there
  // and name the number it concerns.
  release();
  await see(page, 'Plan of 083 000 0101');
  await answerSheet(page, 'Your plan change has been cancelled.', 'Done');
  await goTo(page, 'ProductsStack', 'ProductsScreen');
  await switchTo(page, '083 000 0101');
  await see(page, '10 GB data');
  await isGone(page, 'is scheduled for');

  await press(page, 'Cancel plan');
  // The sheet's button has the same name as the one on the page, so the question must be seen
  // before the second press.
  await answerSheet(page, 'Do you want to cancel your Plexano plan?', 'Cancel plan');
  await press(page, 'Done');
  await see(page, 'Your plan change to Orvane Connect is scheduled for');
  // One call per operation, despite the double click above, and each for the linked number that
  // was selected.
  for (const operation of ['plexanoPayment', 'changePricePlan', 'cancelPlanSchedule', 'cancelPricePlan']) {
    assert.deepEqual(sandbox.customersOf(operation), ['27830000101'], operation);
  }
});

journey('home internet changes on the web, or by a lead with a passport', async ({page, sandbox, open}) => {
  await open({as: 'household', path: '/products'});
  await see(page, 'Orvane Hub 5G');
  await switchTo(page, '083 000 0104');
  await see(page, 'Orvane Home Internet 20');
  await press(page, 'Change plan');
  await answerSheet(page, 'Ready to go faster?', 'Continue');
  await answer(page, 'name', 'Zoë');
  await answer(page, 'surname', "O'Neil-Li");
  await see(page, 'Which ID type do you have?');
  await page.keyboard.press('Escape');
  await isGone(page, 'Which ID type do you have?');
  // Going back from the choice of ID type must keep the surname. Nothing is typed here, and the
  // lead below still has to carry O'Neil-Li.
  await answer(page, 'surname');
  await press(page, 'Passport');
  await answer(page, 'passport');
  await question(page, 'contact').clear();
  // Typed key by key, so that the field handles the plus sign and each digit as they come. The
  // lead then holds 27821234567, without the plus.
  await question(page, 'contact').pressSequentially('+27821234567');
  await answer(page, 'contact');
  await answer(page, 'eMail', 'zoe@example.com');
  await answerSheet(page, 'Thank you.', 'Done');
  const {customerSurname, customerContactNumber, idType, idNumber} = bodyOf(sandbox, 'lead-management');
  assert.deepEqual(
    [customerSurname, customerContactNumber, idType, idNumber],
    ["O'Neil-Li", '27821234567', 'PASSPORT', 'A01234567'],
  );

  // This number takes the other way: the same button opens a web page and asks no questions.
  await switchTo(page, '083 000 0103');
  await see(page, 'Orvane Home Internet 50');
  await press(page, 'Change plan');
  await seeInPage(page, 'Home internet');
});

journey(
  'without the web page, a lead carries the ID number; Voska offers an upgrade',
  async ({page, sandbox, open}) => {
    sandbox.state.config.TOGGLE_PWA = 'false';
    await open({as: 'household', path: '/products'});
    await press(page, 'Change plan');
    await answerSheet(page, 'Ready to go faster?', 'Continue');
    await answer(page, 'name');
    await answer(page, 'surname');
    await press(page, 'Passport');
    await answer(page, 'passport', 'B765');
    await question(page, 'contact').waitFor();
    // One step back allows another ID type. The passport number B765 must not travel along, so the
    // body is checked for both the type and the number.
    await page.keyboard.press('Escape');
    await press(page, 'South African ID');
    await answer(page, 'South African ID');
    await answer(page, 'contact');
    await answer(page, 'eMail', 'ruan@example.com');
    await answerSheet(page, 'Thank you.', 'Done');
    const {idType, idNumber} = bodyOf(sandbox, 'lead-management');
    assert.deepEqual([idType, idNumber], ['RSAID', '8001015009087']);

    await switchTo(page, '083 000 0105');
    await see(page, 'Router details.');
    await see(page, 'Plan expires');
    await press(page, /You are eligible for an early upgrade/);
    await seeInPage(page, 'Upgrades');
  },
);

journey('the youth plan refuses the old, asks the young for consent, and takes an adult', async visit => {
  const {page, sandbox, open} = visit;
  // Builds an ID number whose first six digits are a birth date, counted back from today so that
  // the ages hold on any day. For 17 years and 11 months it goes back 12 × 17 + 11 = 215 months,
  // one month short of the eighteenth birthday.
  const idAt = (years: number, months: number) =>
    `${format(subMonths(Date.now(), 12 * years + months), 'yyMMdd')}5009087`;
  async function begin(idNumber: string) {
    await press(page, /^Orvane Tribeo/);
    await press(page, 'Register for Tribeo');
    await answer(page, 'name', 'Jo');
    await answer(page, 'surname', 'Li');
    await answer(page, 'South African ID', idNumber);
  }
  async function finish() {
    await answer(page, 'eMail', 'jo@example.com');
    await answerSheet(page, 'Welcome to Tribeo!', 'Done');
    await see(page, 'under 25. Prices include VAT');
  }

  await open({as: 'switcher', path: '/products'});
  await press(page, 'Change plan');
  await begin(idAt(26, 1));
  await see(page, 'You’re over 25 years old');
  // The refusal leaves the ID question open, so a younger number can be entered in the same form.
  await answer(page, 'South African ID', idAt(17, 11));
  await press(page, 'No');
  await answerSheet(page, 'you need permission from your guardian', 'Done');
  await begin(idAt(17, 11));
  await see(page, 'do you have permission');
  await page.keyboard.press('Escape');
  await isGone(page, 'do you have permission');
  // Escape leads from the consent back to the ID question, where the number typed before still
  // stands.
  await answer(page, 'South African ID');
  await press(page, 'Yes');
  await finish();

  await switchTo(page, '083 000 0102');
  await see(page, 'is free. Prices include VAT');
  await press(page, 'Change plan');
  // A month short of 26 still passes as 25, and an adult is not asked for permission: the eMail
  // question follows at once.
  await begin(idAt(25, 11));
  await finish();
  // Neither the refusal at 26 nor the answer No has sent a registration.
  assert.deepEqual(sandbox.customersOf('tribeoMigrationRegistration'), ['27830000100', '27830000102']);
});

journey('subscriptions are listed, filtered and ended', async ({page, sandbox, open}) => {
  await open({as: 'switcher', path: '/settings/Subscription'});
  await press(page, 'Show more, 3');
  await press(page, 'Show more, 1');
  await see(page, 'Quiz Night');

  await press(page, 'Sort by...');
  await press(page, /^Daily subscriptions/);
  // The choice also filters: what is not a daily subscription leaves the list.
  await isGone(page, 'Orvane Films');
  await press(page, /^Daily Verse/);
  await press(page, 'Unsubscribe');
  await answerSheet(page, 'Are you sure you want to unsubscribe?', 'Unsubscribe');
  await answerSheet(page, 'You have unsubscribed from Daily Verse.', 'Done');
  await arriveAt(page, 'SubscriptionScreen');
  // The ended subscription stays in the list and is marked there.
  await page.getByRole('button', {name: /^Daily Verse.*Cancelled/i}).waitFor();
  assert.equal(sandbox.calls('cancelSubscription').length, 1);
});

journey('an upgrade opens its shop, and screens without parameters have a way out', async ({page, open}) => {
  await open({as: 'household'});
  await press(page, /Upgrade now/);
  await see(page, 'early upgrade');
  await press(page, /^083 000 0105/);
  await seeInPage(page, 'Upgrades');

  for (const [stack, screen] of [
    ['SettingsStack', 'SubscriptionDetailsScreen'],
    ['SettingsStack', 'UpgradeNumberScreen'],
  ] as const) {
    await goTo(page, stack, screen);
    await see(page, 'Unexpected error occurred.');
    await press(page, 'Go back');
    // Both screens show the same message, so it must be gone before the next round looks for it.
    await isGone(page, 'Unexpected error occurred.');
  }
});

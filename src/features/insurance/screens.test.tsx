/*
 * Tests the quote wizard and the call-back request mostly through the opened app, by pressing,
 * typing and letting time pass; the add-on total is tested on the confirmation step alone. The
 * helpers build on each other: reachConsent goes through reachCellphone and stops at the consent
 * question. Waits are part of what is tested, since several cases act while a step or a submission
 * is still under way.
 */
import {openAs, pass, press, typeInto} from '@test/app';
import {phone} from '@test/phone';
import {fireEvent, render, screen} from '@testing-library/react-native';
import * as homeData from '@/core/homeData/useDataContext';
import {log} from '@/core/log';
import {settings} from '@/core/settings';
import {QuoteConfirm} from './quote/QuoteConfirm';
import {NO_SELECTION} from './quote/selection';

const SENT = 'Your request has been sent.';
const NOT_SENT = 'Your request could not be sent.';
const CONSENT = 'Do you give consent for your information to be shared?';

/**
 * Presses without waiting, so that a test can act again before the step has moved.
 */
const tap = (name: string | RegExp) => fireEvent.press(screen.getByRole('radio', {name}));
const continueButton = () => screen.getByRole('button', {name: 'Continue'});

/**
 * The wait gives the wizard time to move on and the next step time to load.
 */
async function choose(name: string | RegExp) {
  tap(name);
  await pass(2400);
}

async function openWizard(name: 'InsuranceQuoteScreen' | 'InsuranceCallMeBackScreen') {
  await openAs('prepaid', 'InsuranceStack', name);
  await pass(2000);
}

// Also puts back the replaced ENV setting, along with the spies on the random draw, the log and
// the home data, so no case affects the next.
afterEach(() => jest.restoreAllMocks());

describe('the quote wizard', () => {
  // The second tap comes 100 after the first. If both counted, the wizard would be past the brand
  // question that is expected here.
  test('a double tap moves one step, and a step that was left reports nothing', async () => {
    await openWizard('InsuranceQuoteScreen');
    tap('Phone');
    await pass(100);
    await choose('Phone');
    expect(screen.getByText('What is the brand of your device?')).toBeVisible();

    fireEvent.press(screen.getByRole('button', {name: 'Back'}));
    await pass(2600);
    tap('Tablet');
    await pass(500);
    // Back is pressed 500 after the choice, and the wait that follows gives a brand load still
    // running time to end. Its message must not show up on the device step.
    await press('Back');
    await pass(2400);
    expect(screen.queryByText('No brands found!')).toBeNull();
    expect(screen.getByRole('radio', {name: 'Tablet'})).not.toBeChecked();
  });

  test('only a mobile number can be insured, typed or from the phone book', async () => {
    phone.contacts = [
      {
        recordID: '1',
        givenName: 'Lerato',
        displayName: 'Lerato',
        phoneNumbers: [{label: 'mobile', number: '+27821234567'}],
      },
    ];
    await openWizard('InsuranceQuoteScreen');
    await choose(/Cyber SIM/);
    // The first number has nine digits, the second has the country code but is one digit short of
    // a full number, and the third has ten digits but no mobile prefix.
    for (const text of ['082123456', '2782123456', '0111234567']) {
      typeInto('Cellphone number', text);
      expect(continueButton()).toBeDisabled();
    }
    await press('Choose a contact');
    await press(/Lerato/);
    await press('Continue');
    await pass(1000);
    // The contact's +27821234567 was turned into the local form, and the confirmation shows it
    // where a model name would stand.
    expect(screen.getByText('082 123 4567')).toBeVisible();
  });

  test('the total follows the add-ons', async () => {
    // Without user data there is no display name, which brings out the 'Hi User' greeting.
    jest.spyOn(homeData, 'useDataContext').mockReturnValue({userData: {}} as never);
    render(
      <QuoteConfirm
        device={{id: 1, type: 'Phone'}}
        model={NO_SELECTION.model}
        quoteId={0}
        goToEdit={jest.fn()}
        onError={jest.fn()}
      />,
    );
    // Just longer than the 1000 that the step hands to its loader.
    await pass(1100);
    expect(screen.getByText("Hi User, here's the cover we can offer you.")).toBeVisible();
    expect(screen.getByText('R190,80')).toBeVisible();
    expect(screen.getAllByText('R5,90 PM')).toHaveLength(2);
    // The first press switches the add-on off, and 190,80 less 5,90 is 184,90. The second press
    // switches it on again and restores the first total.
    for (const total of ['R184,90', 'R190,80']) {
      fireEvent.press(screen.getByRole('switch', {name: 'Excess buy-down'}));
      await pass(300);
      expect(screen.getByText(total)).toBeVisible();
    }
  });
});

describe('the call-back request', () => {
  // The description is typed with spaces around it on purpose; the logged request is expected
  // without them.
  async function reachCellphone() {
    await openWizard('InsuranceCallMeBackScreen');
    await choose('Other');
    typeInto('Please describe your request.', '  My screen is cracked ');
    await press('Continue', 2);
  }

  // The draw is pinned just before the consent question is answered. What comes back is a
  // function, because the log has to be read after the submission and not at this point.
  async function reachConsent(luck: number) {
    await reachCellphone();
    typeInto('Confirm your cellphone number.', '0821234567');
    await press('Continue', 2);
    typeInto('What is your policy number?', '12-345 678-90');
    await press('Continue', 2);
    await pass(2000);
    await choose('08:00 - 12:00');
    jest.spyOn(Math, 'random').mockReturnValue(luck);
    const info = jest.spyOn(log, 'info').mockImplementation();
    return () =>
      info.mock.calls.filter(([label]) => label === 'Call me back request completed:').map(([, request]) => request);
  }

  // In development a draw of 0.3 still fails and 0.31 succeeds; in production even 0.99 fails. A
  // request is logged as completed only when it was sent.
  test.each([
    ['development', 0.31, SENT, 1],
    ['development', 0.3, NOT_SENT, 0],
    ['production', 0.99, NOT_SENT, 0],
  ] as const)('in %s a draw of %d reads "%s"', async (environment, luck, outcome, entries) => {
    const completed = await reachConsent(luck);
    jest.replaceProperty(settings, 'ENV', environment);
    await press('Yes', 2);
    // While the answer is being submitted, the other button must not be usable.
    expect(screen.getByRole('button', {name: 'No'})).toBeDisabled();
    await pass(2200);
    expect(screen.getByText(outcome)).toBeVisible();
    expect(completed()).toHaveLength(entries);
  });

  test('a number that was cut short or is no mobile one cannot be called back', async () => {
    await reachCellphone();
    // Keeps the texts for which an enabled Continue button is found. Nine digits pass when only
    // the leading zero is missing, as in 821234567, but 082123456 has its zero and lacks a digit
    // at the end.
    const accepted = ['2782123456', '1821234567', '082123456', '821234567', '0821234567'].filter(text => {
      typeInto('Confirm your cellphone number.', text);
      return screen.queryByRole('button', {name: 'Continue', disabled: false});
    });
    expect(accepted).toEqual(['821234567', '0821234567']);
    typeInto('Confirm your cellphone number.', '082123456');
    // The example's last digit must not stand behind it.
    expect(screen.queryByText('082 123 4560', {includeHiddenElements: true})).toBeNull();
  });

  // The sheet is closed while the first submission is running, and another slot is chosen before
  // it ends. The end of the first must neither close nor block the second sheet.
  test('a dismissed submission completes with its own slot and leaves a later sheet alone', async () => {
    const completed = await reachConsent(0.9);
    await press('Yes');
    fireEvent(screen.getByText(CONSENT), 'requestClose');
    await pass(100);
    await choose('12:00 - 16:30');
    expect(screen.getByText(CONSENT)).toBeVisible();
    expect(screen.getByRole('button', {name: 'Yes'})).toBeEnabled();
    // There is one entry, and it carries the slot chosen first, although 12:00 - 16:30 was picked
    // in the meantime. The policy number typed as 12-345 678-90 is logged as digits only.
    expect(completed()).toEqual([
      {
        reason: {id: 6, title: 'Other'},
        description: 'My screen is cracked',
        cellphone: '082 123 4567',
        policyNumber: '1234567890',
        timeSlot: {id: 1, title: '08:00 - 12:00'},
      },
    ]);
  });
});

/*
 * Runs the screens for saved cards and recurring bundles inside the whole app, with a sandbox in
 * the place of the server. A test usually plants a fault for a named operation, opens the page as
 * one kind of subscriber, presses its buttons and lets time go by. It then compares the text on
 * the screen with the calls that the sandbox has counted, so that a message and the deed behind it
 * are checked together.
 */
import {openAs, pass, press} from '@test/app';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {goBack} from '@/core/navigation/navigationRef';
import {sandbox} from '@test/sandbox';
import type {Fault} from '../../../sandbox/faults';

const TECHNICAL_ISSUE = 'There seems to be a technical issue.';

describe('saved cards', () => {
  // The second card is tapped before the question about the first has come up. That tap calls the
  // question off, and both cards stay.
  test('a card that is tapped before the question rises is not deleted in the place of another', async () => {
    await openAs('postpaid', 'SettingsStack', 'PaymethodsScreen');
    await press(/ending with 4242/);
    await press('Delete card');
    await press(/ending with 4444/);
    await pass();
    expect(screen.queryByText(/Do you want to delete/)).toBeNull();
    expect(screen.getByText('Mastercard')).toBeVisible();
  });

  test('the card that the question names is the one deleted, whichever was tapped last', async () => {
    await openAs('postpaid', 'SettingsStack', 'PaymethodsScreen');
    await press(/ending with 4242/);
    // The handler is taken while the sheet still belongs to the card ending with 4242. Called
    // after the tap on the other card, it must still ask about, and delete, 4242.
    const lateTap = screen.UNSAFE_getByProps({text: 'Delete card'}).props.onPress;
    await press('Delete card');
    await press(/ending with 4444/);
    act(lateTap);
    await pass(700);
    expect(screen.getByText('Do you want to delete the card ending with 4242?')).toBeVisible();
    await press('Yes');
    expect(screen.getByText('Card ending with 4242 has been deleted.')).toBeVisible();
  });

  // A plain refusal may be told as a failure, because nothing was deleted.
  const REFUSED = {status: 400};
  // Here the server does the work but its answer is lost, so the message may claim neither success
  // nor failure.
  const LOST = {isCarriedOut: true, status: 504};

  test.each<['postpaid' | 'flexible', string, Fault, string]>([
    ['postpaid', 'deleteCard', REFUSED, 'Visa ending with 4242 could not be deleted. Please try again later.'],
    ['flexible', 'deleteCard', REFUSED, 'Visa ending with 4242 could not be deleted. Please try again later.'],
    ['flexible', 'deleteCard', LOST, "We couldn't confirm that Visa ending with 4242 has been deleted."],
    ['postpaid', 'cardDetails', {status: 500}, 'Card ending with 4242 has been deleted.'],
  ])('a deletion by the %s subscriber while %s answers %j', async (who, operation, fault, told) => {
    await openAs(who, 'SettingsStack', 'PaymethodsScreen');
    sandbox.fail(operation, fault);
    await press(/ending with 4242/);
    await press('Delete card');
    await pass();
    // Pressed twice on purpose; the single `deleteCard` call at the end shows that the second
    // press orders nothing.
    await press('Yes', 2);
    // An impatient tap takes no outcome away unread.
    fireEvent.press(screen.getByRole('button', {name: 'Done'}));
    await pass();
    expect(screen.getByText(told)).toBeVisible();
    expect(sandbox.calls('deleteCard')).toHaveLength(1);
  });

  // The card of this subscriber is reached through the dashboard. As long as that has not
  // answered, offering "Add card" would wrongly say that there is none.
  test.each<Fault>([{status: 500, body: {message: 'Line busy'}}, {status: 429}, {reply: 'offline'}, {delay: 9000}])(
    'the card of a flexible plan is not called missing while the dashboard, which leads to it, answers %j',
    async fault => {
      sandbox.fail('dashboard', fault);
      await openAs('flexible', 'SettingsStack', 'PaymethodsScreen');
      expect(screen.queryByRole('button', {name: 'Add card'})).toBeNull();
      sandbox.heal();
      // A slow answer arrives by itself once its delay is over. The other faults have ended in an
      // error, and "Refresh" must load again.
      if (fault.delay) await pass(fault.delay);
      else await press('Refresh');
      expect(screen.getByText('• • • • 4242')).toBeVisible();
    },
  );

  test('the list is loaded again on the way back from the checkout page', async () => {
    await openAs('prepaid', 'SettingsStack', 'PaymethodsScreen');
    await press('Add card');
    // Plays the part of the checkout page: the pending order receives a card number while the page
    // is open. The list shows it only if going back loads it again.
    [...sandbox.state.orders.values()][0]?.deliver('4111111111111111');
    act(goBack);
    await pass();
    expect(screen.getByText('• • • • 1111')).toBeVisible();
  });

  // An empty reply and a body with nothing but a status code are no use for opening a page, so
  // they are told just like a server error.
  test.each<Fault>([{status: 500}, {reply: 'empty'}, {body: {statusCode: 0}}])(
    'adding one, answered %j, is told',
    async fault => {
      sandbox.fail('addCard', fault);
      await openAs('prepaid', 'SettingsStack', 'PaymethodsScreen');
      await press('Add card', 2);
      expect(screen.getByText(TECHNICAL_ISSUE)).toBeVisible();
      expect(sandbox.calls('addCard')).toHaveLength(1);
    },
  );
});

describe('recurring bundles', () => {
  const NONE = 'You have no recurring bundles for any linked numbers yet.';
  const FAILED = "Recurring bundles couldn't load.";

  // With no answer at all the page must say neither sentence, since it is still loading. Null in
  // the place of bundles counts as none, but a failure to read the linked numbers must not pass
  // for an empty list.
  test.each<[string, Fault, string[]]>([
    ['recurringBundles', {reply: 'silence'}, []],
    ['recurringBundles', {body: [{bundles: []}, {bundles: null}]}, [NONE]],
    ['recurringBundles', {reply: 'html'}, [FAILED]],
    ['userLinkedNumbers', {status: 500}, [FAILED]],
  ])('with %s answering %j the page says %j', async (operation, fault, told) => {
    sandbox.fail(operation, fault);
    await openAs('prepaid', 'SettingsStack', 'RecurringBundlesScreen');
    // Filtering both sentences checks at once that the right one is there and the other is not.
    expect([NONE, FAILED].filter(text => screen.queryByText(text, {includeHiddenElements: true}))).toEqual(told);
  });

  test('one without a description is named all the same when it is cancelled', async () => {
    // `fail` also serves to plant an ordinary answer: a body without an error status replaces the
    // usual list.
    sandbox.fail('recurringBundles', {body: [{bundles: [{name: 'Weekly 1 GB', msisdn: '27830000001'}]}]});
    await openAs('prepaid', 'SettingsStack', 'RecurringBundlesScreen');
    await press('Cancel Weekly 1 GB');
    expect(screen.getByText('Are you sure you no longer want to receive Weekly 1 GB?')).toBeVisible();
    await press('Cancel now');
    expect(sandbox.calls('cancelRecurringBundle')[0]?.body).toMatchObject({name: 'Weekly 1 GB'});
  });

  // The number on the bundle wins over the number of its list, and the list's number steps in when
  // the bundle has none. Both are brought to one form: 0830000011 and +27 83 000 0011 each become
  // 27830000011.
  test.each([
    ['0830000011', '27830000001'],
    ['+27830000011', '27830000001'],
    [undefined, '+27 83 000 0011'],
  ])('one of %s in the list of %s is cancelled for the number that holds it', async (msisdn, listed) => {
    const bundles = [{name: 'Weekly 1 GB', msisdn}];
    sandbox.fail('recurringBundles', {body: [{linkedNumber: {msisdn: listed}, bundles}]});
    await openAs('prepaid', 'SettingsStack', 'RecurringBundlesScreen');
    await press('Cancel Weekly 1 GB');
    await press('Cancel now');
    expect(sandbox.customersOf('cancelRecurringBundle')).toEqual(['27830000011']);
  });

  // The list is loaded again after a refusal or a lost answer too, because the page cannot tell
  // otherwise what still renews.
  test.each<[string, Fault, string]>([
    ['that goes through', {}, 'Monthly 3 GB will no longer renew.'],
    ['that is refused', {status: 400}, TECHNICAL_ISSUE],
    ['whose answer is lost', {isCarriedOut: true, status: 504}, "We couldn't confirm your cancellation."],
  ])('a cancellation %s is told, and the list is loaded again', async (_case, fault, told) => {
    sandbox.fail('cancelRecurringBundle', fault);
    await openAs('prepaid', 'SettingsStack', 'RecurringBundlesScreen');
    await press('Cancel Monthly 3 GB');
    await press('Cancel now', 2);
    await pass();
    expect(screen.getByText(told)).toBeVisible();
    expect(screen.queryByText(/Are you sure/)).toBeNull();
    // One cancellation in spite of two presses, and two loads: one on opening and one after the
    // answer.
    expect(['cancelRecurringBundle', 'recurringBundles'].map(call => sandbox.calls(call).length)).toEqual([1, 2]);
  });
});

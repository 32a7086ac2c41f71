/*
 * Puts raw JSON text into the phone's store, reloads, and checks the snapshot that comes out.
 * `admitBy` and `closeRoads` decide whether this window takes on the stored user, and the profile
 * store decides which linked number becomes the default. The default lists are shared objects that
 * a reload changes in place.
 */
import {phone} from '@test/phone';
import {coachMarksDefaultList} from '@/core/defaults/coachMarks';
import {admitBy, closeRoads} from '@/core/session/roads';
import {asyncStore} from '@/platform/asyncStore';
import {RestoreApplets, updateAppStore, useAppStore} from './useAppStore';
import {useCustomerProfileType} from './useCustomerProfileType';

const userWith = (defaultNumberStatus?: string) => ({
  linkedCustomers: [
    {msisdn: '27830000001', user_type: 'CBU', defaultNumberStatus},
    {msisdn: '27830000002', user_type: 'EBU'},
  ],
});

// `RestoreApplets` first marks all 33 default applets as shown. Nobody gets the whole list, a
// usable number leaves out the 13 kept off the dashboard (33 - 13 = 20), and otherwise only the
// applet for linking a number remains.
test.each([
  ['nobody', null, 33],
  ['a user with a usable number', userWith(), 20],
  ['a user whose number is disabled', userWith('DISABLED'), 1],
  ['a user without a number', {linkedCustomers: []}, 1],
])('chooses the applets for %s', async (_case, user, count) => {
  phone.asyncStore.set('USER_DATA', JSON.stringify(user));
  admitBy('pin');
  await RestoreApplets();
  expect(useAppStore.getState().appStoreZust.applets).toHaveLength(count);
});

test('a window keeps its profile while another one stores the user in the other', async () => {
  phone.asyncStore.set('USER_DATA', JSON.stringify({...userWith(), defaultLinkedNumber: {msisdn: '27830000001'}}));
  admitBy('pin');
  useCustomerProfileType.setState({customerProfileType: 'EBU'});
  expect((await updateAppStore())?.userData?.defaultLinkedNumber?.msisdn).toBe('27830000002');
  useCustomerProfileType.setState({customerProfileType: 'CBU'});
});

test('a session that another window has stored signs nobody in here', async () => {
  phone.asyncStore.set('USER_DATA', JSON.stringify(userWith())).set('IS_USER_LOGGED_IN', 'true');
  closeRoads();
  expect(await updateAppStore()).toMatchObject({isUserLoggedIn: false, userData: null});
});

test.each(['{', 'null', '[null]'])(
  'the damaged value %s reads as the default, and a stored false is a value',
  async text => {
    // `{` does not parse, `null` is no array, and `[null]` is an array whose row is no record:
    // three different checks lead to the same default.
    phone.asyncStore.set('COACHMARKS', text).set('CAMPAIGNS', text).set('IS_FIRST_TIME_USER', 'false');
    expect(await updateAppStore()).toMatchObject({coachMarks: coachMarksDefaultList, isFirstTimeUser: false});
    expect(useAppStore.getState().isFirstTimeUser).toBe(false);
  },
);

test('a reload takes on stored view counts without undoing a view that is not saved yet', async () => {
  const [stored, justSeen] = coachMarksDefaultList;
  phone.asyncStore.set('COACHMARKS', JSON.stringify([{...stored, viewedCount: 1}, justSeen]));
  // Seen in memory only: the text stored above still has the old count, and the larger of the two
  // must win.
  Object.assign(justSeen ?? {}, {viewedCount: 1});
  await updateAppStore();
  expect([stored?.viewedCount, justSeen?.viewedCount]).toEqual([1, 1]);
});

test('an overtaken reload is not stored, and its caller gets the later snapshot', async () => {
  let answerLate = (_text: string) => {};
  // Holds up only the first read, which is the dark mode of the first reload; the second reload
  // reads the store as usual.
  jest.spyOn(asyncStore, 'getItem').mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)));
  const overtaken = updateAppStore();
  phone.asyncStore.set('IS_DARK_MODE', 'true');
  const latest = await updateAppStore();
  // Lets the first reload finish last, with a value that would undo the dark mode if it were
  // stored.
  answerLate('false');

  expect(await overtaken).toBe(latest);
  expect(useAppStore.getState().isDarkMode).toBe(true);
});

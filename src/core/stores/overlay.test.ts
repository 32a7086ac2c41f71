/*
 * Drives the overlay functions against the real stores and reads the outcome back through `view()`
 * and `errorData`. Loader owners, waiting results and the view underneath are module state that
 * the tests share. The reset before each test does not empty the waiting results, so a test has to
 * use up those it queues.
 */
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import {closeResult, dismissLoading, setViewUnderOverlay, showLoading, showResult} from './overlay';
import {useErrors} from './useErrors';
import {useViewState} from './useViewState';

const view = () => useViewState.getState().viewState;
const {setViewState} = useViewState.getState();

beforeEach(() => {
  // `root` is no overlay, so setting it also resets the remembered view underneath and takes down
  // a sheet left open, which `dismissLoading` alone would leave standing.
  setViewState('root');
  dismissLoading();
});

test('the loader goes with its last owner, however often another releases', () => {
  const [releaseFirst, releaseSecond] = [showLoading(), showLoading()];
  releaseFirst();
  // The owner is already gone, so this changes nothing; a plain counter would reach 0 here and end
  // the second claim.
  releaseFirst();
  expect(view()).toBe('loading');
  releaseSecond();
  expect(view()).toBe('root');
});

test('neither a late release nor a new loader removes a result sheet', () => {
  const release = showLoading();
  showResult({title: 'Done'});
  release();
  expect(view()).toBe('error');
  showLoading()();
  expect(view()).toBe('error');
});

test('an owner whose loader was dismissed neither ends nor prolongs the next one', () => {
  const releaseDismissed = showLoading();
  showLoading();
  dismissLoading();
  const release = showLoading();
  releaseDismissed();
  expect(view()).toBe('loading');
  release();
  expect(view()).toBe('root');
});

test('results wait their turn without repeating one another, and a claimed loader returns after them', () => {
  const release = showLoading();
  // `Paid` opens, `Failed` waits, and the second `Paid` equals the one shown and is dropped.
  for (const title of ['Paid', 'Failed', 'Paid']) showResult({title});
  const titles = [];
  for (; view() === 'error'; closeResult()) titles.push(useErrors.getState().errorData.title);
  expect([titles, view()]).toEqual([['Paid', 'Failed'], 'loading']);
  setViewUnderOverlay('root');
  expect(view()).toBe('loading');
  release();
  expect(view()).toBe('root');
});

test('a "Wait" whose outcome arrives before its turn is never shown', () => {
  showResult({title: 'Paid'});
  // Last in the queue when `Linked` arrives, so it is taken out and one close leads from `Paid` to
  // `Linked`.
  showResult({title: 'One moment', errorTriggerEvent: 'Wait'});
  showResult({title: 'Linked'});
  closeResult();
  expect(useErrors.getState().errorData.title).toBe('Linked');
});

test.each([
  [
    'a failure',
    {icon: 'Fault', title: {en: 'No'}, description: [{}]},
    TECHNICAL_ISSUE.title,
    TECHNICAL_ISSUE.description,
  ],
  ['a success', {icon: 'TickLarge', title: {}}, 'Done.', undefined],
  ['a result with a number', {title: 404, description: true}, '404', undefined],
])('%s whose texts are no texts is still readable', (_case, given, title, description) => {
  showResult(given as never);
  expect(useErrors.getState().errorData).toMatchObject({title, description});
});

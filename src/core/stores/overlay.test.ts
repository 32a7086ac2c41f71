import {closeResult, dismissLoading, showLoading, showResult} from './overlay';
import {useViewState} from './useViewState';

const view = () => useViewState.getState().viewState;
const {setViewState} = useViewState.getState();

beforeEach(() => setViewState('root'));

test('the loader goes with its last owner, however often another releases', () => {
  const [releaseFirst, releaseSecond] = [showLoading(), showLoading()];
  releaseFirst();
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

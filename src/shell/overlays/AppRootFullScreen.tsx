import {useFlag} from '@/core/config/appConfig';
import {useViewState} from '@/core/stores/useViewState';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {useBackKey} from '@/platform/backKey';
import {useAppRating} from '../rating/appRating';
import {AppRatingScreen} from '../rating/AppRatingScreen';
import {AppSuccessErrorScreen} from './AppSuccessErrorScreen';

/** The layer above all screens: the result sheet, the loader, the rating sheet or nothing. */
export function AppRootFullScreen() {
  const {viewState, setViewState} = useViewState();
  const isAppRating = useAppRating(state => state.isAppRating);
  const mayAskForRating = useFlag('TOGGLE_APP_RATING');

  // The back key takes the loader away; the work behind it goes on.
  useBackKey(() => {
    setViewState('root');
    return true;
  }, viewState === 'loading');

  if (viewState === 'error') return <AppSuccessErrorScreen />;
  if (viewState === 'loading') return <AppLoadingScreen blurBg />;
  return isAppRating && mayAskForRating ? <AppRatingScreen /> : null;
}

import {useEffect} from 'react';
import {useFlag} from '@/core/config/appConfig';
import {TopLayer} from '@/core/layout/Layer';
import {dismissLoading} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {useViewState} from '@/core/stores/useViewState';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {useBackKey} from '@/platform/backKey';
import {useAppRating} from '../rating/appRating';
import {AppRatingScreen} from '../rating/AppRatingScreen';
import {AppSuccessErrorScreen} from './AppSuccessErrorScreen';

/** The layer above all screens: the result sheet, the loader, the rating sheet or nothing. */
export function AppRootFullScreen() {
  const viewState = useViewState(state => state.viewState);
  const isAppRating = useAppRating(state => state.isAppRating);
  const isSignedIn = useAppStore(state => state.appStoreZust.isUserLoggedIn);
  const mayAskForRating = useFlag('TOGGLE_APP_RATING') && isSignedIn;

  // The next user of the phone is not asked about this one's journey.
  useEffect(() => (isSignedIn ? undefined : useAppRating.setState(useAppRating.getInitialState())), [isSignedIn]);

  if (viewState === 'error') return <AppSuccessErrorScreen />;
  if (viewState === 'loading') return <Loader />;
  return isAppRating && mayAskForRating ? <AppRatingScreen /> : null;
}

/** The back key takes the loader away, and nothing else; the work behind it goes on. */
function Loader() {
  useBackKey(() => {
    dismissLoading();
    return true;
  });

  return (
    <TopLayer label="Loading" onRequestClose={dismissLoading}>
      <AppLoadingScreen blurBg />
    </TopLayer>
  );
}

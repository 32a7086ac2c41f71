import {create} from 'zustand';
import {updateUser} from '@/core/api/user';
import {useDataContext} from '@/core/homeData/useDataContext';
import {log} from '@/core/log';
import {settings} from '@/core/settings';
import {device} from '@/platform/device';
import {openLink} from '@/platform/links';

type AppRating = {
  /** The rating sheet is wanted. */
  isAppRating: boolean;
  /** Something has just gone well for the user, which is the moment to ask. */
  isHappyJourney: boolean;
  /** It is not asked again before the next start, even if the answer could not be stored. */
  hasAnswered: boolean;
  setAppRating: (isAppRating: boolean) => void;
  setHappyJourney: (isHappyJourney: boolean) => void;
};

export const useAppRating = create<AppRating>(set => ({
  isAppRating: false,
  isHappyJourney: false,
  hasAnswered: false,
  setAppRating: isAppRating => set({isAppRating}),
  setHappyJourney: isHappyJourney => set({isHappyJourney}),
}));

export const {setAppRating, setHappyJourney} = useAppRating.getState();

function reviewLink() {
  const {systemName, manufacturer} = device.readFacts();
  // A desktop has no store app that could answer to the other two.
  if (systemName === 'Web') return settings.PLAY_STORE_URL;
  return manufacturer.toLowerCase() === 'huawei'
    ? 'appmarket://details?id=com.orvaneapp&review=true'
    : 'market://details?id=com.orvaneapp&showAllReviews=true';
}

/** None of these fails. An answer that the server did not take is asked for again after a later start. */
export function useAppRatingApi() {
  const {userData} = useDataContext();

  function checkRatingEligibility() {
    const profile = userData.data;
    if (!profile || useAppRating.getState().hasAnswered) return;
    if (profile.hasRatedApp || profile.hasDeclinedRating) setHappyJourney(false);
    else setAppRating(true);
  }

  async function storeAnswer(answer: {hasRatedApp: true} | {hasDeclinedRating: true}) {
    useAppRating.setState({isAppRating: false, isHappyJourney: false, hasAnswered: true});
    try {
      await updateUser(answer);
      await userData.refetch();
    } catch (error) {
      log.warn('The answer to the rating question was not stored:', error);
    }
  }

  return {
    checkRatingEligibility,
    declineRating: () => storeAnswer({hasDeclinedRating: true}),
    async proceedRateNow() {
      await Promise.all([storeAnswer({hasRatedApp: true}), openLink(reviewLink())]);
    },
  };
}

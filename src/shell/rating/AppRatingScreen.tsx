/*
 * Asks the user to rate the app in a sheet that slides in after a short delay. It can be left only
 * through its two buttons, which share one guarded handler and pass on a yes or a no.
 */
import {useEffect, useState} from 'react';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {useAppRatingApi} from './appRating';

const OPENING_DELAY = 1500;

/** Either answer takes the sheet away at once; storing it goes on unseen. */
export function AppRatingScreen() {
  const {proceedRateNow, declineRating} = useAppRatingApi();
  const [bottomSheetOpen, setBottomSheetOpen] = useState(false);
  const answer = useGuardedAction((isYes: boolean) => (isYes ? proceedRateNow() : declineRating()));

  // The sheet is mounted closed and opens after 1.5 seconds. Clearing the timer keeps it from
  // firing once the screen has gone.
  useEffect(() => {
    const timer = setTimeout(() => setBottomSheetOpen(true), OPENING_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ZolvaBottomSheet
      open={bottomSheetOpen}
      dismissible={false}
      showCloseButton={false}
      minHeightPercent={65}
      bottomSpace
      contentIcon="Rating"
      title="Enjoying the Orvane App?"
      subTitle="Please take a moment to rate it. Your feedback helps make the app better for everyone."
      bottomButtonText="Rate now"
      onBottomButtonPress={() => answer(true)}
      bottomButtonTextSecondary="No thanks"
      bottomButtonTextSecondaryBorder={false}
      bottomButtonTextSecondaryPress={() => answer(false)}
    />
  );
}

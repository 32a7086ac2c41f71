import {useEffect, useEffectEvent} from 'react';
import {useAppRating, useAppRatingApi} from './appRating';

/** Looks whether to ask for a rating: when it mounts after a happy journey, and when one ends while it is mounted. */
export function RatingCheck() {
  return useAppRating(state => state.isHappyJourney) ? <CheckOnce /> : null;
}

function CheckOnce() {
  const check = useEffectEvent(useAppRatingApi().checkRatingEligibility);
  useEffect(() => check(), []);
  return null;
}

import {useEffect, useState} from 'react';
import {coachMarksCanShow, isHintDue} from './viewCounts';

/** Shows a hint that is due when its component appears, for `duration` ms, and counts the view. */
export function useOneTimeHint(id: string | undefined, duration: number) {
  const [isVisible, setVisible] = useState(() => isHintDue(id));

  useEffect(() => {
    if (isVisible) coachMarksCanShow(id);
  }, [isVisible, id]);

  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => setVisible(false), duration);
    return () => clearTimeout(timer);
  }, [isVisible, duration]);

  return {isVisible, hide: () => setVisible(false)};
}

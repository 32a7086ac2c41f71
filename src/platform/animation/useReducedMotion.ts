import {useEffect, useState} from 'react';
import {AccessibilityInfo} from 'react-native';

/** Whether the user has asked the phone or the browser for less motion. */
export function useReducedMotion() {
  const [isReduced, setReduced] = useState(false);

  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(isOn => isOn && setReduced(true));
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => subscription.remove();
  }, []);

  return isReduced;
}

import {useEffect, useState} from 'react';

/** On with `isOn`, and for `time` ms longer: what fades out is drawn until it has faded. */
export function useLingering(isOn: boolean, time: number) {
  const [wasOn, setWasOn] = useState(isOn);
  if (isOn && !wasOn) setWasOn(true);

  useEffect(() => {
    if (isOn) return;
    const timer = setTimeout(() => setWasOn(false), time);
    return () => clearTimeout(timer);
  }, [isOn, time]);

  return isOn || wasOn;
}

import {useEffect, useState, type ReactNode} from 'react';
import {View} from 'react-native';

type DelayedProps = {waitBeforeShow: number; children?: ReactNode};

/** Lays its children out at once, and lets them be seen after the given milliseconds. */
export function Delayed({waitBeforeShow, children}: DelayedProps) {
  const [wait] = useState(waitBeforeShow);
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setShown(true), wait);
    return () => clearTimeout(timer);
  }, [wait]);

  return <View style={{opacity: isShown ? 1 : 0}}>{children}</View>;
}

import {useState} from 'react';
import {FlatAlert} from './FlatAlert';
import {GradientAlert} from './GradientAlert';
import type {ZolvaAlertProps} from './types';

export type {ZolvaAlertProps};

/** An inline message. Once closed it stays hidden: give the next message a new `key`. */
export function ZolvaAlert({neumorphic = true, onPress, ...props}: ZolvaAlertProps) {
  const [isClosed, setClosed] = useState(false);

  const close = () => {
    setClosed(true);
    onPress?.();
  };

  if (isClosed) return null;
  return neumorphic && props.theme !== 'opaque' ? (
    <GradientAlert {...props} />
  ) : (
    <FlatAlert {...props} onPress={close} />
  );
}

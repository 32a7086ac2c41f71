import {useEffect, useState} from 'react';
import {getAppletsStorageData, type Arrangement} from './arrangement';

/** The stored arrangement as it was when the caller appeared; nothing until it has been read. */
export function useArrangement() {
  const [arrangement, setArrangement] = useState<Arrangement>();
  useEffect(() => void getAppletsStorageData().then(setArrangement), []);
  return arrangement;
}

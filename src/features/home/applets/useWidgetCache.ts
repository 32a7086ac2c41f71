import {useEffect, useState} from 'react';
import {isRecord} from '@/core/helpers/json';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {appStorage} from '@/core/storage/appStorage';
import type {STORAGE_KEY_APPLETS} from '@/core/storage/keys';

const isFilled = (answer: unknown) => isRecord(answer) && Object.keys(answer).length > 0;

/**
 * The answer to show: the fresh one, which is also stored, or until the first has come the default number's last one. A
 * fresh answer that has been withdrawn is not shown any longer.
 */
export function useWidgetCache<Answer extends object>(key: keyof typeof STORAGE_KEY_APPLETS, given?: Answer | null) {
  const fresh = isFilled(given) ? given : undefined;
  const msisdn = useDefaultMsisdn();
  const [held, setHeld] = useState<{msisdn: string; answer: Answer; isFresh: boolean}>();
  if (fresh && held?.answer !== fresh) setHeld({msisdn, answer: fresh, isFresh: true});

  useEffect(() => {
    void appStorage<Answer>({key, type: 'getItem'}).then(answer => {
      if (answer && isFilled(answer))
        setHeld(live => (live?.msisdn === msisdn ? live : {msisdn, answer, isFresh: false}));
    });
  }, [key, msisdn]);

  useEffect(() => {
    if (fresh) void appStorage({key, type: 'setItem', value: fresh});
  }, [key, fresh]);

  return fresh ?? (held?.msisdn === msisdn && !held.isFresh ? held.answer : undefined);
}

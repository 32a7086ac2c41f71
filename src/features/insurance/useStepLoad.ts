import {useEffect, useEffectEvent, useState} from 'react';

/** What `load` gives, from `wait` ms after its answer on. It is asked once; a step that was left hears nothing more. */
export function useStepLoad<Answer>(
  load: () => Answer | Promise<Answer>,
  wait: number,
  onLoaded?: (answer: Answer) => void,
) {
  const [answer, setAnswer] = useState<Answer>();
  const ask = useEffectEvent(async () => load());
  const take = useEffectEvent((loaded: Answer) => {
    setAnswer(loaded);
    onLoaded?.(loaded);
  });

  useEffect(() => {
    let isLeft = false;
    void ask().then(loaded => setTimeout(() => isLeft || take(loaded), wait));
    return () => void (isLeft = true);
  }, [wait]);

  return answer;
}

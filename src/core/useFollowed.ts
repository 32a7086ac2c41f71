import {useState} from 'react';

/** State of a component's own that takes the caller's value at first and again whenever that value changes. */
export function useFollowed<Value>(given: Value) {
  const [seen, setSeen] = useState(given);
  const [value, setValue] = useState(given);
  if (!Object.is(seen, given)) {
    setSeen(given);
    setValue(given);
  }
  return [value, setValue] as const;
}

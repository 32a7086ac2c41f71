import {useState} from 'react';

/** State of a component's own that takes the caller's value at first and again whenever that value changes. */
export function useFollowed<Value>(given: Value) {
  const [state, setState] = useState({given, value: given});
  if (!Object.is(state.given, given)) setState({given, value: given});
  // Always a new record: React shelves an update that changes nothing, and may replay it over the caller's next value.
  const setValue = (value: Value) => setState(now => ({...now, value}));
  return [state.value, setValue] as const;
}

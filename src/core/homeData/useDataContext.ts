import {createContext, useContext} from 'react';
import type {DataContextValue} from './useFetchData';

export const DataContext = createContext<DataContextValue | null>(null);

/** What most signed-in screens share: the numbers, the user's profile, the dashboard and what hangs on them. */
export function useDataContext(): DataContextValue {
  const value = useContext(DataContext);
  if (!value) throw new Error('useDataContext must be used within a DataProvider');
  return value;
}

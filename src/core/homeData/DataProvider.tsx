import type {ReactNode} from 'react';
import {DataContext} from './useDataContext';
import {useFetchData} from './useFetchData';

export function DataProvider({children}: {children: ReactNode}) {
  return <DataContext value={useFetchData()}>{children}</DataContext>;
}

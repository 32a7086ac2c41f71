import {createContext, useContext, useMemo, type PropsWithChildren} from 'react';
import {ThemeScope} from '../ThemeContext';

export type ZdsContextValue = {
  isDark?: boolean;
  /** How long a card keeps its pressed look after a tap, in milliseconds. */
  globalTimeout?: number;
  onTestIdInteraction?: (testId: string) => void;
};

const HIT_STATE_MS = 70;

const ZdsContext = createContext<ZdsContextValue | undefined>(undefined);

export const useZdsContext = () => useContext(ZdsContext);

/** Replaces the whole package context for its children: nothing is inherited from a provider further out. */
export function ZdsProvider({context, children}: PropsWithChildren<{context: ZdsContextValue}>) {
  const value = useMemo(() => ({...context, globalTimeout: context.globalTimeout ?? HIT_STATE_MS}), [context]);
  return (
    <ZdsContext value={value}>
      <ThemeScope darkMode={context.isDark}>{children}</ThemeScope>
    </ZdsContext>
  );
}

import {createContext, useContext, useMemo, type PropsWithChildren} from 'react';

/** The surface that text and icons sit on. On a pressed one they invert. */
export type ZdsThemeValue = {darkMode?: boolean; pressed?: boolean};

/** Themes the packaged components (`Zds…`); the classic ones have a context of the same name. */
export const ThemeContext = createContext<ZdsThemeValue>({darkMode: false, pressed: false});

export const useTheme = () => useContext(ThemeContext);

/** Tells its children which surface they are drawn on. */
export function ThemeScope({darkMode, pressed, children}: PropsWithChildren<ZdsThemeValue>) {
  const value = useMemo(() => ({darkMode, pressed}), [darkMode, pressed]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

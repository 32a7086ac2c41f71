import {createContext, useContext} from 'react';

/**
 * Themes the classic components (`Zolva…`); the packaged ones have a context of the same name. True in the dark theme.
 * Unset, as it is until the stored theme has been read, counts as light.
 */
export const ThemeContext = createContext<boolean | undefined>(false);

export const useIsDarkMode = () => useContext(ThemeContext) ?? false;

import {useContext} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

const NO_INSETS = {top: 0, right: 0, bottom: 0, left: 0};

/** The safe-area insets, also outside their provider, where the sheet for a failed start is drawn. */
export const useSafeInsets = () => useContext(SafeAreaInsetsContext) ?? NO_INSETS;

import {createContext} from 'react';

/** Opens the destination of the enclosing link. Only the innermost pressable gets a tap, so a card passes it on. */
export const TapTargetContext = createContext<(() => void) | undefined>(undefined);

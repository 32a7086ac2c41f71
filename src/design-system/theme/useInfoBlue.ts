import {hexBlueDark} from '@/design-tokens/palette';
import {zolvaTokens} from '@/design-tokens/tokens';
import {useIsDarkMode} from '.';

/** The colour of a notice's info icon: lighter in the dark theme, where navy would be lost. */
export const useInfoBlue = () => (useIsDarkMode() ? hexBlueDark : zolvaTokens.zolvaBaseOptionsColourNavy);

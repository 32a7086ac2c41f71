import {isFromLink} from '@/core/navigation/fromLink';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';
import {colorOr} from '@/design-tokens/colorMath';
import {hexPearl, hexRaven} from '@/design-tokens/palette';
import type {ZolvaSafeAreaViewProps} from '../ZolvaSafeAreaView';
import type {Visit} from './pageRules';

const GAME = {
  customBgColor: '#86035f',
  navColorTheme: hexPearl,
  isInSetTop: true,
  gradientBg: false,
  compactHeader: true,
} as const;
const CHECKOUT = {customBgColor: hexRaven, navColorTheme: hexPearl} as const;

/** A link's words do not stand above a page. The hot-spot page has two titles, and a link may choose between them. */
export function titleOf(params: WebviewScreenParams) {
  if (!isFromLink(params)) return params.title;
  if (params.type !== 'spotlo') return undefined;
  return params.title === 'Offers' ? 'Offers' : 'Spotlo';
}

/** The look of the frame around a page. */
export function frameOf(params: WebviewScreenParams, {isGame}: Visit): ZolvaSafeAreaViewProps {
  const isCheckout = params.screen === 'payment';
  if (isGame) return {...GAME, barStyle: 'light-content'};

  const {isInSetTop = false, gradientBg = true, compactHeader = false} = params;
  // A transparent frame shows the theme's ground, which the controls must stand out from.
  if (params.modalView) {
    return {
      isInSetTop,
      gradientBg,
      compactHeader,
      bgTransparent: true,
      navColorTheme: colorOr(params.custombuttoncolor, ''),
    };
  }
  return {
    isInSetTop,
    gradientBg,
    compactHeader,
    lightDarkBg: true,
    customBgColor: colorOr(params.custombgcolor, hexPearl),
    navColorTheme: colorOr(params.custombuttoncolor, hexRaven),
    ...(isCheckout && CHECKOUT),
    barStyle: isCheckout ? 'light-content' : 'dark-content',
  };
}

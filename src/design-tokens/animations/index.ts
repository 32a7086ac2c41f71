import {pulse, swipe} from './hints';
import {arcsOnly, darkLoader, dots, lightLoader} from './loaders';
import {BLACK, logoReveal, signal, WHITE} from './logo';
import type {AnimationDocument} from './lottie';

function once(build: () => AnimationDocument) {
  let document: AnimationDocument | undefined;
  return () => (document ??= build());
}

/** Each entry builds its document when it is first called, and gives the same object from then on. */
export const animationAssets = {
  dots_lightmode: once(() => dots(BLACK, 24)),
  dots_darkmode: once(() => dots(WHITE, 40)),
  fullscreen_loader_darkmode: once(darkLoader),
  fullscreen_loader_lightmode: once(lightLoader),
  fullscreen_loader_only_yellow: once(arcsOnly),
  swipeGesture: once(swipe),
  pulse: once(pulse),
  OrvaneLogo: once(logoReveal),
  // The black one plays on top of the white one, which then shows as its outline.
  whiteLogin: once(() => signal(WHITE, 76)),
  blackLogin: once(() => signal(BLACK, 48)),
};

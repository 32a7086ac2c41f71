import {useRef} from 'react';
import {renewAfterSpending} from '@/core/changes/renewal';
import {noteRelease, noteTouch} from '@/core/interaction/movement';
import {log} from '@/core/log';
import {goBack, goHome, navigate, returnTo} from '@/core/navigation/navigationRef';
import type {WebviewScreenParams} from '@/core/navigation/routeParams';
import {
  authNativeRemoveSessionToken,
  authNativeValidateSession,
  isSignedInAfterStart,
  triggerLoginRedirect,
} from '@/core/session/session';
import {settings} from '@/core/settings';
import {originOf} from '@/platform/webView/origin';
import {setHappyJourney} from '../rating/appRating';
import {readPageRequest, type PageRequest, type WebviewMessage} from './pageRules';

const SIGN_OUT_DELAY = 600;
/** How long the page's own receipt stays up. */
const RECEIPT_TIME = {bill: 2000, purchase: 4000};

type Host = {
  params: WebviewScreenParams;
  /** Whether this web view is still the screen that the user sees. */
  isShown: () => boolean;
  onPaid: () => void;
};

/** Gives the function that acts on a text which the page has posted, and a way to ask whether one has led anywhere. */
export function usePageRequests({params, isShown, onPaid}: Host) {
  // Not state: the page's answer often closes the screen before the next drawing.
  const isAnswered = useRef(false);

  /** Pages post late and twice: once the user is elsewhere, a page no longer steers. */
  const whileShown = (leave: () => void) => () => isShown() && leave();

  function finishPayment(delay: number, leave: () => void) {
    void renewAfterSpending();
    onPaid();
    setTimeout(() => {
      setHappyJourney(true);
      whileShown(leave)();
    }, delay);
  }

  const actions: Record<PageRequest, (text: string) => unknown> = {
    log: text => log.info('🌐 WebView Console:', text.replace(/\?\S+/g, '')),
    home: whileShown(goHome),
    back: whileShown(goBack),
    undecided: whileShown(goBack),
    buyBundles: whileShown(() => navigate('BuyStack', {screen: 'BuyDataScreen'})),
    plexanoPaid() {
      void renewAfterSpending();
      whileShown(() => returnTo('ProductsStack', 'ProductsScreen', {msisdn: params.msisdn}))();
    },
    billPaid: () => finishPayment(RECEIPT_TIME.bill, goBack),
    paid: () => finishPayment(RECEIPT_TIME.purchase, goHome),
    signOut() {
      whileShown(goBack)();
      setTimeout(() => {
        authNativeRemoveSessionToken();
        void triggerLoginRedirect();
      }, SIGN_OUT_DELAY);
    },
    async numberLinked() {
      if (!(await isSignedInAfterStart())) return;
      await authNativeValidateSession();
      whileShown(goBack)();
    },
  };

  function handleMessage(text: WebviewMessage, origin?: string) {
    const request = readPageRequest(text, params, settings.PARTNER_GAMES_HOST);
    if (!request) return;
    // A page that the view has moved on to may tell how a payment ended, but not sign the user out.
    if (request === 'signOut' && origin !== originOf(params.url)) return;
    isAnswered.current ||= request !== 'log' && request !== 'undecided';
    // A browser tells nothing of the touch in a frame to which the page answers.
    if (request !== 'log') {
      noteTouch();
      noteRelease();
    }
    void actions[request](text);
  }

  return {handleMessage, hasAnswered: () => isAnswered.current};
}

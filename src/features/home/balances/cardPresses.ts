import {navigateByName} from '@/core/navigation/navigationRef';
import type {IRoutes, IRoutesStack} from '@/core/navigation/routeNames';
import {showResult} from '@/core/stores/overlay';
import {readSpotloParams} from '@/shell/webView/spotloParams';
import {checkPermissions} from '../hotSpot/checkPermissions';
import {namesHotSpot} from '../hotSpot/hotSpotRules';
import type {BalanceCard} from './balanceCards';

async function open(card: BalanceCard, stack?: IRoutesStack, screen?: IRoutes, params?: object) {
  if (!stack || (namesHotSpot(card.id) && !(await checkPermissions()))) return;
  // Read only now: the page gets the access token, which the gate may just have renewed.
  navigateByName(stack, {screen, params: stack === 'SpotloStack' ? readSpotloParams() : params});
}

export function pressCard(card: BalanceCard) {
  const {amountToSettle, navStack, navScreen, navParams} = card;
  if (!amountToSettle) return open(card, navStack, navScreen, navParams);

  showResult({
    title: `Recharge with ${amountToSettle} airtime to settle your outstanding Kreda balance.`,
    description: 'Repay your Kreda advance the next time you recharge.',
    subDescription: '',
    icon: 'Info',
    defaultButton: false,
    errorTriggerEvent: 'kredaRecharge',
    data: {outstandingAmount: amountToSettle},
  });
  return open(card, 'BuyStack', 'BuyAirtimeScreen', navParams);
}

export const pressCardButton = (card: BalanceCard) =>
  open(card, card.buttonNavStack, card.buttonNavScreen, card.buttonNavParams);

import {navigateByName} from '@/core/navigation/navigationRef';
import {showResult} from '@/core/stores/overlay';
import {readSpotloParams} from '@/shell/webView/spotloParams';
import {checkPermissions} from '../hotSpot/checkPermissions';
import {namesHotSpot} from '../hotSpot/hotSpotRules';
import type {BalanceCard, Target} from './balanceCards';

async function open(card: BalanceCard, target?: Target) {
  if (!target || (namesHotSpot(card.id) && !(await checkPermissions()))) return;
  const {stack, screen} = target;
  // Read only now: the page gets the access token, which the gate may just have renewed.
  navigateByName(stack, {screen, params: stack === 'SpotloStack' ? readSpotloParams() : target.params});
}

export function pressCard(card: BalanceCard) {
  const {amountToSettle, target} = card;
  if (!amountToSettle) return open(card, target);

  showResult({
    title: `Recharge with ${amountToSettle} airtime to settle your outstanding Kreda balance.`,
    description: 'Repay your Kreda advance the next time you recharge.',
    subDescription: '',
    icon: 'Info',
    defaultButton: false,
    errorTriggerEvent: 'kredaRecharge',
    data: {outstandingAmount: amountToSettle},
  });
  return open(card, {stack: 'BuyStack', screen: 'BuyAirtimeScreen', params: target?.params});
}

export const pressCardButton = (card: BalanceCard) => open(card, card.buttonTarget);

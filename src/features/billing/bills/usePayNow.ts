import {useState} from 'react';
import {TECHNICAL_ISSUE} from '@/core/account/technicalIssue';
import type {OverdueBill} from '@/core/api/records/balance';
import type {PurchaseRequest} from '@/core/api/records/purchase';
import {makePaymentQuery} from '@/core/api/subscription';
import {formatSouthAfricanPhoneNumber} from '@/core/format/phone';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useOrder} from '@/core/interaction/useOrder';
import {navigate} from '@/core/navigation/navigationRef';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {showResult} from '@/core/stores/overlay';
import {useAppStore} from '@/core/stores/useAppStore';
import {zolvaTokens} from '@/design-tokens/tokens';

function paymentOf({label, overdueAmount}: OverdueBill, msisdn: string): PurchaseRequest {
  const amount = {uom: overdueAmount?.uom, displayName: overdueAmount?.displayName, value: overdueAmount?.value};
  return {
    beneficiaryId: formatSouthAfricanPhoneNumber(msisdn),
    bundleId: null,
    bundleType: label,
    bundlePrice: amount,
    validity: {filter: '1 months', displayName: '1 months'},
    bundleSize: amount,
    bundleOrigin: 'BILLING',
    quantity: 1,
  };
}

/** Asks for the checkout page of a number's bill, with the default number as payer. No money moves before that page. */
export function usePayNow() {
  const payer = useDefaultMsisdn();
  const sub = useAppStore(state => state.appStoreZust.userData?.sub ?? '');
  const [isPaying, setIsPaying] = useState(false);

  const openCheckout = useWhileShown((url: string) =>
    navigate('WebviewScreen', {
      url,
      source: 'outstandingBill',
      custombgcolor: zolvaTokens.zolvaBaseOptionsColourPearl,
      custombuttoncolor: zolvaTokens.zolvaBaseOptionsColourRaven64,
    }),
  );

  const onSubmitBtnPress = useOrder(async (bill: OverdueBill, msisdn: string) => {
    setIsPaying(true);
    const reply = await makePaymentQuery(paymentOf(bill, msisdn), payer, sub).catch(() => null);
    setIsPaying(false);
    const url = reply?.statusMessage === 'Success' && reply.orderRedirectUrl;
    if (url && typeof url === 'string') openCheckout(url);
    else showResult(TECHNICAL_ISSUE);
  });

  return {isPaying, onSubmitBtnPress};
}

import {useState} from 'react';
import type {PurchaseResponse} from '@/core/api/records/purchase';
import {makePaymentQuery, Payment, rechargeUsingKreda} from '@/core/api/subscription';
import {useDefaultMsisdn} from '@/core/homeData/selectedNumber';
import {useOrder} from '@/core/interaction/useOrder';
import {showLoading, showResult} from '@/core/stores/overlay';
import type {ErrorData} from '@/core/stores/useErrors';
import {setHappyJourney} from '@/shell/rating/appRating';
import type {FormattedBundle} from '../formatBundle';
import {
  clearAllCatalogueItems,
  deleteCatalogueItem,
  getAllCatalogueItems,
  getCatalogueItem,
  saveCatalogueItem,
} from './favourites';
import {
  outcomeOfAirtime,
  outcomeOfImmediatePayment,
  outcomeOfLoan,
  outcomeOfPayment,
  resultOf,
  type Outcome,
} from './outcomes';
import {airtimeRequestOf, bundleRequestOf, isAdvance} from './requests';
import {reloadDashboard, usePurchase} from './usePurchase';
import {redeemVoucherPin, voucherResultOf} from './voucher';

/**
 * The purchase service of one screen. It buys for `servedMsisdn`, by default the default number, which also pays.
 * Every operation that buys is an order already: never wrap one in `useOrder`.
 */
export function useRecharge(servedMsisdn?: string) {
  const msisdn = useDefaultMsisdn();
  const recipient = servedMsisdn || msisdn;
  const {ispayment, purchase} = usePurchase();
  const {isRedeeming, barEnd, redeem} = useVoucher();
  const [rechargeSuccessStatus, setRechargeSuccessStatus] = useState(false);
  const [successResponse, setSuccessResponse] = useState<PurchaseResponse>({});
  const [errorData, setErrorData] = useState<ErrorData>({});

  function holdReply(outcome: Outcome) {
    setRechargeSuccessStatus(outcome.kind === 'bought');
    if (outcome.kind === 'bought') setSuccessResponse(outcome.reply);
  }

  /** A failure closes the holder's sheet and is told by the result sheet. */
  function onSubmitBtnPress(bundle: FormattedBundle, rechargeType?: string) {
    const request = bundleRequestOf(recipient, bundle, rechargeType);
    return purchase({
      send: payer =>
        isAdvance(bundle)
          ? outcomeOfLoan(rechargeUsingKreda(request, payer.msisdn))
          : outcomeOfPayment(makePaymentQuery(request, payer.msisdn, payer.sub)),
      show(outcome) {
        holdReply(outcome);
        if ('error' in outcome) showResult(outcome.error);
      },
    });
  }

  /** A failure becomes `errorData`, which the holder shows. */
  function onNewMethodSubmitBtnPress(bundle: FormattedBundle, rechargeType: string | undefined, paymentMethod: string) {
    const request = {...bundleRequestOf(recipient, bundle, rechargeType), paymentMethod};
    return purchase({
      send: payer => outcomeOfPayment(Payment(request, payer.msisdn, payer.sub)),
      show(outcome) {
        holdReply(outcome);
        if ('error' in outcome) setErrorData(outcome.error);
      },
    });
  }

  /** Pays at once, under the loader. The result sheet tells how it went, unless the caller takes the failure. */
  function requestPayment(bundle: FormattedBundle, rechargeType?: string, showFailure = showResult) {
    const request = {...bundleRequestOf(recipient, bundle, rechargeType), paymentMethod: ''};
    return purchase({
      hasLoader: true,
      send: payer => outcomeOfImmediatePayment(Payment(request, payer.msisdn, payer.sub)),
      show(outcome) {
        if ('error' in outcome) showFailure(outcome.error);
        if (outcome.kind !== 'bought') return;
        reloadDashboard();
        showResult(resultOf(outcome));
      },
    });
  }

  /** Tells whether the favourite was saved, or the checkout page opened. */
  async function buyAirtimeRecharge(amount: string, isFavourite = false) {
    const request = airtimeRequestOf(recipient, Number(amount));
    if (isFavourite) {
      const isSaved = await saveCatalogueItem({...request, rechargeType: 'Airtime', catalogueType: 'Airtime'});
      if (isSaved) setHappyJourney(true);
      return isSaved;
    }
    const outcome = await purchase({
      send: payer => outcomeOfAirtime(makePaymentQuery(request, payer.msisdn, payer.sub)),
      show: outcome => 'error' in outcome && showResult(outcome.error),
    });
    return outcome?.kind === 'page';
  }

  return {
    msisdn,
    ispayment: ispayment || isRedeeming,
    onSubmitBtnPress,
    onNewMethodSubmitBtnPress,
    requestPayment,
    buyAirtimeRecharge,
    getPaymentMethodList: (bundle: FormattedBundle, rechargeType?: string) => ({
      ...bundleRequestOf(recipient, bundle, rechargeType),
      dealDescription: bundle.bundleType,
    }),
    rechargeSuccessStatus,
    setRechargeSuccessStatus,
    successResponse,
    setSuccessResponse,
    errorData,
    setErrorData,
    buyVoucherPinRecharge: (pin: string) => redeem(recipient, pin),
    voucherPinBarred: barEnd !== undefined,
    voucherPinActiveTime: barEnd,
    saveCatalogueItem,
    getCatalogueItem,
    getAllCatalogueItems,
    deleteCatalogueItem,
    clearAllCatalogueItems,
  };
}

function useVoucher() {
  const [isRedeeming, setRedeeming] = useState(false);
  const [barEnd, setBarEnd] = useState<Date>();

  const redeem = useOrder(async (recipient: string, pin: string) => {
    const release = showLoading();
    setRedeeming(true);
    const redemption = await redeemVoucherPin(recipient, pin);
    setRedeeming(false);
    if (redemption.barEnd) setBarEnd(redemption.barEnd);
    if (redemption.reply.status === 'voucherPinSuccess') reloadDashboard();
    release();
    showResult(voucherResultOf(redemption));
  });

  return {isRedeeming, barEnd, redeem};
}

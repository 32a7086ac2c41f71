import {useState} from 'react';
import type {CatalogueBundle} from '@/core/api/records/catalogue';
import type {PurchaseResponse} from '@/core/api/records/purchase';
import {rechargeUsingKreda} from '@/core/api/subscription';
import {showResult} from '@/core/stores/overlay';
import {outcomeOfLoan, resultOf} from '../purchase/outcomes';
import {loanRequestOf} from '../purchase/requests';
import {reloadDashboard, usePurchase} from '../purchase/usePurchase';
import {closeKredaSheet} from './useKredaStore';

/** Takes an advance, always for the default number. */
export function useKredaRecharge() {
  const {ispayment, purchase} = usePurchase();
  const [KredaRechargeResponse, setKredaRechargeResponse] = useState<PurchaseResponse>();

  async function buyKredaBundle(bundle: CatalogueBundle) {
    await purchase({
      send: ({msisdn}) => outcomeOfLoan(rechargeUsingKreda(loanRequestOf(msisdn, bundle), msisdn)),
      show(outcome) {
        if (outcome.kind === 'bought') {
          setKredaRechargeResponse(outcome.reply);
          reloadDashboard();
        } else {
          closeKredaSheet();
          showResult(resultOf(outcome));
        }
      },
    });
  }

  return {ispayment, KredaRechargeResponse, buyKredaBundle};
}

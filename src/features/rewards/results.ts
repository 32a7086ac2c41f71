import {showResult} from '@/core/stores/overlay';
import {UNCONFIRMED_PURCHASE} from '@/features/buy';

/** How something went, as a sheet tells it. */
export type Result = {contentIcon: 'success' | 'VoucherSuccess' | 'error'; title?: string; subTitle?: string};

export const UNCONFIRMED: Result = {
  contentIcon: 'error',
  title: UNCONFIRMED_PURCHASE.title,
  subTitle: UNCONFIRMED_PURCHASE.description,
};

/** An answer that says nothing leaves open whether the order was carried out. */
export const isSilent = (answer: object | null) => Object.keys(answer ?? {}).length === 0;

/** For an answer that arrives after its screen was left. */
export const tellElsewhere = ({contentIcon, title, subTitle}: Result) =>
  showResult({
    title,
    description: subTitle,
    icon: contentIcon === 'error' ? 'Fault' : 'TickLarge',
    errorTriggerEvent: 'Done',
  });

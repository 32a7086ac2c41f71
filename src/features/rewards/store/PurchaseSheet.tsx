/*
 * Holds the two sheets of a purchase, the question before it and the outcome after it, both built
 * on the same summary of card and number. Neither keeps any state: they are open as soon as the
 * parent mounts them, and they report back through callbacks. The parent therefore decides when
 * each one goes away.
 */
import type {ReactNode} from 'react';
import type {Ending} from '@/core/changes/change';
import {formatCurrencyWithSpacing} from '@/core/format/money';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {getContentIconFromString, getIconByContentIcon} from '@/core/icons/contentIcons';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {Order} from '../changes';
import {ReceiptLine, SheetIcon} from '../components/SheetParts';
import {GiftCard} from './GiftCard';

type QuestionProps = {order: Order; isBusy: boolean; onBuy: () => void; onClose: () => void};

/**
 * While the purchase runs, the sheet cannot be dismissed, so the order stays in view until the
 * answer is there.
 */
export function PurchaseQuestion({order, isBusy, onBuy, onClose}: QuestionProps) {
  return (
    <ZolvaBottomSheet
      open
      customTopContent={<SheetIcon icon="TickLarge" />}
      title="You are purchasing."
      minHeightPercent={95}
      dismissible={!isBusy}
      loadingIndicator={isBusy}
      onDismiss={onClose}
      bottomButtonText="Buy"
      onBottomButtonPress={onBuy}>
      <Summary {...order}>
        <ReceiptLine label="Amount" value={formatCurrencyWithSpacing(order.offer.displayName1)} />
      </Summary>
    </ZolvaBottomSheet>
  );
}

export function PurchaseOutcome({order, ending, onClose}: {order: Order; ending: Ending; onClose: () => void}) {
  // An ending may come without words; the title is then left out and the icon lookup still gets a
  // string.
  const {title, icon = ''} = ending.words ?? {};
  // Looked up for a done purchase too, although its colour is not used then: the hook inside must
  // run on each render.
  const {iconColor} = getIconByContentIcon({
    contentIcon: getContentIconFromString(icon),
    isDarkMode: useIsDarkMode(),
  });
  const isDone = ending.kind === 'done';
  return (
    <ZolvaBottomSheet
      open
      customTopContent={<SheetIcon icon={icon} customColor={isDone ? undefined : iconColor} />}
      title={title}
      minHeightPercent={isDone ? 100 : 70}
      showCloseButton={false}
      onDismiss={onClose}
      bottomButtonText="Done">
      {isDone ? (
        <Summary {...order}>
          {!!order.offer.filterDisplayName && <ReceiptLine label="Validity" value={order.offer.filterDisplayName} />}
          <ReceiptLine label="Purchase Method" value="HelvoBucks" />
        </Summary>
      ) : (
        <ZolvaText customSize={14}>{ending.words.description}</ZolvaText>
      )}
    </ZolvaBottomSheet>
  );
}

/**
 * The card gets neither isList nor an amount, so it is grey, has no arrow and cannot be pressed,
 * even when the points would cover it. The children follow the number: the price in the question,
 * validity and method in the outcome.
 */
function Summary({offer, bearerName, msisdn, children}: Order & {children: ReactNode}) {
  return (
    <>
      <GiftCard cardItem={offer} bearerName={bearerName} />
      <ReceiptLine label="Purchasing for" value={formatPhoneNumberWithSpacing(msisdn)} />
      {children}
    </>
  );
}

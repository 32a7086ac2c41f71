import * as shared from '@/core/format/masks';

/** At most `length` digits. A separator shows only once a digit follows it, or it could never be deleted. */
const upTo = (length: number, mask: (digits: string) => string) => (raw: string) =>
  mask(stripMask(raw).slice(0, length)).trimEnd();

const masks = {
  // First the country code, whose digits would else push out the number's last ones.
  cellphone: (raw: string) => upTo(10, shared.cellphoneMask)(shared.cellphoneMask(raw)),
  id: upTo(13, shared.idNumberMask),
  'branch code': upTo(6, shared.branchCodeMask),
  'card number': upTo(16, shared.cardNumberMask),
  vat: upTo(12, shared.vatNumberMask),
  'company registration': upTo(15, shared.companyRegistrationNumberMask),
  tax: upTo(13, shared.taxNumberMask),
  imei: upTo(15, shared.imeiMask),
  number: (raw: string) => shared.currencyMask(raw, true),
  currency: (raw: string) => shared.currencyMask(raw, true),
  percentage: upTo(3, shared.numberMask),
  'month and year': upTo(4, shared.monthYearMask),
};

export type MaskType = keyof typeof masks;

const isAmount = (mask: MaskType) => mask === 'number' || mask === 'currency';

export const maskValue = (mask: MaskType, raw: string) => masks[mask](raw);

export const stripMask = (text: string) => text.replace(/\D/g, '');

/** The digits of an amount, with its decimal comma or point. */
export const stripNumber = (text: string) => text.replace(/[^\d.,]/g, '');

/** What a field keeps of a text: no more than its mask can show. Without a mask, all of it. */
export function rawValue(mask: MaskType | undefined, text: string) {
  if (!mask) return text;
  return isAmount(mask) ? stripNumber(maskValue(mask, text)) : stripMask(maskValue(mask, text));
}

import {groupThousands} from '@/core/format/numbers';

/** Lays digits into a pattern in which `d` stands for one. A separator shows only once a digit follows it. */
const pattern = (layout: string) => (raw: string) => {
  const digits = [...stripMask(raw)];
  let text = '';
  for (const place of layout) {
    if (digits.length === 0) break;
    text += place === 'd' ? digits.shift() : place;
  }
  return text;
};

function amount(raw: string, decimals: number) {
  const [whole = '', fraction] = stripNumber(raw).split('.');
  return fraction === undefined || decimals === 0
    ? groupThousands(whole)
    : `${groupThousands(whole)},${fraction.slice(0, decimals)}`;
}

const masks = {
  cellphone: pattern('ddd ddd dddd'),
  id: pattern('dddddd dddd ddd'),
  'branch code': pattern('ddd ddd'),
  'card number': pattern('dddd dddd dddd dddd'),
  vat: pattern('ddd ddd dddd'),
  'company registration': pattern('dddd/dddddd/dd'),
  tax: pattern('dddd ddd ddd'),
  imei: pattern('dd dddddd dddddd d'),
  number: (raw: string) => amount(raw, 0),
  currency: (raw: string) => amount(raw, 2),
  percentage: pattern('ddd'),
  'month and year': pattern('dd/dd'),
};

export type MaskType = keyof typeof masks;

export const maskValue = (mask: MaskType, raw: string) => masks[mask](raw);

export const stripMask = (text: string) => text.replace(/\D/g, '');

/** The digits of an amount, with a point for its first decimal comma or point. */
export function stripNumber(text: string) {
  const [whole = '', ...fraction] = text.split(/[.,]/).map(stripMask);
  return fraction.length > 0 ? `${whole}.${fraction.join('')}` : whole;
}

/** What a field keeps of a text: no more than its mask can show. Without a mask, all of it. */
export function rawValue(mask: MaskType | undefined, text: string) {
  if (!mask) return text;
  return mask === 'currency' ? stripNumber(maskValue(mask, text)) : stripMask(maskValue(mask, text));
}

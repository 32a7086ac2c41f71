import {demoVouchers} from './services/recharge';

/** What the stand-in's page tells a person who wants to walk an area: what to type, and what opens by link only. */
export const hints: {area: string; text: string; links?: string[]}[] = [
  {area: 'Vouchers', text: `Each works once: ${Object.keys(demoVouchers).join(', ')}.`},
];

/*
 * Holds the price plans and the rules for moving between them. Small builders fill in what a group
 * of plans shares, and the list adds what is particular to one. A line carries only its own plan's
 * details, so the helpers look up the full plan by id to learn its family.
 */
import type {Line} from './state/lines';

export type Plan = Line['plan'] & {
  /** A number can change only among the plans of its own family, and from prepaid to flexible. */
  family: 'prepaid' | 'flexible' | 'contract' | 'business' | 'home';
  description: string;
  /**
   * In cents, so 9_900 is R99; prepaid plans have 0 here.
   */
  cents: number;
  /** Gigabytes, minutes and messages in each month. */
  allowance?: [number, number, number];
  /**
   * Charged once on the move into the plan, and absent when that is free.
   */
  joiningCents?: number;
  leavingCents?: number;
  /** Nobody can move to it any more. Whoever has it keeps it. */
  isClosed?: boolean;
  /** No notes are shown on moving into or out of it. */
  isWithoutRules?: boolean;
  /** The id when absent. "M2M" is changed on a web page. */
  code?: string;
};

const prepaid = (id: string, name: string, description: string, joiningCents?: number): Plan => ({
  id,
  name,
  suite: 'CBU Prepaid',
  family: 'prepaid',
  description,
  cents: 0,
  joiningCents,
});

/**
 * Takes the shared traits first and returns a builder for single plans. An `undefined` allowance
 * marks a plan without monthly limits to list, as with the home plans.
 */
const monthly =
  (family: Plan['family'], suite: string, description: string) =>
  (id: string, name: string, cents: number, allowance: Plan['allowance']): Plan => ({
    id,
    name,
    suite,
    family,
    description,
    cents,
    allowance,
  });

const flexible = monthly('flexible', 'CBU Prepaid', 'Paid by card each month. Change or cancel when you like.');
const contract = monthly('contract', 'CBU Postpaid', 'Data, minutes and SMS on one monthly bill.');
/**
 * Has a suite of its own but the contract family, so its numbers can move to and from the contract
 * plans.
 */
const converged = monthly('contract', 'CBU Converged', 'A fixed monthly amount, with airtime when you need more.');
const business = monthly('business', 'EBU Postpaid', 'Billed to your company.');
const home = monthly('home', 'CBU Postpaid', 'Uncapped internet for the whole house.');

export const TRIBEO = prepaid('PP120', 'Orvane Tribeo', 'Lower prices for everyone under 25.');

/**
 * Closed plans stay in the list because numbers that have them must still be found. Ids must be
 * unique, as a lookup stops at the first match.
 */
export const plans: Plan[] = [
  prepaid('PP100', 'Orvane Connect', 'Pay as you go, at one rate to all networks.'),
  prepaid('PP110', 'Orvane Per Second', 'Pay only for the seconds that you talk.', 500),
  TRIBEO,
  prepaid('PP130', 'Orvane Vrylo', 'Cheaper data for social apps, day and night.', 510),
  {...prepaid('PP140', 'Orvane Talk More', 'Every third minute of a call is free.'), leavingCents: 60},
  {...prepaid('PP150', 'Orvane Basic', 'Calls and SMS, with no extras.'), isWithoutRules: true},
  flexible('PX105', 'Plexano 5GB', 9_900, [5, 50, 50]),
  flexible('PX110', 'Plexano 10GB', 16_900, [10, 100, 100]),
  flexible('PX120', 'Plexano 20GB', 24_900, [20, 200, 200]),
  contract('PO200', 'Orvane Sky 20GB', 99_900, [20, 1000, 500]),
  contract('PO210', 'Orvane Sky 50GB', 139_900, [50, 2000, 500]),
  contract('PO220', 'Sharwell 30GB', 79_900, [30, 600, 300]),
  converged('CO300', 'Orvane Flexi 299', 29_900, [6, 200, 100]),
  {...home('HI510', 'Orvane Home Internet 50', 59_900, undefined), suite: 'CBU FWA', code: 'M2M'},
  home('HI520', 'Orvane Home Internet 20', 39_900, undefined),
  contract('PO230', 'Orvane Voska 100GB', 34_900, [100, 0, 0]),
  business('EB400', 'Orvane Business 50GB', 89_900, [50, 800, 500]),
  ...[
    prepaid('ST600', 'Stafferon Talk', 'Minutes for everyone who works at Orvane.'),
    contract('PO221', 'Orvane Sharwell Max 60GB', 119_900, [60, 900, 300]),
    contract('PO250', 'Azura Premium 100GB', 189_900, [100, 3000, 1000]),
    home('HI500', 'Orvane Home Uncapped', 49_900, undefined),
  ].map(plan => ({...plan, isClosed: true})),
];

export const findPlan = (id: string) => plans.find(plan => plan.id === id);

/**
 * A plan id that is not in the list counts as not flexible.
 */
export const isFlexible = (line: Line) => findPlan(line.plan.id)?.family === 'flexible';

/** The payment profile of a number on a flexible plan. */
export const ppidOf = (line: Line) => (isFlexible(line) ? `PPID${line.msisdn.slice(-7)}` : undefined);

/**
 * From PP100 this gives the five other open prepaid plans and the three flexible ones. From PX105
 * it gives only PX110 and PX120, since there is no way back to prepaid.
 */
export function targetsOf({id, family}: Plan) {
  const families = family === 'prepaid' ? [family, 'flexible'] : [family];
  return plans.filter(plan => plan.id !== id && !plan.isClosed && families.includes(plan.family));
}

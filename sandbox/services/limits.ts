/*
 * Shows and changes two monthly limits of a number, in cents: a bill limit that draws on the
 * credit of its account, and a spend limit that cannot be raised above the bill limit. A change
 * first finds the line and refuses a prepaid one, then converts the wanted amount and tests it
 * before the write. Lowering the bill limit pulls a higher spend limit down with it.
 */
import {rand} from '../format';
import {body, caller, complain, header, ownLine, refuse, service, type Call} from '../http';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';
import {contractsOf} from './billing';
import {accountsOf} from './profile';

const USED_CENTS = 9_130;
const FREE_CENTS = 150_000;

const firstBillLimit = (line: Line) => line.billing?.limitCents ?? 50_000;

const limitsOf = slice<Line, {bill: number; spend: number}>(line => ({bill: firstBillLimit(line), spend: 30_000}));

const decline = (description: string) => refuse(422, {title: 'Your limit was not changed.', description});

function contractOf(c: Call) {
  const line = ownLine(c);
  return line.kind === 'prepaid' ? refuse(404, 'A prepaid number has no limits') : line;
}

/** The credit of an account that the caller holds. */
function creditOf(c: Call, account: string) {
  const lines = contractsOf(c, account);
  if (!lines.some(line => line.isAccountHolder)) refuse(403, 'The caller does not hold this account');
  // Counts the first bill limits and not the current ones, so the total stays the same while
  // limits move. Two numbers that began at 50,000 give a credit of 250,000.
  const limit = lines.reduce((sum, line) => sum + firstBillLimit(line), FREE_CENTS);
  const allocated = lines.reduce((sum, line) => sum + limitsOf(line).bill, 0);
  return {lines, limit, allocated};
}

async function wantedCents(c: Call) {
  const {thresholdLimit} = await body<{thresholdLimit: number}>(c, 'thresholdLimit');
  if (typeof thresholdLimit !== 'number' || thresholdLimit < 0) complain('The thresholdLimit must be an amount');
  // Rounding is needed for products such as 1.15 * 100, which comes out just under 115. An amount
  // of 91.30 becomes 9,130 and passes, while 91.29 is refused, so a changed limit cannot make the
  // remaining value negative.
  const cents = Math.round(thresholdLimit * 100);
  return cents < USED_CENTS ? decline(`${rand(USED_CENTS).displayName} has already been spent this month.`) : cents;
}

const changed = (limit: string, cents: number) => ({
  title: `The ${limit} limit has been updated.`,
  description: `It is now ${rand(cents).displayName} a month.`,
  icon: 'TickLarge',
});

/** An account's credit is shared out as bill limits; within its own, each number has a spend limit. */
export const limits = service()
  .get('/creditLimit', c => {
    caller(c);
    const {lines, limit, allocated} = creditOf(c, header(c, 'X-Account-Number'));
    return c.json({
      creditLimit: rand(limit),
      allocatedCredit: rand(allocated),
      unallocatedCredit: rand(limit - allocated),
      beneficiaries: lines.map(line => ({beneficiaryId: line.msisdn, price: rand(limitsOf(line).bill)})).reverse(),
    });
  })
  .get('/usageLimit', c => {
    const {bill, spend} = limitsOf(contractOf(c));
    return c.json({
      personalLimit: rand(spend),
      allocatedLimit: rand(bill),
      usedValue: rand(USED_CENTS),
      remainingValue: rand(spend - USED_CENTS),
    });
  })
  .post('/manageUsageLimit', async c => {
    const own = limitsOf(contractOf(c));
    const cents = await wantedCents(c);
    if (cents > own.bill) decline('A spend limit cannot be above the bill limit.');
    own.spend = cents;
    return c.json(changed('spend', cents));
  })
  .post('/manageCreditLimit', async c => {
    const line = contractOf(c);
    const own = limitsOf(line);
    const {limit, allocated} = creditOf(c, accountsOf(line).account);
    const cents = await wantedCents(c);
    // The number's own share is taken out before the new one is added: with a credit of 250,000
    // and two numbers at 50,000, one of them can go up to 200,000.
    if (allocated - own.bill + cents > limit) decline('The account does not have that much credit.');
    Object.assign(own, {bill: cents, spend: Math.min(own.spend, cents)});
    return c.json(changed('bill', cents), 201);
  });

/*
 * Answers for the balances, the wallet amount and the running bill of the caller's own number,
 * each computed from the line at the time of the request.
 */
import {endOfMonth} from 'date-fns/endOfMonth';
import {startOfMonth} from 'date-fns/startOfMonth';
import {unifiedBalances} from '../balances';
import {day, rand} from '../format';
import {header, ownLine, refuse, segmentOf, service} from '../http';
import {BILLING_SYSTEM} from './profile';

export const accounts = service()
  .get('/unifiedBalances', c => {
    segmentOf(c);
    return c.json(unifiedBalances(ownLine(c)));
  })
  .get('/kuvoBalance', c => c.json(rand(ownLine(c).walletCents)))
  .get('/upcomingBill', c => {
    const line = ownLine(c);
    header(c, 'X-Customer-System', BILLING_SYSTEM);
    // The bill below is for contracts only, so this refusal has to come before it.
    if (line.kind === 'prepaid') refuse(404, 'A prepaid number has no bill');
    // Both edges come from today's date, so the period covers the whole current month and its last
    // day is also the due date.
    const [first, last] = [startOfMonth, endOfMonth].map(edge => day(edge(Date.now())));
    return c.json({
      label: 'Bill so far',
      amount: rand(line.billCents),
      status: 'Not yet due',
      billingPeriod: `${first} - ${last}`,
      dueDate: last,
    });
  });

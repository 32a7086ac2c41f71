import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';
import {caller, header, ownLine, refuse, service, type Call} from '../http';
import {TRIBEO} from '../plans';
import {findLine, findUser} from '../state';
import type {Line} from '../state/lines';
import {slice} from '../state/slice';
import type {User} from '../state/users';

const PENDING_LIMIT = 5;
const MOBILE = /^27[6-8]\d{8}$/;

const newReferral = (referredMsisdn: string, status = 'PENDING', daysAgo = 0) => ({
  referredMsisdn,
  status,
  transactionDate: format(subDays(Date.now(), daysAgo), 'yyyy-MM-dd HH:mm:ss'),
});

type Referral = ReturnType<typeof newReferral>;

const earlier = (statuses: string[] = []) =>
  statuses.map((status, n) => newReferral(`${27_840_000_001 + n}`, status, n + 1));

const tribeoReferralsOf = slice((line: Line) => earlier(line.referrals));
const appReferralsOf = slice((user: User) => earlier(user.referrals));

const pendingOf = (referrals: Referral[]) => referrals.filter(({status}) => status === 'PENDING');
const isInvited = (referrals: Referral[], friend: string) =>
  pendingOf(referrals).some(row => row.referredMsisdn === friend);

function namedCaller(c: Call) {
  const user = caller(c);
  header(c, 'x-user-id', new RegExp(`\\|${user.id}$`));
  return user;
}

export const rewards = service()
  .post('/rewardsECheck', c => {
    header(c, 'X-Customer-Id', /^27\d{9}$/);
    return c.json({statusMessage: 'Success'});
  })
  .get('/tribeo/referrals', c => c.json({data: tribeoReferralsOf(ownLine(c))}))
  .post('/tribeo/refer/:friend', c => {
    const line = ownLine(c);
    const friend = c.req.param('friend');
    const referrals = tribeoReferralsOf(line);
    const decline = (message: string) => refuse(400, {status: 'error', message, iconName: 'fault'});
    if (line.plan.id !== TRIBEO.id) decline('Only Tribeo customers can refer a friend.');
    if (!MOBILE.test(friend)) decline('This number cannot be referred.');
    if (findLine(c.var.state, friend)?.plan.id === TRIBEO.id) decline('This number is already on Tribeo.');
    if (isInvited(referrals, friend)) decline('You have already referred this number.');
    if (pendingOf(referrals).length >= PENDING_LIMIT) decline('Five of your referrals are still waiting.');
    referrals.unshift(newReferral(friend));
    const data = {message: 'You both get 1 GB Socivo once your friend joins.', transactionId: `R${referrals.length}`};
    return c.json({status: 'success', message: 'Your invite is on its way.', data});
  })
  .get('/referrallist', c => {
    const referrals = appReferralsOf(namedCaller(c));
    return c.json({referrals, total: referrals.length});
  })
  .post('/appReferral', c => {
    const referrals = appReferralsOf(namedCaller(c));
    const friend = header(c, 'x-customer-id', MOBILE);
    const declined = (errorReasonIfAny: string) => ({status: 'No', icon: 'Fault', errorReasonIfAny});
    // A refusal comes under either status.
    if (findUser(c.var.state, friend)) return c.json(declined('This number already uses the Orvane App.'));
    if (isInvited(referrals, friend)) refuse(409, declined('You have already invited this number.'));
    referrals.unshift(newReferral(friend));
    return c.json({status: 'Yes', icon: 'MultipleUsers', errorReasonIfAny: 'Your friend has been invited.'});
  });

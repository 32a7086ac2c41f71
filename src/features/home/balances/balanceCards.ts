import type {DashboardRecord, MainBalance, UpcomingBill} from '@/core/api/records/balance';
import type {Money} from '@/core/api/records/money';
import {parseIsPrepaid, parseIsUncapped, parseIsZeroBalance} from '@/core/format/balances';
import {centsOf, plainRand, UNKNOWN, writtenAmount, writtenRand} from '@/core/format/money';
import {formatNumberWithSpaces} from '@/core/format/numbers';
import {lower, textOf} from '@/core/format/values';
import {isEmpty, recordsOf} from '@/core/helpers/json';
import type {IRoutes, IRoutesStack} from '@/core/navigation/routeNames';
import {lookUp} from '@/design-tokens/lookUp';
import {NO_TIME_LEFT} from '../hotSpot/useCountdown';

export type BalanceCard = {
  id: string;
  iconName?: string;
  /** Also decides the card's place. */
  heading: string;
  amount: string;
  indicator?: 'Low' | 'Due' | 'ON' | 'OFF';
  indicatorColor?: string;
  /** "Buy" when absent. */
  buttonText?: string;
  /** Where the card leads. Without a stack it shows no details. */
  navStack?: IRoutesStack;
  navScreen?: IRoutes;
  navParams?: object;
  /** Where its button leads. Without a stack it shows none. */
  buttonNavStack?: IRoutesStack;
  buttonNavScreen?: IRoutes;
  buttonNavParams?: object;
  /** An advance that must be repaid before the next: pressing the card asks for this amount. */
  amountToSettle?: string;
};

type Target = [stack: IRoutesStack, screen: IRoutes, params?: object];

const RED = '#DB0316';
const GREEN = '#00C851';

const BEARERS = {
  Data: {currentIndex: 0, buyScreen: 'BuyDataScreen'},
  Airtime: {currentIndex: 1, buyScreen: 'BuyAirtimeScreen'},
  Voice: {currentIndex: 2, buyScreen: 'BuyVoiceScreen'},
  SMS: {currentIndex: 3, buyScreen: 'BuySmsScreen'},
} as const;
const OTHER_BEARER_INDEX = 4;

const ORDERS = {
  prepaid: ['Kreda', 'Airtime', 'Data', 'Voice', 'HelvoBucks', 'SMS', 'Kuvo'],
  broadband: ['Data', 'Airtime', 'Voice', 'SMS', 'Bill so far', 'HelvoBucks', 'Kuvo'],
  contract: ['Airtime', 'Data', 'Voice', 'SMS', 'Bill so far', 'HelvoBucks', 'Kuvo'],
};

const named = (name: string) => ({id: name, iconName: name, heading: name});

const leadsTo = (...[navStack, navScreen, navParams]: Target) => ({navStack, navScreen, navParams});

const buttonLeadsTo = (...[buttonNavStack, buttonNavScreen, buttonNavParams]: Target) => ({
  buttonNavStack,
  buttonNavScreen,
  buttonNavParams,
});

function advanceCard(dashboard: DashboardRecord, msisdn: string): BalanceCard | undefined {
  const {creditScore, amountDue, loanableAmount} = dashboard.unifiedBalances?.loanBalance ?? {};
  const status = creditScore?.status;
  if (status !== 'ELIGIBLE' && status !== 'NE_LOAN' && status !== 'NE_TCL_REACHED') return undefined;

  const due = plainRand(amountDue);
  const isOwing = isAboveZero(amountDue);
  const isUsedUp = Number(centsOf(amountDue)) >= Number(centsOf(loanableAmount));
  const target: Target = ['BuyStack', 'BuyKredaScreen', {msisdn}];
  const card = {...named('Kreda'), ...leadsTo(...target), amountToSettle: isOwing && isUsedUp ? due : undefined};
  if (status === 'ELIGIBLE') {
    return {...card, amount: plainRand(loanableAmount), ...buttonLeadsTo(...target)};
  }

  const params = {bundleType: 'Airtime', isKreda: false, isKredaOverdue: true, outstandingAmount: due};
  return {
    ...card,
    amount: due,
    indicator: 'Due',
    buttonText: 'Settle',
    ...(isOwing && buttonLeadsTo('BuyStack', 'BuyAirtimeScreen', params)),
  };
}

const isAboveZero = (amount?: Money) => Number(centsOf(amount)) > 0;

const isData = (balance: MainBalance) => lower(balance.balanceType) === 'data';

function amountOf(balance: MainBalance) {
  const written = writtenAmount(balance.totalRemaining);
  if (/unlimited/i.test(written)) return 'Unlimited';
  const text = balance.name === 'SMS' ? written : written.replace('.00', '');
  if (isData(balance) && parseIsUncapped(balance)) return parseIsZeroBalance(balance) ? text : 'Uncapped';
  return text;
}

function mainBalanceCard(record: MainBalance, {lowAirtimeBalance, lowDataBalance}: DashboardRecord): BalanceCard {
  const balance = {...record, name: record.name || record.balanceType};
  const bearer = lookUp(BEARERS, balance.name);
  const amount = amountOf(balance);
  const isEndless = amount === 'Unlimited' || amount === 'Uncapped';
  const isLow = balance.balanceType === 'Airtime' ? lowAirtimeBalance : isData(balance) && lowDataBalance;
  const currentIndex = bearer?.currentIndex ?? OTHER_BEARER_INDEX;

  return {
    ...named(textOf(balance.name)),
    iconName: balance.iconName,
    amount,
    indicator: isLow === true && amount !== UNKNOWN ? 'Low' : undefined,
    ...leadsTo('BalancesStack', 'BalancesScreen', {currentIndex}),
    ...(bearer && !isEndless && buttonLeadsTo('BuyStack', bearer.buyScreen)),
  };
}

function loyaltyCard({helvoBucksBalance: points, subscriber}: DashboardRecord): BalanceCard | undefined {
  if (!points || textOf(subscriber?.pricePlan?.name).includes('Plexano')) return undefined;
  const isRegistered = points.registrationStatus === 'Registered' || points.registrationStatus === 'Enrolled';
  const isNoMember = !isRegistered && textOf(points.registrationStatus) !== '';
  const count = formatNumberWithSpaces(points.totalPointsBalance) || (isNoMember ? '0' : '');
  return {
    ...named('HelvoBucks'),
    amount: count ? `HB ${count}` : UNKNOWN,
    buttonText: isRegistered ? 'Redeem' : 'Register',
    ...leadsTo('RewardsStack', 'HelvoBucksScreen'),
    ...buttonLeadsTo('RewardsStack', isRegistered ? 'HelvoBucksBundleScreen' : 'HelvoBucksScreen'),
  };
}

const billingTab = (index: string): Target => ['AccountManagementStack', 'AccountManagementScreen', {index}];

/** Shows the bill that is building up. What is due, and can be paid, is that of the months before. */
function billCard({amount}: UpcomingBill, amountDue?: Money): BalanceCard {
  return {
    id: 'BillSoFar',
    iconName: 'billSoFar',
    heading: 'Bill so far',
    amount: writtenRand(amount),
    buttonText: 'Pay',
    ...leadsTo(...billingTab('Current')),
    ...(isAboveZero(amountDue) && buttonLeadsTo(...billingTab('Bill due'))),
  };
}

function walletCard({kuvoBalance}: DashboardRecord): BalanceCard | undefined {
  if (!kuvoBalance) return undefined;
  const wallets = kuvoBalance.data?.balance;
  const [wallet] = recordsOf(wallets);
  return {...named('Kuvo'), amount: wallets && isEmpty(wallets) ? 'R0' : plainRand(wallet?.kuvoBalanceData?.balance)};
}

function orderOf({kyc, subscriber}: DashboardRecord) {
  if (parseIsPrepaid(kyc)) return ORDERS.prepaid;
  return /CBU (FW|MBB)/.test(textOf(subscriber?.pricePlanSuite)) ? ORDERS.broadband : ORDERS.contract;
}

type Extras = {msisdn: string; bill?: UpcomingBill | null; amountDue?: Money; hidesAdvance?: boolean};

/** The cards of a dashboard in the order of the subscriber's kind of plan. Headings that it does not know come last. */
export function balanceCardsOf(
  dashboard: DashboardRecord,
  {msisdn, bill, amountDue, hidesAdvance}: Extras,
): BalanceCard[] {
  const order = orderOf(dashboard);
  const placeOf = ({heading}: BalanceCard) => (order.includes(heading) ? order.indexOf(heading) : order.length);
  const cards = [
    hidesAdvance ? undefined : advanceCard(dashboard, msisdn),
    ...recordsOf(dashboard.unifiedBalances?.mainBalances).map(balance => mainBalanceCard(balance, dashboard)),
    loyaltyCard(dashboard),
    bill && !parseIsPrepaid(dashboard.kyc) ? billCard(bill, amountDue) : undefined,
    walletCard(dashboard),
  ];
  return cards.filter(card => card !== undefined).sort((one, other) => placeOf(one) - placeOf(other));
}

/** Adds the hot-spot card: in front while it is in use, else behind, and never alone. */
export function withHotSpotCard(cards: BalanceCard[], isActive: boolean, timeLeft: string): BalanceCard[] {
  if (cards.length === 0) return cards;
  const isRunning = timeLeft !== NO_TIME_LEFT;
  const target: Target = ['SpotloStack', 'WebviewScreen'];
  const card: BalanceCard = {
    ...named('Spotlo'),
    amount: timeLeft,
    indicator: isActive ? 'ON' : 'OFF',
    indicatorColor: isActive ? GREEN : RED,
    ...leadsTo(...target),
    ...(!isRunning && buttonLeadsTo(...target)),
  };
  return isActive || isRunning ? [card, ...cards] : [...cards, card];
}

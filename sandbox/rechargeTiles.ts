/*
 * Makes menu tiles that open one recharge screen with differing parameters, so that each of its
 * modes can be reached by hand. Any line but the one chosen number gets an empty list.
 */
import type {Line} from './state/lines';

const OTHER = '27830000051';

/**
 * The third value is handed to the screen unchanged as `nav_params`. A tile's id comes from its
 * position, starting at `recharge-0`, so a mode put in the middle renumbers those after it.
 */
const modes: [title: string, icon: string, params: object][] = [
  ['All bundles', 'data', {}],
  ['Data bundles', 'data', {bundleType: 'Data'}],
  ['Social bundles', 'social', {bundleType: 'Lifestyle'}],
  ['Airtime', 'airtime', {bundleType: 'Airtime'}],
  ['Settle Kreda', 'kreda', {bundleType: 'Airtime', isKredaOverdue: true, outstandingAmount: 'R21,00'}],
  ['Voucher', 'voucher', {bundleType: 'Voucher'}],
  ['Kreda', 'kreda', {bundleType: 'Data', isKreda: true}],
  ['Roam in Kenya', 'roaming', {bundleType: 'Data', isRoaming: true, code: 'KE', country: 'Kenya'}],
  ['Group bundles', 'data', {bundleType: 'Data', isSharwell: true}],
  ['Favourite', 'star', {bundleType: 'Data', instantRechargeAdd: true, instantRechargeAddIsNew: true}],
  ['For a friend', 'user', {bundleType: 'Data', someoneelse: true, msisdn: OTHER}],
  ['For a contact', 'user', {bundleType: 'Data', rechargeNumber: {name: '', phoneNumbers: {number: OTHER}}}],
];

/** One subscriber's More tab leads to the older recharge screen in each of its modes. */
export const rechargeTiles = ({msisdn}: Line) =>
  (msisdn === '27830000050' ? modes : []).map(([title, icon, nav_params], index) => ({
    id: `recharge-${index}`,
    title,
    icon,
    nav_stack: 'RechargeStack',
    nav_screen: 'RechargeScreen',
    nav_params,
  }));

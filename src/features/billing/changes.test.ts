import {row, testChanges} from '@test/changes';
import {format} from 'date-fns/format';
import {subMonths} from 'date-fns/subMonths';
import {flipOption, mailDocument, setBillLimit, setSpendLimit} from './changes';
import {SECTIONS} from './outOfBundle/sections';

const msisdn = '27830000171';
const option = {bundleType: 'Data', serviceOptionId: 'data'};
const [outOfBundle, alerts] = SECTIONS;
const flip = {isOn: true, segment: 'CBU'} as const;

const request = {
  name: 'Nandi',
  email: 'nandi@example.com',
  customerBillId: `statement-BA0000171-${format(subMonths(Date.now(), 1), 'yyyyMM')}`,
  billMonth: 'May 2026',
  documentType: 'statement',
};

testChanges({
  'a spend limit': row(setSpendLimit, {msisdn, thresholdLimit: 250}, 'manageUsageLimit', 'holder'),
  'a bill limit': row(setBillLimit, {msisdn, thresholdLimit: 750}, 'manageCreditLimit', 'holder'),
  'a document by e-mail': row(mailDocument, {msisdn, request}, 'sendEmail', 'holder'),
  'out-of-bundle use': row(flipOption(outOfBundle!, msisdn, option), flip, 'oob/manageUsageStatus', 'holder'),
  'a usage alert': row(flipOption(alerts!, msisdn, option), flip, 'oob/manageStatus', 'holder'),
});

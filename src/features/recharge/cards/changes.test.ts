import {row, testChanges} from '@test/changes';
import type {SavedCard} from '@/core/api/records/billing';
import {deletePaymentCard} from './changes';

const card: SavedCard = {cardTokenisedValue: 'token', cardNumber: '************4242', cardIssuer: 'Visa'};

testChanges({
  'deleting a card': row(deletePaymentCard, {msisdn: '27830000001', ppid: '', card}, 'deleteCard', 'prepaid'),
});

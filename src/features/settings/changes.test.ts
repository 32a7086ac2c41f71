import {row, testChanges} from '@test/changes';
import {
  changeDisplayName,
  changePicture,
  deregisterFromSupport,
  registerForSupport,
  setConsent,
  switchRoaming,
} from './changes';

const [msisdn, traveller] = ['27830000001', '27830000152'];
const promotions = {title: 'Promotions', ApiTitle: 'Promotions', description: '', status: false};
const fullRoaming = {id: 1, value: 'FULL'};

testChanges({
  'giving a consent': row(setConsent(promotions), {msisdn, status: true}, 'manageConsent', 'prepaid'),
  'changing the display name': row(changeDisplayName, {displayName: 'Ann'}, 'updateUser', 'prepaid'),
  'changing the picture': row(
    changePicture,
    {picture: {path: 'file:///me.jpg', mime: 'image/jpeg'}},
    'upload',
    'prepaid',
  ),
  'registering a disability': row(
    registerForSupport,
    {msisdn, request: {contactMethod: `a@b.example|${msisdn}`}},
    'registerDisability',
    'prepaid',
  ),
  'deregistering a disability': row(
    deregisterFromSupport,
    {msisdn, request: {contactMethod: '', reason: 'Moved'}},
    'deregisterDisability',
    'prepaid',
  ),
  'switching roaming': row(
    switchRoaming,
    {msisdn: traveller, type: fullRoaming, isWanted: true},
    'activateRoaming',
    'traveller',
  ),
});

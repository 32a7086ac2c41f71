import {operationAddress} from '@/core/gateway/addresses';
import {plainRequest} from '@/core/gateway/request';
import {log} from '@/core/log';
import {appStorage} from '@/core/storage/appStorage';
import {STORAGE_KEY} from '@/core/storage/keys';

const key = STORAGE_KEY.REWARDS_ECHECK;

/** Tells the rewards service of a user who is new on this phone. The login leaves a mark, good for one attempt. */
export async function rewardsECheck(msisdn: string) {
  if ((await appStorage({key, type: 'getItem'})) !== 'setRewardsECheck') return;
  await appStorage({key, type: 'setItem', value: null});
  try {
    const {status} = await plainRequest({
      method: 'post',
      url: operationAddress('BASE_URL_REWARDS', 'rewardsECheck'),
      headers: {Accept: 'application/json', 'X-Customer-Id': msisdn},
    });
    log.info('rewardsECheck:', status);
  } catch (error) {
    log.info('rewardsECheck error:', error);
  }
}

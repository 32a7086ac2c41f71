import {header, service} from '../http';

export const rewards = service().post('/rewardsECheck', c => {
  header(c, 'X-Customer-Id', /^27\d{9}$/);
  return c.json({statusMessage: 'Success'});
});

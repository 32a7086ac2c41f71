import {body, gatewayHeaders, service} from '../http';
import {keys} from '../keys';

/** Events are only received: the journal is where they can be read. */
export const telemetry = service().post('/events', async c => {
  gatewayHeaders(c, keys.telemetry);
  await body<{activity: string; client: object}>(c, 'activity', 'client');
  return c.json({statusMessage: 'Accepted'}, 202);
});

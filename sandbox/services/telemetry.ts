import {body, gatewayHeaders, service} from '../http';
import {keys} from '../keys';

type Event = {activity: string; client: {clientDeviceInfo?: {model?: string}}};

/** Events can be read in the journal. Only the device's model is kept, which a real network would know by itself. */
export const telemetry = service().post('/events', async c => {
  gatewayHeaders(c, keys.telemetry);
  const {client} = await body<Event>(c, 'activity', 'client');
  c.var.state.reportedModel = client.clientDeviceInfo?.model || c.var.state.reportedModel;
  return c.json({statusMessage: 'Accepted'}, 202);
});

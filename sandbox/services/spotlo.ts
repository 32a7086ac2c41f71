import {caller, header, service} from '../http';
import {keys} from '../keys';
import {findLine} from '../state';

export const spotlo = service().get('/v1/spotlo/validate-price-plan', c => {
  const line = findLine(c.var.state, caller(c, keys.spotlo).defaults.CBU);
  header(c, 'correlationid', /^\d+$/);
  header(c, 'x-country-code', 'ZAF');
  return c.json({message: {status: (line?.hotspotUntil ?? 0) > Date.now() ? 'ACTIVE' : 'INACTIVE'}});
});

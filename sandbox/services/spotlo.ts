import {body, caller, header, refuse, service, type Call} from '../http';
import {keys} from '../keys';
import {findLine} from '../state';

function partnerCaller(c: Call) {
  header(c, 'correlationid', /^\d+$/);
  header(c, 'x-country-code', 'ZAF');
  return caller(c, keys.spotlo);
}

export const spotlo = service()
  .get('/v1/spotlo/validate-price-plan', c => {
    const line = findLine(c.var.state, partnerCaller(c).defaults.CBU);
    return c.json({message: {status: (line?.hotspotUntil ?? 0) > Date.now() ? 'ACTIVE' : 'INACTIVE'}});
  })
  .post('/resource', async c => {
    const user = partnerCaller(c);
    const {msisdn} = await body<{msisdn: string}>(c, 'msisdn');
    if (!user.numbers.includes(msisdn)) refuse(403, 'This number is not linked to the caller');
    return c.json({message: {model: findLine(c.var.state, msisdn)?.handset ?? c.var.state.reportedModel}});
  });

import {body, caller, complain, header, refuse, service, type Call} from '../http';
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
  .get('/v1/spotlo/personalised-offers', c => {
    header(c, 'correlationid', /^\d+$/);
    if (c.req.header('x-country-code')) complain('This call takes no country code');
    if (!c.req.query('transactionId') || c.req.query('offerType') !== 'myLocavaWifiOffers')
      complain('The transaction or the offer type is missing');
    const line = findLine(c.var.state, caller(c, keys.spotlo).defaults.CBU);
    // Whoever has had a hot-spot period lives in a zone.
    const offerIds = line?.hotspotUntil ? ['4001', '5123', '5120'] : ['4001'];
    return c.json({personalisedOffers: offerIds.map(offerId => ({offerId}))});
  })
  .post('/resource', async c => {
    const user = partnerCaller(c);
    const {msisdn} = await body<{msisdn: string}>(c, 'msisdn');
    if (!user.numbers.includes(msisdn)) refuse(403, 'This number is not linked to the caller');
    return c.json({message: {model: findLine(c.var.state, msisdn)?.handset ?? c.var.state.reportedModel}});
  });

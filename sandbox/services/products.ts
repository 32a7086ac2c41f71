import {catalogueBundle, olderBearerGroups, products as all} from '../catalogue';
import {caller, header, originOf, ownLine, refuse, service} from '../http';
import {newerCatalogue, promotionCatalogue} from '../newerCatalogue';
import {findRecipient} from '../state/recipients';

const regular = all.filter(product => !product.deal);
const offers = all.filter(product => product.deal);
const recommendedDeals = offers.filter(({group}) => !group).map(catalogueBundle);

export const products = service()
  .get('/catalogue', c => {
    caller(c);
    const line = findRecipient(c.var.state, header(c, 'X-Customer-Id', /^27\d{9}$/)) ?? refuse(404, 'Unknown number');
    const version = header(c, 'X-API-VERSION', /^[235]$/);
    const promo = c.req.query('promo');
    if (version === '5') return c.json(promo ? promotionCatalogue(promo) : newerCatalogue(line));
    if (version === '2') return c.json(olderBearerGroups(regular));
    return c.json({
      airtimeAndBundles: olderBearerGroups(regular),
      offersForYou: olderBearerGroups(offers),
      recommendedDeals,
    });
  })
  .get('/summerCampaign', c => {
    const entries = ownLine(c).kind === 'prepaid' ? 3 : 0;
    return c.json({entries, winner: false, optIn: false, campaignUrl: `${originOf(c)}/pages/site/summer`});
  });

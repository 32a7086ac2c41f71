import {bearerGroups, catalogueBundle, olderBearerGroups, products as all} from '../catalogue';
import {anyLine, header, originOf, ownLine, service} from '../http';

const regular = all.filter(product => !product.deal);
const offers = all.filter(product => product.deal);
const recommendedDeals = offers.map(catalogueBundle);

export const products = service()
  .get('/catalogue', c => {
    anyLine(c);
    const version = header(c, 'X-API-VERSION', /^[235]$/);
    if (version === '2') return c.json(olderBearerGroups(regular));
    const groups = version === '3' ? olderBearerGroups : bearerGroups;
    if (version === '5' && c.req.query('promo')) return c.json({bundles: groups(offers)});
    return c.json({airtimeAndBundles: groups(regular), offersForYou: groups(offers), recommendedDeals});
  })
  .get('/summerCampaign', c => {
    const entries = ownLine(c).kind === 'prepaid' ? 3 : 0;
    return c.json({entries, winner: false, optIn: false, campaignUrl: `${originOf(c)}/pages/site/summer`});
  });

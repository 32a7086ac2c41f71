/*
 * Answers with the product catalogue for a number, in the shape that the requested API version
 * expects, and with the state of the summer campaign.
 */
import {caller, header, originOf, ownLine, refuse, service} from '../http';
import {newerCatalogue, promotionCatalogue} from '../newerCatalogue';
import {olderCatalogue, oldestCatalogue} from '../olderCatalogue';
import {findRecipient} from '../state/recipients';
import {isWinner} from './gifts';

export const products = service()
  .get('/catalogue', c => {
    caller(c);
    // The number is looked up with findRecipient and not ownLine, which the campaign route uses.
    const line = findRecipient(c.var.state, header(c, 'X-Customer-Id', /^27\d{9}$/)) ?? refuse(404, 'Unknown number');
    const version = header(c, 'X-API-VERSION', /^[235]$/);
    const promo = c.req.query('promo');
    // A promo counts for version 5 alone, and its catalogue does not depend on the line. Versions
    // 2 and 3 ignore it.
    if (version === '5') return c.json(promo ? promotionCatalogue(promo) : newerCatalogue(line));
    return c.json(version === '2' ? oldestCatalogue(line) : olderCatalogue(line));
  })
  .get('/summerCampaign', c => {
    const entries = ownLine(c).kind === 'prepaid' ? 3 : 0;
    return c.json({
      entries,
      winner: isWinner(ownLine(c)),
      optIn: false,
      campaignUrl: `${originOf(c)}/pages/site/summer`,
    });
  });

/*
 * Hands out a token against Basic credentials and accepts a lead only with that token as its
 * bearer, both after a check of the two headers.
 */
import {bearerOf, body, header, refuse, service} from '../http';
import {keys} from '../keys';
import {readToken, signToken} from '../tokens';

/** The lead service knows nothing of the user's tokens: Basic credentials buy a token of its own. */
export const leads = service()
  .use((c, next) => {
    header(c, 'transactionId', /^\d+$/);
    header(c, 'sourceIdentifier', keys.sourceIdentifier);
    return next();
  })
  .get('/authenticate/NVOrvaneApp/:transactionId/NVOrvaneApp', c => {
    if (c.req.header('Authorization') !== `Basic ${btoa(keys.basic)}`) refuse(401, 'Wrong credentials');
    // The word leads has to match the one that the POST below reads, or the token would be
    // refused.
    return c.json({token: signToken(c.var.state, 'leads', {sub: c.req.param('transactionId')})});
  })
  .post('/lead-management', async c => {
    if (!readToken(c.var.state, 'leads', bearerOf(c.req.header('Authorization')))) refuse(401, 'Wrong lead token');
    await body<{customerContactNumber: string; leadType: string}>(c, 'customerContactNumber', 'leadType');
    return c.json({statusCode: 0});
  });

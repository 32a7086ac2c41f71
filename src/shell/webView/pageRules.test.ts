import {originOf} from '@/platform/webView/origin';
import {afterPageChange, readPageRequest} from './pageRules';

const GAMES = 'games.example';
const game = {url: 'https://games.example/play'};

test.each([
  ['{"status":"payment completed","note":"close-spotlo"}', {}, 'home'],
  ['Console log: {"status":"clearsession"}', {}, 'log'],
  ['{"action":"back"}', game, 'home'],
  ['{"action":"buyBundles","status":"clearsession"}', game, 'buyBundles'],
  ['{"action":"jump","status":"over"}', game, 'back'],
  ['{"action":"buyBundles"}', {url: 'https://shop.example'}, undefined],
  ['{"status":"Payment Completed"}', {}, 'paid'],
  ['{"status":"payment reserved"}', {source: 'outstandingBill'}, 'billPaid'],
  ['{"status":"payment completed"}', {source: 'outstandingBill', purchase_type: 'Plexano'}, 'plexanoPaid'],
  ['{"status":"ClearSession"}', {}, 'signOut'],
  ['{"status":{"toString":1}}', {}, undefined],
  ['{"status":["payment completed"]}', {}, undefined],
  ['{"status":404}', {}, 'back'],
  ['{"status":"","next":"?activeState=linking&status=success&"}', {}, undefined],
  ['https://id.example/done?status=success&activeState=linking&status=error', {}, 'numberLinked'],
  ['?activeState=changePin&status=cancel', {}, 'back'],
  ['?activeState=changePin&status=success', {}, undefined],
  ['status: broken {', game, undefined],
  ['null', game, undefined],
  ['', {}, undefined],
])('the text %s with %j asks for %s', (text, params, request) =>
  expect(readPageRequest(text, params, GAMES)).toBe(request),
);

test('without a games host no page counts as a game', () => {
  expect(readPageRequest('{"action":"back"}', game, '')).toBeUndefined();
});

const start = {showNavbar: true, isSuccess: false, isPaid: false, isGame: false};
const after = (...addresses: string[]) =>
  addresses.reduce((visit, address) => afterPageChange(visit, address, {}, GAMES), start);

test.each([
  ['https://a.example/viduzizu/', true],
  ['https://a.example/viduzizu/?step=1', true],
  ['https://a.example/viduzizu/step', false],
  ['https://a.example/orvanepay/card', false],
  ['https://a.example/orvanepay/info', true],
  ['https://games.example/play', false],
  ['https://games.example/twinzo', true],
])('the top bar on %s: %s', (address, isShown) => expect(after(address).showNavbar).toBe(isShown));

test('a success and the game look outlast their page', () => {
  expect(after('https://a.example/twinzo?result=success', 'https://a.example/')).toMatchObject({
    isSuccess: true,
    isGame: true,
  });
});

test.each([
  ['https://pay.example/success?next=https%3A%2F%2Fshop.example', true],
  ['https://pay.example/?order=1#/result?status=success', true],
  ['https://pay.example/?successUrl=https%3A%2F%2Fshop.example%2Fsuccess&order=1', false],
  ['https://pay.example/?next=https://shop.example/done?status=success', false],
])('on %s something has been paid: %s', (address, isPaid) => expect(after(address).isPaid).toBe(isPaid));

test.each([
  ['HTTPS://Spot.example:443/a?b', 'https://spot.example'],
  ['https://spot.example:8443', 'https://spot.example:8443'],
  ['https://spot.example@evil.example/', 'https://evil.example'],
  ['https://evil.example\\@spot.example/', 'https://evil.example'],
  ['javascript://spot.example/%0Aalert(1)', undefined],
])('the origin of %s is %s', (address, origin) => expect(originOf(address)).toBe(origin));

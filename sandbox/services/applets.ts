/*
 * Lays out the app's menu as data: each tile names either a native screen or a web page to open.
 * The tile lists are built per request from the caller's line, so its kind, role, plan and sharing
 * groups decide which optional tiles appear. Addresses are derived from the origin of the request.
 * Promotions and banners are fixed lists, and the banner pictures are drawn here as SVG, matched
 * to the banners by id.
 */
import {anyLine, header, originOf, ownLine, segmentOf, service} from '../http';
import {keys} from '../keys';
import {rechargeTiles} from '../rechargeTiles';
import type {State} from '../state';
import type {Line} from '../state/lines';
import {groupRole} from './sharing';
import {hasVoiceShare} from './voiceShare';

const screen = (id: string, title: string, icon: string, nav_stack: string, nav_screen: string) => ({
  id,
  title,
  icon,
  nav_stack,
  nav_screen,
});

/**
 * A web tile goes to the one generic web view screen, so the title is repeated in nav_params
 * besides labelling the tile itself.
 */
const webPage = (id: string, title: string, icon: string, pwa_url: string) => ({
  id,
  title,
  icon,
  pwa_url,
  nav_screen: 'WebviewScreen',
  nav_params: {title},
});

/**
 * A prepaid line gets neither of the two billing tiles, and only a 'corporate-enduser' gets the
 * enterprise tile. The empty arrays spread to nothing, which keeps the order of the other tiles
 * fixed.
 */
const accountTiles = ({kind, role}: Line) => [
  screen('balances', 'Balances', 'balances', 'BalancesStack', 'BalancesScreen'),
  screen('linked-numbers', 'Linked numbers', 'linkednumbers', 'SettingsStack', 'LinkedNumbersScreen'),
  screen('plans', 'My plan', 'plans', 'ProductsStack', 'ProductsScreen'),
  ...(kind === 'prepaid'
    ? []
    : [
        screen('my-bill', 'My bill', 'mybill', 'AccountManagementStack', 'AccountManagementScreen'),
        screen('manage-limits', 'Manage limits', 'managelimits', 'AccountManagementStack', 'AccountManagementScreen'),
      ]),
  screen('roaming', 'Roaming', 'roamingaccount', 'RoamingStack', 'RoamingScreen'),
  ...(role === 'corporate-enduser'
    ? [screen('enterprise', 'Enterprise sharing', 'sharemydata', 'EnterpriseStack', 'EnterpriseScreen')]
    : []),
  // Both designs are sent; the app keeps the one that its configuration selects.
  screen('data-share', 'Share my data', 'sharemydata', 'SettingsStack', 'DataShareScreen'),
  screen('new-data-share', 'Share my data', 'sharemydata', 'DataShareStack', 'NewDataShareScreen'),
  screen('subscriptions', 'Subscriptions', 'subscriptions', 'SettingsStack', 'SubscriptionScreen'),
  screen('cards', 'Manage cards', 'managecards', 'SettingsStack', 'PaymethodsScreen'),
];

function sharingTiles(state: State, line: Line) {
  const {isSharwellMaster, isSharwellMember} = groupRole(state, line);
  // A master gets the managing screen even if the line is also a member. The subscriber screen is
  // also chosen for a line with neither role, but then the tile is left out below.
  const group = isSharwellMaster ? 'SharwellScreen' : 'SharwellSubscriberScreen';
  return [
    isSharwellMaster || isSharwellMember ? [screen('sharwell', 'Sharwell', 'sharwell', 'SharwellStack', group)] : [],
    hasVoiceShare(state, line)
      ? [screen('voice-share', 'VoiceShare', 'sharemyvoice', 'VoiceShareStack', 'VoiceShareScreen')]
      : [],
  ].flat();
}

/**
 * Here the argument is the root of all pages, whereas moreTiles takes the site below it. The
 * referral tile depends on the text of the plan name, so renaming a plan can add or remove it.
 */
const discoverTiles = (pages: string, {plan}: Line) => [
  screen('gifts', 'Gifts', 'gift', 'RewardsStack', 'GiftScreen'),
  screen('helvobucks', 'HelvoBucks', 'helvobucks', 'RewardsStack', 'HelvoBucksScreen'),
  screen('kilomark', 'Kilomark', 'star', 'OrvaneCampaignsStack', 'KilomarkCampaignScreen'),
  screen('spotlo', 'Spotlo', 'spotlo', 'SpotloStack', 'WebviewScreen'),
  screen('arcade', 'Arcade', 'arcade', 'ArcadeGameStack', 'WebviewScreen'),
  {...webPage('spinbo', 'Spinbo', 'spinbo', `${pages}/twinzo`), subtitle: 'Spin to win'},
  screen('insurance', 'Device insurance', 'insurance', 'InsuranceStack', 'InsuranceHomeScreen'),
  webPage('shop', 'Shop', 'shop', `${pages}/site/shop`),
  screen('share-the-app', 'Share the app', 'sharetheorvaneapp', 'SettingsStack', 'ShareTheApp'),
  ...(plan.name.includes('Tribeo')
    ? [screen('refer', 'Refer a friend', 'multipleusers', 'ReferAFriendStack', 'ReferAFriend')]
    : []),
];

const moreTiles = (site: string) => [
  screen('pin', 'Password & security', 'user', 'SettingsStack', 'PasswordAndSecurityScreen'),
  screen('change-pin', 'Change PIN', 'passwordvisible', 'SettingsStack', 'ChangePinScreen'),
  screen('theme', 'App theme', 'apps', 'SettingsStack', 'AppThemeScreen'),
  screen('contact', 'Contact us', 'contactus', 'SettingsStack', 'ContactUsScreen'),
  screen('feedback', 'App feedback', 'star', 'SettingsStack', 'FeedBackScreen'),
  webPage('stores', 'Find a store', 'findastore', `${site}/stores`),
  webPage('help', 'Help', 'question', `${site}/help`),
  webPage('terms', 'Ts & Cs', 'tsandcs', `${site}/terms-and-conditions`),
  {id: 'web-site', title: 'Visit Orvane', icon: 'visitorvane', pwa_url: site, open_external_browser: true},
];

/**
 * Lines of the 'CBU' segment get this list and others an empty one. The icon also picks the
 * screen: 'data' opens Data and any other icon opens Voice, so a promotion of a third kind needs a
 * change in the mapping.
 */
const promotions = [
  {id: 'weekend', title: 'Weekend data', subtitle: '2GB for the weekend', value: 'R29', icon: 'data'},
  {id: 'talk', title: 'Talk more', subtitle: '120 minutes for 7 days', value: 'R45', icon: 'voice'},
].map(tile => ({
  ...tile,
  type: 'promo',
  promo_name: tile.id,
  screen_name: tile.icon === 'data' ? 'Data' : 'Voice',
  nav_stack: 'BuyStack',
  nav_screen: 'BuyDynamicScreen',
}));

/**
 * The keys must equal the ids of the banners below, because a banner's picture address is made
 * from its id. A new banner without colours here would point to a picture that answers 404.
 */
const bannerColours: Record<string, string[]> = {data: ['#082838', '#03669a'], roaming: ['#2b1640', '#86035f']};

function bannerPicture([from, to]: string[]) {
  // The circles are centred on the bottom right corner of the 640 by 360 picture, so only a
  // quarter of each is visible. They fade outwards: radius 70 has opacity 1, 130 has 0.74, 190 has
  // 0.48 and 250 about 0.22.
  const arcs = [70, 130, 190, 250].map(
    (radius, index) =>
      `<circle cx="640" cy="360" r="${radius}" fill="none" stroke="#ffcb05" stroke-width="26" opacity="${1 - index * 0.26}"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 360" width="640" height="360">
    <linearGradient id="ground"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="640" height="360" fill="url(#ground)"/>${arcs.join('')}</svg>`;
}

/** The tiles, promotions and banners that the server lays out for a number. */
export const applets = service()
  .get('/applets', c => {
    const line = ownLine(c, keys.configuration);
    segmentOf(c);
    header(c, 'X-PricePlan-Id', line.plan.id);
    // The origin comes from the request, so the links lead back to the address at which the client
    // reached the server.
    const pages = `${originOf(c)}/pages`;
    return c.json({
      applets: [...accountTiles(line), ...sharingTiles(c.var.state, line)],
      discover: discoverTiles(pages, line),
      more: [...moreTiles(`${pages}/site`), ...rechargeTiles(line)],
    });
  })
  .get('/applets/promos', c => c.json({applets: anyLine(c, keys.configuration).segment === 'CBU' ? promotions : []}))
  .get('/banners', c => {
    ownLine(c, keys.configuration);
    const banners = [
      {...screen('data', 'Double your data', 'data', 'BuyStack', 'BuyDataScreen'), subtitle: 'On all weekly bundles'},
      {...screen('roaming', 'Going away?', 'roaming', 'RoamingStack', 'RoamingScreen'), subtitle: 'Roam for less'},
    ];
    // The path must match the place where this service is mounted, since the picture route below
    // is declared without the /kxl prefix.
    const pictureOf = (id: string) => `${originOf(c)}/kxl/pictures/${id}.svg`;
    return c.json(banners.map(banner => ({...banner, button_title: 'See more', image_url: pictureOf(banner.id)})));
  })
  .get('/pictures/:file', c => {
    // "data.svg" is looked up as "data". The record's type does not show that a key may be absent,
    // so the check on the next line is what turns an unknown name into a 404.
    const colours = bannerColours[c.req.param('file').replace('.svg', '')];
    return colours ? c.body(bannerPicture(colours), 200, {'Content-Type': 'image/svg+xml'}) : c.notFound();
  });

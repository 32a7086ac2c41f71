import {anyLine, header, originOf, ownLine, segmentOf, service} from '../http';
import {keys} from '../keys';
import type {Line} from '../state/lines';

const screen = (id: string, title: string, icon: string, nav_stack: string, nav_screen: string) => ({
  id,
  title,
  icon,
  nav_stack,
  nav_screen,
});

const accountTiles = ({kind}: Line) => [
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
  screen('AppletWidgetDataShare', 'Share my data', 'sharemydata', 'DataShareStack', 'NewDataShareScreen'),
  screen('subscriptions', 'Subscriptions', 'subscriptions', 'SettingsStack', 'SubscriptionScreen'),
  screen('cards', 'Manage cards', 'managecards', 'SettingsStack', 'PaymethodsScreen'),
];

const discoverTiles = (site: string) => [
  screen('gifts', 'Gifts', 'gift', 'RewardsStack', 'GiftScreen'),
  screen('helvobucks', 'HelvoBucks', 'helvobucks', 'RewardsStack', 'HelvoBucksScreen'),
  {id: 'spotlo', title: 'Spotlo', icon: 'spotlo'},
  {id: 'arcade', title: 'Arcade', icon: 'arcade'},
  screen('insurance', 'Device insurance', 'insurance', 'InsuranceStack', 'InsuranceHomeScreen'),
  {id: 'shop', title: 'Shop', icon: 'shop', pwa_url: `${site}/shop`},
];

const moreTiles = (site: string) => [
  screen('pin', 'Password & security', 'user', 'SettingsStack', 'PasswordAndSecurityScreen'),
  screen('contact', 'Contact us', 'contactus', 'SettingsStack', 'ContactUsScreen'),
  {id: 'stores', title: 'Find a store', icon: 'findastore', pwa_url: `${site}/stores`},
  {id: 'help', title: 'Help', icon: 'question', pwa_url: `${site}/help`},
  {id: 'terms', title: 'Ts & Cs', icon: 'tsandcs', pwa_url: `${site}/terms-and-conditions`},
  {id: 'web-site', title: 'Visit Orvane', icon: 'visitorvane', pwa_url: site, open_external_browser: true},
];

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

const bannerColours: Record<string, string[]> = {data: ['#082838', '#03669a'], roaming: ['#2b1640', '#86035f']};

function bannerPicture([from, to]: string[]) {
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
    const site = `${originOf(c)}/pages/site`;
    return c.json({applets: accountTiles(line), discover: discoverTiles(site), more: moreTiles(site)});
  })
  .get('/applets/promos', c => c.json({applets: anyLine(c, keys.configuration).segment === 'CBU' ? promotions : []}))
  .get('/banners', c => {
    ownLine(c, keys.configuration);
    const banners = [
      {...screen('data', 'Double your data', 'data', 'BuyStack', 'BuyDataScreen'), subtitle: 'On all weekly bundles'},
      {...screen('roaming', 'Going away?', 'roaming', 'RoamingStack', 'RoamingScreen'), subtitle: 'Roam for less'},
    ];
    const pictureOf = (id: string) => `${originOf(c)}/kxl/pictures/${id}.svg`;
    return c.json(banners.map(banner => ({...banner, button_title: 'See more', image_url: pictureOf(banner.id)})));
  })
  .get('/pictures/:file', c => {
    const colours = bannerColours[c.req.param('file').replace('.svg', '')];
    return colours ? c.body(bannerPicture(colours), 200, {'Content-Type': 'image/svg+xml'}) : c.notFound();
  });

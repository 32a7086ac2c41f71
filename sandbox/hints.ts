import {demoVouchers} from './services/recharge';

/** What the stand-in's page tells a person who wants to walk an area: what to type, and what opens by link only. */
export const hints: {area: string; text: string; links?: string[]}[] = [
  {
    area: 'Data sharing',
    text:
      'Log in as 0830000060. Of its numbers …60 shares, …61 has no edits left, …62 has unlimited edits, …63 receives, ' +
      'and …68 and …71 cannot opt in. Add 0830000064 or 0830000065. The numbers 0830000068 to 0830000073 are refused ' +
      'with the codes 201, 203, 204, 207, 208 and 209 inside an HTTP 200, and 0830000074 to 0830000079 with a 400.',
    links: ['settings/data-share', 'datashare/share-my-data-new'],
  },
  {
    area: 'Buying',
    text:
      'Bundles are paid at once when FEATURE_NEW_DESIGN_DISABLE_PAYMENT_METHODS_SCREEN is anything but "false"; ' +
      '50 GB under "Big data" then asks for the checkout page, and 0830000040 has too little airtime. Any mobile ' +
      'number can be bought for, but nothing is on sale for 0830000049, nor for roaming in Antarctica. ' +
      'The fault {"isCarriedOut": true, "status": 504} on "payment" or "loan" charges and loses the answer.',
    links: ['buy/buy-product?bundleType=Plentidata', 'buy/buy-offer?bundleType=Fitmine', 'buy/buy-roaming'],
  },
  {
    area: 'Sharwell and VoiceShare',
    text:
      'Both are on the Account tab. As 0830000031, invite any number but 0830000089; 0830000032 accepts or declines. ' +
      'As 0830000090, switch VoiceShare on and add 0830000092. The numbers 0830000093 to 0830000098 are refused with ' +
      'the codes 201, 203, 204, 207, 208 and 209.',
  },
  {
    area: 'Usage and instant recharge',
    text:
      'Log in as 0830000080 and switch numbers on the usage page: …81 is on a fair-usage plan, …82 has 5,000 bundles, ' +
      '…83 has unlimited data. 0830000032 receives minutes and 0830000066 data. The Recharge tab refuses 0830000089.',
    links: ['recharge/instant-recharge', 'recharge/instant-recharge-payment-method'],
  },
  {
    area: 'Plans',
    text:
      'Log in as 0830000100 and switch numbers: …102 has too little airtime for Vrylo. An ID number for Tribeo is a ' +
      'birth date (YYMMDD) and any seven digits. As 0830000103, "Change plan" opens a web page while TOGGLE_PWA is ' +
      '"true"; …104 (a passport holder) and …105 always lead to the form.',
    links: ['products', 'settings/Subscription'],
  },
  {
    area: 'Recharge and checkout',
    text:
      'Log in as 0830000050: its wallet holds R1 200 and its points are worth R123,45, and its More tab opens the older ' +
      'recharge screen in each mode. 0830000001 has too few points for most bundles, and too little in its wallet for 50 GB.',
    links: ['recharge/recharge-for-others', 'settings/recurring-bundles', 'settings/PaymethodsScreen'],
  },
  {
    area: 'Rewards',
    text:
      'Log in as 0830000130: …131 also has points, and too little airtime for its priced gift; …132 can register for ' +
      'HelvoBucks. Any new mobile number can be referred once; Tribeo refuses 0830000134, and so does "Share the app". ' +
      'The campaign opens by link only:',
    links: ['campaigns?screen=CreateOrvaneIDCampaignScreen'],
  },
  {
    area: 'Insurance',
    text:
      'Its data is built into the app: only Phone with the first brand, Router and Cyber SIM lead to an offer. A ' +
      'call-back request is sent nowhere, and reads as sent seven times in ten. Both wizards open by link only:',
    links: [
      '?stack=InsuranceStack&screen=InsuranceQuoteScreen',
      '?stack=InsuranceStack&screen=InsuranceCallMeBackScreen',
    ],
  },
  {
    area: 'Billing',
    text:
      'Log in as 0830000171 and switch numbers: …171 is in arrears, …172 has a bill that is not late yet, …173 is paid ' +
      'up, and …175 has 5,000 usage lines a month (PUT /accounts/v1/_usage-lines/10 gives every contract that many). ' +
      'The month before last has no SMS. A limit below R91,30 is refused.',
    links: ['account-management', 'settings/out-of-bundle'],
  },
  {area: 'Vouchers', text: `Each works once: ${Object.keys(demoVouchers).join(', ')}.`},
  {
    area: 'Settings',
    text: 'A roaming change takes 20 seconds. PUT /notification/v1/_inbox-size/5000 fills every inbox. This form opens by link only:',
    links: ['settings/deregister-disability'],
  },
];

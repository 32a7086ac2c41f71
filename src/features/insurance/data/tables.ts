import type {
  CallMeBackOption,
  InsuranceBrand,
  InsuranceDevice,
  InsuranceDeviceModel,
  InsuranceQuote,
  InsuranceQuoteDetails,
} from './records';

export const devices: InsuranceDevice[] = [
  {id: 1, type: 'Phone', icon: 'Phone'},
  {id: 2, type: 'Tablet', icon: 'Tablet'},
  {id: 3, type: 'Laptop', icon: 'Laptop'},
  {id: 4, type: 'Wearables', icon: 'Wearable'},
  {id: 5, type: 'Router', icon: 'Modem'},
  {
    id: 6,
    type: 'Cyber SIM',
    icon: 'Sim',
    description: 'Covers SIM loss, theft, cloning and data recovery after a cyber incident',
  },
  {id: 7, type: 'Other', icon: 'Phone', description: 'some really long description'},
];

const modelOf = (id: number, brand: string, name: string): InsuranceDeviceModel => ({
  id,
  name,
  brand,
  title: name,
  description: name,
  image: null,
});

export const brands: {deviceType: string; rows: InsuranceBrand[]} = {
  deviceType: 'Phone',
  rows: ['Apple', 'Samsung', 'Huawei', 'Xiaomi', 'Google', 'OnePlus', 'Motorola', 'Nokia'].map((name, index) => ({
    id: index + 1,
    name,
    manufacturer: name,
  })),
};

export const models = {
  brandId: 1,
  rows: [
    'iPhone 11',
    'iPhone 12',
    'iPhone 13',
    'iPhone 14',
    'iPhone 14 Plus',
    'iPhone 14 Pro',
    'iPhone 14 Pro Max',
  ].map((name, index) => modelOf(index + 1, 'Apple', name)),
};

export const routers = [
  modelOf(1, 'Mercusys', 'MR50G AC1900 Wireless Dual Band Gigabit Router'),
  modelOf(2, 'Mercusys', 'MR50G AC1900 Wireless Dual Band Gigabit Router'),
  modelOf(3, 'TP-Link', 'Archer C54 AC1200 Dual Band Wi-Fi Router'),
  modelOf(4, 'TP-Link', 'Archer C54 AC1200 Dual Band Wi-Fi Router'),
];

export const quotes: InsuranceQuote[] = [
  {
    id: 1,
    brandID: 1,
    modelID: 1,
    deviceName: 'iPhone 11',
    quote: 179,
    deviceCover: 15000,
    benefit: ['Cover against theft, loss and damage', 'Excess fee applicable'],
    title: 'All Risk',
  },
  {
    id: 2,
    brandID: 1,
    modelID: 1,
    deviceName: 'iPhone 11',
    quote: 109,
    deviceCover: 15000,
    benefit: ['Cover against accidental or liquid damage', 'Excess fee applicable'],
    title: 'Liquid and accident',
  },
  {
    id: 3,
    brandID: 1,
    modelID: 1,
    deviceName: 'iPhone 11',
    quote: 119,
    deviceCover: 15000,
    benefit: ['Cover against accidental loss or theft', 'Excess fee applicable'],
    title: 'Theft and loss',
  },
  {
    id: 4,
    brandID: 1,
    modelID: 1,
    deviceName: 'iPhone 11',
    quote: 19,
    deviceCover: 15000,
    benefit: ['Cover for the repair of accidental damage excluding liquid damage', 'Excess fee applicable'],
    title: 'Repair only',
  },
];

export const quoteDetails: Record<'router' | 'cyber sim' | 'other', Omit<InsuranceQuoteDetails, 'quoteId'>> = {
  router: {
    quoteValue: 17900,
    title: 'Router Insurance',
    deviceValue: 1500000,
    description:
      'Cover for your router against theft, accidental loss and accidental physical damage, including liquid damage.',
    coverages: [{name: 'Theft'}, {name: 'Accidents'}, {name: 'Liquid damage'}],
  },
  'cyber sim': {
    quoteValue: 17900,
    title: 'Cyber SIM Insurance',
    deviceValue: 1500000,
    description:
      'Covers the cost of a SIM card swap, charges debited to your account after the loss or theft of your device, fraudulent SIM card cloning, and data restoration following a harmful cyber incident.',
    coverages: [
      {name: 'Replacement of SIM card', bonus: 'and R150 airtime/data'},
      {name: 'Identity theft', bonus: 'and R 10000 airtime/data'},
      {name: 'Data restoration', bonus: 'and R 10000 airtime/data'},
      {name: 'Data restoration', bonus: 'upto R1000'},
      {name: 'Unlawful usage', bonus: 'upto R1000'},
    ],
  },
  other: {
    quoteValue: 17900,
    title: 'All Risk',
    deviceValue: 1500000,
    description:
      'Cover for your device against theft, accidental loss and accidental physical damage, including liquid damage.',
    coverages: [{name: 'Theft'}, {name: 'Accidents'}, {name: 'Liquid damage'}, {name: 'Cyber SIM'}],
    addons: [
      {
        id: 1,
        name: 'Cyber Sim',
        description:
          'Covers the cost of a SIM card swap, charges debited to your account after the loss or theft of your device, fraudulent SIM card cloning, and data restoration following a harmful cyber incident.',
        value: 590,
      },
      {
        id: 2,
        name: 'Excess buy-down',
        description: 'Excess buy down cover reduces your basic excess by 50% on selected Device Insurance options.',
        value: 590,
      },
    ],
  },
};

export const callMeBackReasons: CallMeBackOption[] = [
  {id: 1, title: 'Claim assistance', description: 'Get help with your existing insurance claim or initiate a new one.'},
  {
    id: 2,
    title: 'Payment assistance',
    description: 'Resolve issues related to your premium payments or payment methods.',
  },
  {
    id: 3,
    title: 'Learn about cover/product',
    description: 'Understand more about the coverage and benefits of your insurance policy.',
  },
  {
    id: 4,
    title: 'Apply new for phone',
    description: 'Need to apply for a new insurance plan for your device? We can help.',
  },
  {
    id: 5,
    title: 'File a complaint',
    description: 'Report service issues, grievances, or any dissatisfaction regarding insurance.',
  },
  {id: 6, title: 'Other', description: 'Any other queries not listed above? We’re here to support you.'},
];

export const callMeBackTimeSlots: CallMeBackOption[] = [
  {id: 1, title: '08:00 - 12:00', description: 'Morning slot - Business hours start'},
  {id: 2, title: '12:00 - 16:30', description: 'Afternoon slot - Post lunch hours'},
  {id: 3, title: '08:00 - 16:30', description: 'Full business day coverage'},
];

export const policyText: CallMeBackOption = {
  id: 1,
  title: 'Insurance eligibility',
  description:
    "Please note that insurance is only available for devices purchased within the last 30 days. If your device wasn't bought directly from Orvane, you’ll need to provide a proof of purchase, e.g. a 'receipt' or 'invoice'.",
};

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

export const brands: {deviceType: string; rows: InsuranceBrand[]} = {
  deviceType: 'Phone',
  rows: [
    {id: 1, name: 'Apple', manufacturer: 'Apple'},
    {id: 2, name: 'Samsung', manufacturer: 'Samsung'},
    {id: 3, name: 'Huawei', manufacturer: 'Huawei'},
    {id: 4, name: 'Xiaomi', manufacturer: 'Xiaomi'},
    {id: 5, name: 'Google', manufacturer: 'Google'},
    {id: 6, name: 'OnePlus', manufacturer: 'OnePlus'},
    {id: 7, name: 'Motorola', manufacturer: 'Motorola'},
    {id: 8, name: 'Nokia', manufacturer: 'Nokia'},
  ],
};

export const models: {brandId: number; rows: InsuranceDeviceModel[]} = {
  brandId: 1,
  rows: [
    {id: 1, name: 'iPhone 11', brand: 'Apple', title: 'iPhone 11', description: 'iPhone 11', image: null},
    {id: 2, name: 'iPhone 12', brand: 'Apple', title: 'iPhone 12', description: 'iPhone 12', image: null},
    {id: 3, name: 'iPhone 13', brand: 'Apple', title: 'iPhone 13', description: 'iPhone 13', image: null},
    {id: 4, name: 'iPhone 14', brand: 'Apple', title: 'iPhone 14', description: 'iPhone 14', image: null},
    {
      id: 5,
      name: 'iPhone 14 Plus',
      brand: 'Apple',
      title: 'iPhone 14 Plus',
      description: 'iPhone 14 Plus',
      image: null,
    },
    {id: 6, name: 'iPhone 14 Pro', brand: 'Apple', title: 'iPhone 14 Pro', description: 'iPhone 14 Pro', image: null},
    {
      id: 7,
      name: 'iPhone 14 Pro Max',
      brand: 'Apple',
      title: 'iPhone 14 Pro Max',
      description: 'iPhone 14 Pro Max',
      image: null,
    },
  ],
};

export const routers: InsuranceDeviceModel[] = [
  {
    id: 1,
    name: 'MR50G AC1900 Wireless Dual Band Gigabit Router',
    brand: 'Mercusys',
    title: 'MR50G AC1900 Wireless Dual Band Gigabit Router',
    description: 'MR50G AC1900 Wireless Dual Band Gigabit Router',
    image: null,
  },
  {
    id: 2,
    name: 'MR50G AC1900 Wireless Dual Band Gigabit Router',
    brand: 'Mercusys',
    title: 'MR50G AC1900 Wireless Dual Band Gigabit Router',
    description: 'MR50G AC1900 Wireless Dual Band Gigabit Router',
    image: null,
  },
  {
    id: 3,
    name: 'Archer C54 AC1200 Dual Band Wi-Fi Router',
    brand: 'TP-Link',
    title: 'Archer C54 AC1200 Dual Band Wi-Fi Router',
    description: 'Archer C54 AC1200 Dual Band Wi-Fi Router',
    image: null,
  },
  {
    id: 4,
    name: 'Archer C54 AC1200 Dual Band Wi-Fi Router',
    brand: 'TP-Link',
    title: 'Archer C54 AC1200 Dual Band Wi-Fi Router',
    description: 'Archer C54 AC1200 Dual Band Wi-Fi Router',
    image: null,
  },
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

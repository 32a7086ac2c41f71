import type {Money} from './money';

export type LoyaltyPointsBalance = {
  registered?: boolean;
  value?: number | string;
  displayName?: string;
  awarenessMessage?: {title?: string};
  next_expiry_points?: {displayName?: string; awarenessMessage?: {title?: string}; expiry?: string};
};

export type LoyaltyRegistration = {
  firstName: string;
  lastName: string;
  email: string;
  tsAndCsAccepted: boolean;
  idType: string;
  idValue: string;
};

export type LoyaltyOfferCategory = {
  bundleType?: string;
  bearerIcon?: string;
  filters?: {id?: number | string; title?: string}[];
  bundles?: {
    productId?: string;
    bundleType?: string;
    size?: Money;
    cost?: {value?: number | string; uom?: string; displayName?: string};
    description?: string;
    validity?: {filter?: string; displayName?: string; authKey?: string};
    deal?: {description?: string; iconName?: string};
    serviceFee?: {displayName?: string};
    comboDescription?: string;
    comboSize?: Money[];
    socialIcons?: string[];
    hasUncappedProduct?: boolean;
    bundleOrigin?: string;
    provisonSize?: unknown[];
    category?: string;
  }[];
};

/** Comes in place of the list of offers, also with a good status. */
export type LoyaltyErrorAnswer = {errorDetails?: {statusMessage?: string; supportMessage?: string}};

export type Gift = {
  redeemId?: string;
  name?: string;
  size?: {
    value?: number | string;
    /** For example MB, GB or R. */
    uom?: string;
    displayName?: string;
  };
  icon?: string;
  tag?: string;
  description?: string;
  validity?: {
    /** For example 7 Days. */
    displayName?: string;
  };
  expiryDate?: string;
  redeemedDate?: string;
  redeemCost?: {
    value?: string;
    /** For example R5,00. */
    displayName?: string;
  };
};

export type MyGifts = {
  unclaimedGiftsCount?: number;
  unclaimedGifts?: Gift[];
  claimedGifts?: Gift[];
  expiredGifts?: Gift[];
};

/** `status` is "Success" for a gift that was claimed. A refusal's body has the same shape. */
export type GiftRedeemResult = {status?: string; message?: string; description?: string};

export type SummerCampaignStatus = {entries?: number; winner?: boolean; campaignUrl?: string; optIn?: boolean};

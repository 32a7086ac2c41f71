import type {Money} from './money';

export type CatalogueBundle = {
  id?: string;
  bundleName?: string;
  bundleLabel?: string;
  size?: Money;
  cost?: Money;
  /** What is being bought; Airtime (any case) on an advance shows the cost as title. */
  description?: string;
  deal?: {description?: string; iconName?: string};
  comboDescription?: string;
  comboSize?: Money[];
  validity?: {
    /** validity, for example Daily. */
    filter?: string;
    displayName?: string;
  };
  category?: string;
  socialIcons?: string[];
  subBearer?: {version?: string};
  hasUncappedProduct?: boolean;
  productId?: string;
  bundleType?: string;
  /** Static, KRIX (special offer) or ADVANCE (airtime advance). */
  bundleOrigin?: string;
  serviceFee?: {displayName?: string};
  restrictionCopy?: string;
  reProvisionFrequencyV2?: {
    /** onceoff, once-off, autorenew or recurring, any case; more than one opens the renewal question. */
    name?: string;
    description?: string;
  }[];
  serviceOfferId?: string;
  authKey?: string;
  provisonSize?: {value?: number; uom?: string; displayName?: string; terms?: string}[];
};

export type CatalogueBearerGroup = {
  bearerType?: string;
  bearerIcon?: string;
  bundleType?: string;
  subbearers?: {name?: string; bundlesData?: {validity?: string; bundles?: CatalogueBundle[]}[]}[];
  /** Airtime group only, for example R10. */
  pillLists?: string[];
};

type CatalogueFilterOption = {id?: number; title?: string};

export type OlderBearerGroup = {
  bundleType?: string;
  bearerIcon?: string;
  bundles?: CatalogueBundle[];
  filters?: unknown[];
  filtersV2?: {name?: string; filter?: CatalogueFilterOption[]}[];
};

export type CatalogueDocument = {
  airtimeAndBundles?: CatalogueBearerGroup[];
  offersForYou?: CatalogueBearerGroup[];
  bundles?: CatalogueBearerGroup[];
  buyAgain?: CatalogueBundle[];
  recommendedDeals?: CatalogueBundle[];
};

export type OlderCatalogueDocument = {airtimeAndBundles?: OlderBearerGroup[]; offersForYou?: OlderBearerGroup[]};

export type RoamingCountry = {countryName?: string; countryCode?: string};

import {getLoyaltyOffers} from '@/core/api/products';
import {purchaseLoyaltyOffers} from '@/core/api/subscription';

const store = {getHelvoBucksOffers: getLoyaltyOffers, buyHelvoBucksOffers: purchaseLoyaltyOffers};

/** The calls that list what points can buy, and buy it. */
export const useHelvoBucks = () => store;

export {filterDataShareApplets} from './appletTargets';
export {isSpotloEligible} from './hotSpot/hotSpotRules';
export {navigateToScreen} from './navigateToScreen';
export {AppletWidget_LinkYourNumber} from './numbers/AppletWidget_LinkYourNumber';
export {BestOffers} from './offers/BestOffers';
export {promotionTarget, type Target} from './offers/offerCards';
export {usePromotions} from './offers/queries';

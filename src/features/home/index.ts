export {filterDataShareApplets, isNewDataShareEnabled} from './appletTargets';
export {checkPermissions} from './hotSpot/checkPermissions';
export {isSpotloEligible} from './hotSpot/hotSpotRules';
export {navigateToScreen} from './navigateToScreen';
export {AppletWidget_LinkYourNumber} from './numbers/AppletWidget_LinkYourNumber';
export {BestOffers} from './offers/BestOffers';
export {usePromotions} from './offers/queries';

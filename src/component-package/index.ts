// The package's public names. Screens import a component by its folder, so that they load no more than they draw.
export {ZdsAccordion} from './ZdsAccordion';
export {ZdsAppBar} from './ZdsAppBar';
export {ZdsAvatar} from './ZdsAvatar';
export {ZdsBackgroundOverlay} from './ZdsBackgroundOverlay';
export {ZdsBalanceCard} from './ZdsBalanceCard';
export {ZdsBanner} from './ZdsBanner';
export {ZdsBannerCarousel} from './ZdsBannerCarousel';
export {ZdsBigInput} from './ZdsBigInput';
export {ZdsBottomNav} from './ZdsBottomNav';
export {ZdsButton} from './ZdsButton';
export {ZdsCardButton} from './ZdsCardButton';
export {ZdsCarousel} from './ZdsCarousel';
export {ZdsCheckbox} from './ZdsCheckbox';
export {ZdsCheckboxGroup} from './ZdsCheckboxGroup';
export {ZdsContactList} from './ZdsContactList';
export {ZdsContactListOption} from './ZdsContactListOption';
export {ZdsDashboardBalanceCard} from './ZdsDashboardBalanceCard';
export {ZdsDashboardOfferCard} from './ZdsDashboardOfferCard';
export {ZdsDataTracker} from './ZdsDataTracker';
export {ZdsDivider} from './ZdsDivider';
export {ZdsDrawer} from './ZdsDrawer';
export {ZdsFlexBox} from './ZdsFlexBox';
export {ZdsGradient} from './ZdsGradient';
export {ZdsGridView} from './ZdsGridView';
export {ZdsIconButton} from './ZdsIconButton';
export {ZdsIconLink} from './ZdsIconLink';
export {ZdsInput} from './ZdsInput';
export {ZdsKredaCard} from './ZdsKredaCard';
export {ZdsLargeCard} from './ZdsLargeCard';
export {ZdsListView} from './ZdsListView';
export {ZdsMarketPlaceCard} from './ZdsMarketPlaceCard';
export {ZdsNotification} from './ZdsNotification';
export {ZdsPage} from './ZdsPage';
export {ZdsRadio} from './ZdsRadio';
export {ZdsRechargeCard} from './ZdsRechargeCard';
export {ZdsRibbonScroller} from './ZdsRibbonScroller';
export {ZdsSearchBar} from './ZdsSearchBar';
export {ZdsSelector} from './ZdsSelector';
export {ZdsSpacer} from './ZdsSpacer';
export {ZdsStaticDrawer} from './ZdsStaticDrawer';
export {ZdsSwitch} from './ZdsSwitch';
export {ZdsTag} from './ZdsTag';
export {ZdsText} from './ZdsText';
export {ZdsUsageTracker} from './ZdsUsageTracker';

export {ICON_MAP, iconNames, ZdsIcon} from './ZdsIcon';
export {ThemeContext} from './ThemeContext';
export {useZdsContext, ZdsProvider} from './ZdsProvider';
export {
  createParticlePreset,
  DEFAULT_BACKGROUND_COLOR,
  DEFAULT_BLUR_AMOUNT,
  DEFAULT_BLUR_TYPE,
  DEFAULT_PARTICLES,
  DEFAULT_SVG_BLUR_INTENSITY,
  extractColorAndOpacity,
  PARTICLE_PRESETS,
} from './ZdsBackgroundOverlay/particles';

export {maskValue, stripMask, stripNumber} from './foundation/masks';
export {resolveTokenValue} from './foundation/tokens';

export {useSummerCampaign} from './queries';
export {BundleHistory} from './usage/BundleHistory';

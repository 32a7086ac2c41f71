export {useSummerCampaign} from './queries';

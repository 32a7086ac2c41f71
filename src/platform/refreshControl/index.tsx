/** Pull to refresh, for the `refreshControl` property of a scroll view or list. */
export {RefreshControl} from 'react-native';

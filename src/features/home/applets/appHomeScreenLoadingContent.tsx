import {View} from 'react-native';
import {PLACEHOLDER_GREY} from '../components/SectionHeader';

/** One placeholder card of a list that is still loading. Without a width it fills its column. */
export const appHomeScreenLoadingContent = (height: number, width?: number, isCompact?: boolean) => (
  <View
    aria-hidden
    style={{height, width: width ?? '100%', borderRadius: isCompact ? 16 : 24, backgroundColor: PLACEHOLDER_GREY}}
  />
);

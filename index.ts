import {registerRootComponent} from 'expo';
import {enableScreens} from 'react-native-screens';
import {App} from '@/app/App';
import {startAnalytics} from '@/core/analytics/useAnalytics';

enableScreens(false);
startAnalytics();
registerRootComponent(App);

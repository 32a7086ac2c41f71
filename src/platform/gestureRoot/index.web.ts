// Gestures need no root in the browser, and so their library stays out of the start.
export {View as GestureRoot} from 'react-native';

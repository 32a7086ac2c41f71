/** The phone's own pressable area. Its twin gives the browser the same reach and the usual keys. */
export {Pressable} from 'react-native';

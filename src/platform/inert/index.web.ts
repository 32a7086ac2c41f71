import type {ViewProps} from 'react-native';

export const inert = {'aria-hidden': true, inert: true} as ViewProps;

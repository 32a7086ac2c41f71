import type {ViewProps} from 'react-native';

/** The properties of a view that is only to be looked at: neither a screen reader nor a keyboard gets into it. */
export const inert: ViewProps = {'aria-hidden': true};

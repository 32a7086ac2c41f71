import {permissions} from './permissions';

/** The app never reads a position itself: it holds the permission for the hot-spot partner's pages. */
export const location = {ask: () => permissions.ask('location')};

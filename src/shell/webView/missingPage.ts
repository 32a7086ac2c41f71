import {showNotice} from '@/design-system/ZolvaToast';

/** Answers a tap on something that the server sent without the address of its page. */
export const showMissingPage = () =>
  showNotice({title: 'This page is not available.', description: 'Please try again later.'});

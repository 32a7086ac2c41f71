import {showToast} from '@/design-system/ZolvaToast';

/** Answers a tap on something that the server sent without the address of its page. */
export function showMissingPage() {
  showToast({
    data: {
      alertProps: {
        icon: 'Info',
        title: 'This page is not available.',
        boldTitle: true,
        description: 'Please try again later.',
      },
    },
  });
}

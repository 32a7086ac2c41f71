import {showToast} from '@/design-system/ZolvaToast';

export const showNotice = (title: string, description?: string) =>
  showToast({
    data: {
      alertProps: {
        title,
        description,
        boldTitle: true,
        icon: 'Info',
        theme: 'primary',
        align: 'center',
        variant: 'none',
      },
    },
  });

/** Whether a change was taken: the services of this area say so with any answer that is not empty. Never fails. */
export const wasTaken = (call: Promise<unknown>) => call.then(Boolean, () => false);

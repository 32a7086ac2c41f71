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

import {journey} from './harness';

journey('a choice can be made with the space bar', async ({page, open}) => {
  await open({as: 'prepaid', path: '/settings/AppThemeScreen'});
  await page.getByRole('radio', {name: 'Dark mode', checked: false}).press('Space');
  await page.getByRole('radio', {name: 'Dark mode', checked: true}).waitFor();
});

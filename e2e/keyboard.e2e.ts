/*
 * Types into the middle of an amount field and chooses a theme by keyboard, checking the text the
 * field shows afterwards.
 */
import assert from 'node:assert/strict';
import {journey} from './harness';
import {goTo} from './navigation';

journey('a choice can be made with the space bar', async ({page, open}) => {
  await open({as: 'prepaid', path: '/settings/AppThemeScreen'});
  await page.getByRole('radio', {name: 'Dark mode', checked: false}).press('Space');
  await page.getByRole('radio', {name: 'Dark mode', checked: true}).waitFor();
});

journey('an amount is edited in its middle while its groups and cents shift', async ({page, open}) => {
  await open({as: 'holder'});
  const beneficiaryCredit = {beneficiaryId: '27830000175', price: {value: 50}};
  await goTo(page, 'SettingsStack', 'CreditLimitUpdateScreen', {allocatedCredit: {value: 2000}, beneficiaryCredit});
  const field = page.getByLabel('New limit');
  // Digits typed in the cents overwrite, so 12.50 with the caret after the point becomes 12.73.
  // 12345 is shown in groups as 12 345; with the caret before the space, the first Delete passes
  // the space and the second takes the 3, leaving 1 245.
  for (const [before, place, keys, after] of [
    ['12.50', 3, ['7', '3'], '12.73'],
    ['125', 1, ['3', '4'], '13 425'],
    ['12345', 2, ['Delete', 'Delete'], '1 245'],
    ['50000', 1, ['Backspace', '7'], '70 000'],
  ] as const) {
    await field.fill(before);
    await field.press('Home');
    for (const key of [...Array<string>(place).fill('ArrowRight'), ...keys]) await field.press(key);
    assert.equal(await field.inputValue(), after);
  }
});

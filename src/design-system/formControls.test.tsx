/*
 * Drives the form controls as a user would and checks both the screen and what the handlers
 * receive. The clock is fake, so slides and delayed reports happen only as `wait` moves it on,
 * which `press` also does after a tap. Several tests render again with new props, to tell the
 * state a control keeps from the state its owner can replace.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {ZolvaButton} from './ZolvaButton';
import {ZolvaCheckbox} from './ZolvaCheckbox';
import {ZolvaDatePicker} from './ZolvaDatePicker';
import {ZolvaDropdown} from './ZolvaDropdown';
import {ZolvaFeedbackDraw} from './ZolvaFeedbackDraw';
import {ZolvaForm} from './ZolvaForm';
import {ZolvaInput} from './ZolvaInput';
import {ZolvaListView} from './ZolvaListView';
import {ZolvaPinInput} from './ZolvaPinInput';
import {ZolvaSwitch} from './ZolvaSwitch';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
const field = (name: string) => screen.getByLabelText(name);

/**
 * Lets 250 ms pass after the tap; a test that must see the state before that fires the press
 * itself.
 */
function press(name: string, role = 'button') {
  fireEvent.press(screen.getByRole(role, {name}));
  wait(250);
}

/**
 * Owns the value, so the icon empties the field only by way of `setPin`.
 */
function Voucher() {
  const [pin, setPin] = useState('1234 5');
  return (
    <ZolvaInput
      label="Voucher"
      inputType="voucherNumber"
      value={pin}
      onChangeText={setPin}
      onRightIconPress={() => setPin('')}
    />
  );
}

test('a voucher PIN pasted after a deletion is grouped, and the reset icon has it emptied', () => {
  render(<Voucher />);
  // The key event has to come before the text, because masking depends on the last key: after
  // Backspace, `1234 ` keeps its trailing blank.
  fireEvent(field('Voucher'), 'keyPress', {nativeEvent: {key: 'Backspace'}});
  fireEvent.changeText(field('Voucher'), '1234 ');
  // The default normalizer trims blanks at the ends, which would hide the one being checked.
  expect(field('Voucher')).toHaveDisplayValue('1234 ', {normalizer: text => text});
  // A paste brings no key event. If the earlier Backspace still counted, these digits would stay
  // ungrouped.
  fireEvent.changeText(field('Voucher'), '1234567890123456');
  expect(field('Voucher')).toHaveDisplayValue('1234 5678 9012 3456');
  press('Clear');
  expect(field('Voucher')).toHaveDisplayValue('');
});

test('the amount field reports number and text, and takes nothing while disabled', () => {
  const onChangeText = jest.fn();
  const amount = {label: 'Amount', inputType: 'currency', largeInput: true, onChangeText} as const;
  render(<ZolvaInput {...amount} />);
  fireEvent.changeText(field('Amount'), '1012,50');
  screen.rerender(<ZolvaInput {...amount} disabled />);
  fireEvent.changeText(field('Amount'), '7');
  // The comma is read as the decimal sign, giving 1012.5. The 7 typed while disabled adds no
  // second call.
  expect(onChangeText.mock.calls).toEqual([[{raw: 1012.5, formatted: '1 012,50'}]]);
});

test('a PIN takes digits only, shows the last for half a second, and is cleared without a report', () => {
  const onChangeText = jest.fn();
  const boxes = (text: string) => screen.queryAllByText(text, {includeHiddenElements: true});
  render(<ZolvaPinInput onChangeText={onChangeText} />);
  // The first three texts are refused whole, not trimmed to fit: only `4` and `47` are reported
  // below.
  for (const text of ['1.5', '-123', '123456', '4', '47']) fireEvent.changeText(field('PIN'), text);
  expect(field('PIN')).toHaveProp('secureTextEntry', true);
  // Just after `47` the 4 is already a dot and the 7 is still readable.
  expect([boxes('•').length, boxes('7').length]).toEqual([1, 1]);
  wait(500);
  expect(boxes('•')).toHaveLength(2);
  screen.rerender(<ZolvaPinInput onChangeText={onChangeText} clearInput />);
  expect(boxes('•')).toHaveLength(0);
  expect(onChangeText.mock.calls).toEqual([['4'], ['47']]);
});

test('an early tap in a list stays, and a later choice of the owner arrives', () => {
  const items = [{title: 'System'}, {title: 'Dark'}, {title: 'Light'}];
  const onPress = jest.fn();
  render(<ZolvaListView parentStyleSwitch items={items} selectedIndex={0} onPress={onPress} />);
  press('Dark', 'radio');
  wait(500);
  // `selectedIndex` is still 0 here, and must not pull the list back from the tapped row.
  expect(screen.getByRole('radio', {name: 'Dark'})).toBeChecked();
  expect(onPress.mock.calls).toEqual([[{items, selectedItem: items[1], selectedItemIndex: 1}]]);
  // The index changes from 0 to 2, and this change does replace the tapped choice.
  screen.rerender(<ZolvaListView parentStyleSwitch items={items} selectedIndex={2} />);
  wait(500);
  expect(screen.getByRole('radio', {name: 'Light'})).toBeChecked();
});

test('a scrolling list draws only its first screens of 5,000 served records, and they take taps', () => {
  // The cast lets a status through that the item's type would refuse, as served data may contain.
  const items = Array.from({length: 5000}, (_, index) => ({
    title: `Land ${index}`,
    subTitle: 'Open',
    status: 1 as never,
  }));
  const onPress = jest.fn();
  render(<ZolvaListView scrollEnabled items={items} onPress={onPress} />);
  expect(screen.getAllByRole('button').length).toBeLessThan(50);
  press('Land 3, Open');
  // `toBe` compares identity, so the handler must receive the caller's own record, not a copy.
  expect(onPress.mock.calls[0][0].selectedItem).toBe(items[3]);
});

test('a pick closes the dropdown, shows on its trigger, and is told when the sheet opens again', () => {
  render(<ZolvaDropdown items={[{title: 'Daily'}, {title: 'Weekly', value: '7 days'}]} />);
  press('Select an option');
  expect(screen.queryByRole('button', {selected: true})).toBeNull();
  press('Weekly');
  wait(500);
  // The trigger shows the item's `value`, `7 days`, while its row in the sheet keeps the title
  // `Weekly`.
  expect(screen.getByRole('button', {name: '7 days'})).toBeCollapsed();
  press('7 days');
  expect(screen.getByRole('button', {selected: true})).toHaveAccessibleName('Weekly');
});

test.each([true, false])('a switch with changeOnPress %s reports after its slide', changeOnPress => {
  const onPress = jest.fn();
  render(<ZolvaSwitch changeOnPress={changeOnPress} onPress={onPress} />);
  fireEvent.press(screen.getByRole('switch'));
  // With `changeOnPress` the switch is on before the report; without it the switch is still off.
  // Both report `true` after the slide.
  expect(screen.getByRole('switch', {checked: changeOnPress})).toBeVisible();
  expect(onPress).not.toHaveBeenCalled();
  wait(200);
  expect(onPress.mock.calls).toEqual([[true]]);
});

test('a box that its owner checked later needs one press', () => {
  const onPress = jest.fn();
  render(<ZolvaCheckbox items={[{label: 'SMS'}]} />);
  // The owner checks the box after mounting. A control that held on to its first state would need
  // one press just to catch up.
  screen.rerender(<ZolvaCheckbox items={[{label: 'SMS', checked: true}]} onPress={onPress} />);
  press('SMS', 'checkbox');
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  expect(onPress.mock.calls[0][0].selectedItems).toEqual({label: 'SMS', checked: false});
});

test('skipping the comment sends the rating alone', () => {
  const onCommentSubmit = jest.fn();
  render(<ZolvaFeedbackDraw commentTitle="Why?" onCommentSubmit={onCommentSubmit} />);
  expect(screen.getByRole('button', {name: 'Submit'})).toBeDisabled();
  press('Good', 'radio');
  press('Submit');
  fireEvent.changeText(field('Why?'), 'Never mind');
  press('Skip');
  // Submitting the rating does not call this handler by itself, and the text typed before Skip is
  // left out of its single call.
  expect(onCommentSubmit.mock.calls).toEqual([[{item: expect.objectContaining({label: 'Good'})}]]);
});

test('a form refuses empty fields on the first submit and passes them once filled', () => {
  const onSubmit = jest.fn();
  const form = (date?: Date) => (
    <ZolvaForm onSubmit={onSubmit}>
      <ZolvaInput name="number" label="Number" inputType="cellphone" required />
      <ZolvaDatePicker selectedDate={date} />
      <ZolvaButton text="Link" />
    </ZolvaForm>
  );
  render(form());
  press('Link');
  wait(500);
  // The date picker has no `name`, so the form reports it under the generated key `datepicker_1`.
  expect(onSubmit).toHaveBeenLastCalledWith(
    expect.objectContaining({isFormValid: false, invalidKeys: ['number', 'datepicker_1']}),
  );
  expect(screen.getByText('Number is required')).toBeVisible();

  // Months count from zero, so this is 2 March. The date arrives as a prop, which is why the form
  // is rendered again.
  const date = new Date(2026, 2, 2);
  screen.rerender(form(date));
  fireEvent.changeText(field('Number'), '0821234567');
  fireEvent(field('Number'), 'blur');
  press('Link');
  // The form passes on the grouped text: `0821234567` comes out as `082 123 4567`.
  expect(onSubmit).toHaveBeenLastCalledWith(
    expect.objectContaining({isFormValid: true, formValues: {number: '082 123 4567', datepicker_1: date}}),
  );
  expect(screen.queryByText('Number is required')).toBeNull();
});

import {act, render, screen} from '@testing-library/react-native';
import {ZolvaInput, type ZolvaInputProps} from '.';

const mockPhone = {text: '', caret: 0, eventCount: 0};

// The real text field, on a phone that behaves like Android: it takes no orders older than its latest event, and keeps
// the caret's place, not its digit, when it is given another text.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => ({
  __esModule: true,
  default: 'TextInput',
  Commands: {
    setTextAndSelection(_field: object, eventCount: number, text: string | null, caret: number) {
      if (eventCount < mockPhone.eventCount) return;
      if (text !== null) {
        mockPhone.caret = Math.floor((mockPhone.caret * text.length) / mockPhone.text.length);
        mockPhone.text = text;
      }
      if (caret >= 0) mockPhone.caret = caret;
    },
  },
}));

function edit(typed: string, from = mockPhone.caret, to = from) {
  const text = mockPhone.text.slice(0, from) + typed + mockPhone.text.slice(to);
  const start = from + typed.length;
  const eventCount = mockPhone.eventCount + 1;
  Object.assign(mockPhone, {text, caret: start, eventCount});
  const nativeEvent = {text, eventCount, selection: {start, end: start}};
  act(() => screen.getByLabelText('Field').props.onChange({nativeEvent}));
}

test.each([
  ['an amount is regrouped', 'currency', '12345', [1, 4], '7', '6', '17 6|45'],
  ['cents push out the last one', 'currency', '12.50', [3, 3], '7', '3', '12.73|'],
  ['a leading zero goes', 'currency', '1500', [0, 1], '0', '7', '7| 500'],
  ['a group of a voucher is full', 'voucherNumber', '12345678', [4, 4], '9', '0', '1234 90|56 78'],
] as const)(
  'digits stay in the order they are typed in where %s',
  (_case, inputType, text, selected, one, two, after) => {
    Object.assign(mockPhone, {text: '', caret: 0, eventCount: 0});
    const field = {'aria-label': 'Field', inputType, largeInput: true} as ZolvaInputProps;
    render(<ZolvaInput {...field} />, {createNodeMock: () => ({})});
    edit(text);
    edit(one, ...selected);
    edit(two);
    expect(`${mockPhone.text.slice(0, mockPhone.caret)}|${mockPhone.text.slice(mockPhone.caret)}`).toBe(after);
  },
);

import {fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';

import {cutSide} from './cutSide';
import {InputOtp} from './InputOtp';
import {nationalDigits} from './nationalDigits';
import {PhoneInput} from './PhoneInput';

test.each([
  ['typed', '50700042', '50700042'],
  ['with its calling code', '+974 5070 0042', '50700042'],
  ['dialled from abroad', '0097450700042', '50700042'],
  ['copied with marks of direction', '\u202a+974 50700042\u202c', '50700042'],
  ['too long', '507000429', '50700042'],
  ['of another country', '+44 7911 123456', '44791112'],
  ['in Arabic-Indic digits', '٥٠٧', ''],
])('a phone number %s', (_case, text, expected) => {
  expect(nationalDigits(text, '+974', 8)).toBe(expected);
});

function Phone() {
  const [value, setValue] = useState('');
  return <PhoneInput value={value} onChangeText={setValue} />;
}

test('a phone number stands in groups, and can be cleared', async () => {
  render(<Phone />);
  const field = screen.getByLabelText('Phone number');

  fireEvent.changeText(field, '50712');
  expect(field).toHaveDisplayValue('507 12');

  await userEvent.press(screen.getByRole('button', {name: 'Clear'}));
  expect(field).toHaveDisplayValue('');
  expect(screen.queryByRole('button', {name: 'Clear'})).toBeNull();
});

function Code() {
  const [value, setValue] = useState('');
  return <InputOtp value={value} onChangeText={setValue} />;
}

test('a pasted code loses its dash, not a digit', () => {
  render(<Code />);
  const field = screen.getByLabelText('One-time password');
  // The platform cuts a paste to the field's greatest length before the field can clean it.
  expect(field.props.maxLength).toBeUndefined();

  fireEvent.changeText(field, '123-456');
  expect(field).toHaveDisplayValue('123456');
});

test.each([
  {value: 'Harbour', arabic: false, focused: 'left', resting: 'right'},
  {value: 'الميناء', arabic: true, focused: 'right', resting: 'left'},
  {value: 'Harbour', arabic: true, focused: 'left', resting: 'left'},
])(
  'a long $value, arabic $arabic, is cut where it goes on',
  ({value, arabic, focused, resting}) => {
    expect([cutSide(value, true, arabic), cutSide(value, false, arabic)]).toEqual([
      focused,
      resting,
    ]);
  },
);

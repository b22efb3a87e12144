import {fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';

import {renderOnScreen} from '@test/renderOnScreen';

import {Input} from './Input';
import {MultilineInput} from './MultilineInput';

function PromoCode() {
  const [value, setValue] = useState('');
  return <Input label="Promo code" leftIcon="close" value={value} onChangeText={setValue} />;
}

test('offers to clear the field only while there is something in it', () => {
  renderOnScreen(<PromoCode />);
  const field = screen.getByLabelText('Promo code');
  const clear = () => screen.queryByRole('button', {name: 'Clear'});
  expect(clear()).toBeNull();
  fireEvent.changeText(field, 'SUMMER');
  fireEvent.press(screen.getByRole('button', {name: 'Clear'}));
  expect(field.props.value).toBe('');
  expect(clear()).toBeNull();
});

test('a note scrolls by itself only once it may fill its box', () => {
  const scrolls = (note?: string) => {
    renderOnScreen(<MultilineInput placeholder="Note" value={note} />);
    return screen.getByPlaceholderText('Note').props.scrollEnabled;
  };
  expect(scrolls('Ring twice')).toBe(false);
  expect(scrolls('Ring twice\nThird floor\nBlue door')).toBe(true);
  // Its text is not known here.
  expect(scrolls()).toBe(true);
});

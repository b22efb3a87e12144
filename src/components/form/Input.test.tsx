import {fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';

import {renderOnScreen} from '@test/renderOnScreen';

import {Input} from './Input';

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

import {fireEvent, render, screen} from '@testing-library/react-native';

import {ButtonV2} from './ButtonV2';

test('a busy button keeps its name, hides its label and ignores presses', () => {
  const presses: string[] = [];
  const button = (name: string, isLoading: boolean) => (
    <ButtonV2 icon="ri-gift-line" isLoading={isLoading} onPress={() => presses.push(name)}>
      Pay
    </ButtonV2>
  );
  const {rerender} = render(button('first', true));
  fireEvent.press(screen.getByRole('button', {name: 'Pay', busy: true}));
  expect(screen.queryByText('Pay')).toBeNull();
  expect(presses).toEqual([]);

  rerender(button('second', false));
  fireEvent.press(screen.getByText('Pay'));
  expect(presses).toEqual(['second']);
});

import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import MovaroAI from './MovaroAI';

it('answers a question', async () => {
  renderOnScreen(<MovaroAI />, {customer: 102});
  const field = await screen.findByLabelText('Ask for anything');
  fireEvent.changeText(field, 'hello');
  // Until the connection stands, the text stays in the field.
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', {name: 'Send the message'}));
    expect(screen.getByText('hello')).toBeOnTheScreen();
  });
  expect(await screen.findByText(/Tell me what you need/)).toBeOnTheScreen();
});

import {act, fireEvent, screen} from '@testing-library/react-native';

/** Waits for a control of this name and presses it, the first if there are several. */
export async function press(name: string | RegExp, role = 'button') {
  const [control] = await screen.findAllByRole(role, {name});
  await act(async () => fireEvent.press(control!));
}

import {act, fireEvent, screen} from '@testing-library/react-native';

type Name = string | RegExp;

/** Waits for the control of this name and presses it. Two of one name are a fault. */
export async function press(name: Name, role = 'button') {
  const control = await screen.findByRole(role, {name});
  await act(async () => fireEvent.press(control));
}

/** Of several controls of this name, as the cards of a list have them. */
export async function pressFirst(name: Name, role = 'button') {
  const [control] = await screen.findAllByRole(role, {name});
  await act(async () => fireEvent.press(control!));
}

/** Of several controls of this name, the one that lies on top. */
export async function pressLast(name: Name, role = 'button') {
  const controls = await screen.findAllByRole(role, {name});
  await act(async () => fireEvent.press(controls.at(-1)!));
}

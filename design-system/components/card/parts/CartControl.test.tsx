/*
 * Drives the cart control through taps and fake time, with a host component that owns the
 * quantity. The cases cover the first add, closing after three idle seconds, closing on an empty
 * cart, a refused add and a control without stepper.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';

import {CartControl} from './CartControl';

type HostProps = {start?: number; stepper?: boolean; refuses?: boolean};

/** Keeps the quantity as a screen does. */
function Host({start = 0, stepper, refuses = false}: HostProps) {
  const [count, setCount] = useState(start);
  // Reads the count of the current render, so each tap has to be rendered before the next one. A
  // refusal sets the same count again, and the floor keeps a decrease at 0 from going negative.
  const change = (by: number) => () => setCount(refuses ? count : Math.max(0, count + by));
  return (
    <CartControl
      count={count}
      stepper={stepper}
      onAdd={change(1)}
      onIncrement={change(1)}
      onDecrement={change(-1)}
    />
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Goes by the accessible button, because a closed pill may still be mounted but is hidden from
 * accessibility.
 */
const isOpen = () => screen.queryByRole('button', {name: 'increase'}) !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('adds with the first tap, then shows the stepper until nobody has tapped for 3 seconds', () => {
  render(<Host />);
  press('add to cart');
  pass(2900);
  press('increase');
  // 5800 ms after the first tap but only 2900 after the last, so the stepper is open only if the
  // increase restarted the wait.
  pass(2900);
  expect(isOpen()).toBe(true);

  // Now 3200 ms have passed since the last tap, and the badge shows both adds.
  pass(300);
  expect(isOpen()).toBe(false);
  expect(screen.getByText('2')).toBeOnTheScreen();

  // With something in the cart, the button only opens.
  press('change quantity');
  pass(300);
  press('increase');
  expect(screen.getByText('3')).toBeOnTheScreen();
});

it('closes at once when the last item goes', () => {
  render(<Host start={1} />);
  press('change quantity');
  pass(300);
  press('decrease');
  // Enough for the 150 ms collapse, yet far short of the three idle seconds, so the empty cart
  // must have caused the closing.
  pass(200);

  expect(isOpen()).toBe(false);
  expect(screen.getByRole('button', {name: 'add to cart'})).toBeOnTheScreen();
  expect(screen.queryByText('0')).toBeNull();
});

it('stays open for its time when the add was refused', () => {
  // The count stays 0 throughout, which must not be taken for a last item being removed.
  render(<Host refuses />);
  press('add to cart');
  pass(2900);
  expect(isOpen()).toBe(true);
  pass(300);
  expect(isOpen()).toBe(false);
});

it('adds with every tap when it has no stepper', () => {
  // Going from 99 to 101 shows that both taps add, and that the badge writes three digits in full.
  render(<Host stepper={false} start={99} />);
  press('add to cart');
  press('add to cart');
  pass(300);

  expect(isOpen()).toBe(false);
  expect(screen.getByText('101')).toBeOnTheScreen();
});

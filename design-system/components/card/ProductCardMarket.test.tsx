import {fireEvent, render, screen} from '@testing-library/react-native';

import {ProductCardMarket} from './ProductCardMarket';

it('opens from its cover and its texts, but not from the controls on it', () => {
  const taps: string[] = [];
  render(
    <ProductCardMarket
      name="Headphones"
      price="2 837"
      onPress={() => taps.push('open')}
      onFavoritePress={() => taps.push('favorite')}
      onAdd={() => taps.push('add')}
    />,
  );
  fireEvent.press(screen.getByRole('button', {name: 'favorite'}));
  fireEvent.press(screen.getByRole('button', {name: 'add to cart'}));
  screen.getAllByRole('button', {name: 'Headphones'}).forEach(area => fireEvent.press(area));

  expect(taps).toEqual(['favorite', 'add', 'open', 'open']);
});

it('does not hand an open stepper on to the next product of a reused list row', () => {
  const {rerender} = render(<ProductCardMarket name="Headphones" cartCount={1} />);
  fireEvent.press(screen.getByRole('button', {name: 'change quantity'}));
  rerender(<ProductCardMarket name="Speaker" cartCount={1} />);

  expect(screen.getByRole('button', {name: 'change quantity'})).toBeOnTheScreen();
});

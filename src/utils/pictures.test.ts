import {ProductImageValidation} from './pictures';

const partner = 'https://menu-pictures.example/9/burger.jpg';

it.each([
  ['wrapped by the first host', `https://images.movaro.app/${partner}`, partner],
  ['wrapped by the second host', `https://images2.movaro.app/${partner}`, partner],
  ['our own', 'https://images.movaro.app/9/burger.jpg', 'https://images.movaro.app/9/burger.jpg'],
  ['a partner’s own address', partner, partner],
  ['none', undefined, undefined],
])('%s', (_, address, expected) => {
  expect(ProductImageValidation(address)).toBe(expected);
});

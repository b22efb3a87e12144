import {GetProductImage, ProductImageValidation, productPicture} from './pictures';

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

it('reads the paths of a picture text, and nothing from a broken one', () => {
  const product_image = JSON.stringify({appbanner: '', imageBig: 'big.jpg', imageSquare: partner});
  expect(GetProductImage(product_image)).toBe('big.jpg');
  expect(productPicture({product_image}, 'https://images.movaro.app/')).toBe(partner);
  expect(productPicture({product_img: '{"imageSquare":"a.jpg"}'}, 'https://i/')).toBe(
    'https://i/a.jpg',
  );
  expect(GetProductImage('{"imageBig')).toBe('');
  expect(productPicture({product_image: 'null'}, 'https://images.movaro.app/')).toBeUndefined();
});

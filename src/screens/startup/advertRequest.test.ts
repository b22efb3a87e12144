import {startUpAdvert} from '@/records/startup';

import {advertRequest} from './advertRequest';

it.each([
  [
    {vendor_id: 9, product_id: 55},
    {GoToProductDetails: true, GoToProductList: false},
  ],
  [{vendor_id: 9}, {GoToProductList: true, GoToGroceryCategory: false}],
  [{vendor_id: 9, category_id: 12}, {GoToGroceryCategory: true}],
  [{vendor_id: 9, category_id: ''}, {GoToGroceryCategory: false}],
  [{vendor_id: 9, category_id: null}, {GoToGroceryCategory: false}],
])('an advert %p asks for %p', (advert, expected) => {
  expect(advertRequest(startUpAdvert.read({...advert, banner_english: 'page.png'})!)).toMatchObject(
    expected,
  );
});

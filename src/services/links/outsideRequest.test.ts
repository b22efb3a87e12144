import {readOutsideRequest} from './outsideRequest';

it.each([
  [
    'a vendor',
    {vendor_id: '1001', platform_id: '1', DesignType: '2', utm_source: 'sms'},
    {GoToProductList: true, Details: {vendor_id: 1001, platform_id: 1, DesignType: 2}},
  ],
  [
    'a category of a vendor',
    {vendor_id: '5001', category_id: '12', infinite_scroll_disabled: 'true'},
    {
      GoToGroceryCategory: true,
      Details: {vendor_id: 5001, category_id: 12, infinite_scroll_disabled: true},
    },
  ],
  [
    'a product before its category',
    {vendor_id: 1001, product_id: 1001002, category_id: 3},
    {
      GoToProductDetails: true,
      Details: {vendor_id: 1001, product_id: 1001002, category_id: 3},
    },
  ],
  [
    'an order before all else, of an unknown kind as an ordinary one',
    {order_id: '77', vendor_id: '1001', service_type: '14'},
    {GoToViewOrder: true, Details: {order_id: 77, vendor_id: 1001, service_type: 0}},
  ],
  [
    'an unknown vertical is left out',
    {vendor_id: '9', platform_id: '6'},
    {
      GoToProductList: true,
      Details: {vendor_id: 9},
    },
  ],
  [
    'a list',
    {category_slug: 'sushi-bars'},
    {
      GoToAllVendorListing: true,
      Details: {category_slug: 'sushi-bars'},
    },
  ],
  [
    'events by a filter',
    {service_type: '9', filter_id: '3'},
    {
      Details: {service_type: 9, filter_id: 3},
    },
  ],
  ['the cart', {open_cart: '1'}, {open_cart: true, Details: {}}],
  ['an invitation', {inv: 'FAM124'}, {inv: 'FAM124', Details: {}}],
  ['a route', {route: 'Wallet'}, {route: 'Wallet', Details: {from_deeplink: true}}],
  ['a vertical', {platform_id: '112'}, {Details: {platform_id: 112}}],
  ['a story', {story_id: 'coffee'}, {Details: {story_id: 'coffee'}}],
  ['a vertical whose story is 0', {story_id: '0', platform_id: '1'}, {Details: {platform_id: 1}}],
  ['a product without its vendor', {product_id: '5'}, null],
  ['an id that is none', {vendor_id: '1001;drop'}, null],
  ['nought', {order_id: '0'}, null],
  ['a path instead of a code', {story_id: '../../customer'}, null],
  ['a name given twice', {vendor_id: ['1', '2']}, null],
  ['a route that is an address', {route: 'https://example.com'}, null],
  [
    'events by several categories',
    {service_type: '9', category_id: '3, 7,,x'},
    {Details: {service_type: 9, category_id: '3,7'}},
  ],
  [
    'a link in brackets',
    {vendor_id: '1001).'},
    {GoToProductList: true, Details: {vendor_id: 1001}},
  ],
  ['a code before an Arabic comma', {inv: 'FAM-124،'}, {inv: 'FAM-124', Details: {}}],
  ['the cart at the end of a sentence', {open_cart: '1.'}, {open_cart: true, Details: {}}],
  [
    'a service in quotation marks, and words as they are',
    {value: 'شاورما!', service_type: '10”'},
    {Details: {value: 'شاورما!', service_type: 10}},
  ],
  ['only a campaign', {utm_source: 'sms'}, null],
])('%s', (_, given, request) => {
  expect(readOutsideRequest(given, 'deeplink')).toEqual(request);
});

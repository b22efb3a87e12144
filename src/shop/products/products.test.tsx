import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {allowBaskets} from '@test/carts';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import type {SectionKind} from '@/constants/listing';
import {section, type SectionOf} from '@/records/listing';
import {type Vendor, vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {setIsTakeAway, setTakeAwayId} from '@/store/vendor/vendorProductlistSlice';

import {formatPrice} from './formatPrice';
import {MarketplaceVendorRow} from './MarketplaceVendorRow';
import {ProductsSection} from './ProductsSection';
import {RecommendedList} from './RecommendedList';

const wares = (count: number, more: object = {}) =>
  Array.from({length: count}, (_, n) => ({
    id: n + 1,
    name_english: `Ware ${n + 1}`,
    product_price: 10,
    vendor_id: 9401,
    vendor_name: 'Shop',
    platform_id: 94,
    ...more,
  }));
const rail = (more: object) =>
  section.read({
    items_type: 'products',
    Header: 'Deals',
    Filter_id: 301,
    ...more,
  }) as SectionOf<SectionKind.PRODUCTS>;
const seller = (products: object[]) =>
  vendor.read({id: 9401, name_english: 'Shop', products}) as Vendor;
const opened = ({asked}: ReturnType<typeof renderOnScreen>) =>
  asked.map(({payload}) => (payload as {params: object}).params);

/** A rail draws what is out of sight only once it moves. */
const move = (name: string) =>
  fireEvent.scroll(screen.getByTestId(`${name}_products_scroll_horizontal`), {
    nativeEvent: {
      contentOffset: {x: 9},
      contentSize: {width: 999},
      layoutMeasurement: {width: 390},
    },
  });

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.restoreAllMocks());

it.each([
  [null, 2, ''],
  ['abc', 2, 'abc'],
  ['12.0', 2, '12'],
  [' ', 2, '0'],
  [1.005, 2, '1.01'],
  ['2.5', 3, '2.500'],
])('writes the price %p with %i decimals as %p', (value, decimals, written) => {
  expect(formatPrice(value, decimals)).toBe(written);
});

it.each([
  [9401, true],
  [1001, false],
])('adds in place; the pick-up of vendor %i holds for it: %p', async (takeAwayId, isPickUp) => {
  const recorded = jest.spyOn(AnalyticService, 'recordEvent');
  const {store} = renderOnScreen(<RecommendedList item={rail({items: wares(1)})} fromMarket />);
  act(() => {
    store.dispatch(setTakeAwayId(takeAwayId));
    store.dispatch(setIsTakeAway({vendor_id: takeAwayId, value: true}));
  });
  fireEvent.press(screen.getByLabelText(/^Add.*Ware 1|Ware 1.*add/i));
  const added = () => recorded.mock.calls.find(([name]) => name === 'Add Item to Cart')?.[2];
  await waitFor(() =>
    expect(added()).toEqual({
      'Screen Name': 'Recommended List',
      'Vendor Name': 'Shop',
      'Vendor ID': 9401,
      Name: 'Ware 1',
      'Product id': 1,
      Price: 10,
      Quantity: 1,
      from_section: 'Deals',
      section_id: 301,
    }),
  );
  expect(store.getState().cart.items).toHaveLength(1);
  expect(Boolean(store.getState().cart.takeaway_id)).toBe(isPickUp);
});

it('prices and marks compact tiles, and leads to all products of the section', () => {
  const lowered = {
    has_promotion: 1,
    promotion_type_id: 5,
    promotion_value: 25,
    promotion_price: 7.5,
  };
  const item = rail({
    showType: 4,
    items: [...wares(1, lowered), ...wares(1, {id: 2, product_price: 0})],
  });
  const app = renderOnScreen(<RecommendedList item={item} />);
  expect(screen.getByText(/^QAR/)).toHaveTextContent('QAR 7.50');
  expect(screen.getAllByTestId('offer_mark')).toHaveLength(1);
  fireEvent.press(screen.getByLabelText('See all'));
  expect(opened(app)).toEqual([{screen: 'AllProducts', params: {item}}]);
});

it("ends a rail of more than nine products with the way to the vendor's page", () => {
  const app = renderOnScreen(<MarketplaceVendorRow vendor={seller(wares(9))} />);
  move('Shop');
  expect(screen.queryByTestId('see_all_button')).toBeNull();
  app.redraw(<MarketplaceVendorRow vendor={seller(wares(10, {DesignType: 2}))} />);
  expect(screen.getAllByText(/^Ware/)).toHaveLength(9);
  fireEvent.press(screen.getByTestId('see_all_button'));
  expect(opened(app)).toMatchObject([{screen: 'VendorLandingPage', params: {vendor_id: 9401}}]);
});

it.each([
  ['below his card', (shop: Vendor) => <MarketplaceVendorRow vendor={shop} />],
  [
    'on a picture',
    (shop: Vendor) => (
      <ProductsSection
        item={{vendor: shop, bg_image: 'a.png'}}
        callDetails={() => {}}
        fromPlatform
      />
    ),
  ],
])("counts a vendor's product that does not name him, %s", async (_, draw) => {
  const shop = seller(wares(1, {vendor_id: null, platform_id: null}));
  const {store} = renderOnScreen(draw({...shop, platform_id: 94}));
  fireEvent.press(screen.getByLabelText('Add: Ware 1'));
  fireEvent.press(await screen.findByLabelText('One more: Ware 1'));
  expect(store.getState().cart.items).toMatchObject([
    {vendor_id: 9401, platform_id: 94, quantity: 2},
  ]);
});

it("opens the whole of a vendor's own list in the product search", () => {
  const {products} = seller(wares(11, {platform_name: 'Charity', DesignType: 2}));
  const entry = {title: 'Meals', bg_image: 'a.png', custom_list_id: 77, products};
  const app = renderOnScreen(<ProductsSection item={{items: [entry]}} callDetails={() => {}} />);
  move('Meals');
  expect(screen.getAllByText(/^Ware/)).toHaveLength(10);
  fireEvent.press(screen.getByTestId('see_all_button'));
  expect(opened(app)).toEqual([
    {
      screen: 'ProductSearch',
      params: {
        categoryPlaceHolder: true,
        vendor_id: 9401,
        platform_name_english: 'Charity',
        vendor_name: 'Shop',
        listItems: products,
        pageTitle: 'Meals',
        outofzone: false,
        list_id: 77,
        buttonDetails: {key: 'Meals'},
        vendorDetails: {id: 9401, DesignType: 2, platform_id: 94, vendor_name: 'Shop'},
      },
    },
  ]);
});

it("names a shelf's vendor in the cart, though his products do not", async () => {
  const fields = {platform_id: 1, vendor_id: undefined, vendor_name: undefined};
  const shop = {...seller(wares(1, fields)), platform_id: 1, multi_basket: 1 as const};
  const row = {bg_image: 'shelf.png', vendor: shop};
  const {store} = renderOnScreen(
    <ProductsSection item={row} callDetails={jest.fn()} fromPlatform />,
  );
  await act(() => allowBaskets(store));
  await press(/^Add.*Ware 1/);
  await waitFor(() =>
    expect(Object.values(store.getState().multiCart.baskets)).toMatchObject([
      {vendor_info: {vendor_name: 'Shop', multi_basket: 1}},
    ]),
  );
});

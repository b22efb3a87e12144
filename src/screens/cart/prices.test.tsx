import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {View} from 'react-native';

import {menuOf} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {textTable} from '@dev-backend/texts/textTable';
import {changeWorld, getWorld} from '@dev-backend/world';
import {allowBaskets} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {formatCurrency, twoDecimals} from '@/i18n/money';
import {rootNavigationRef as app} from '@/navigation/rootReference';
import type {OrderVerifyResponse} from '@/records/verify';
import ProductDetailsScreen from '@/screens/product/ProductDetailsScreen';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {getProductDetailsAction} from '@/store/productDetails/productDetailsRequests';

import Cart from './Cart';
import {MultiCartScreen} from './hub/MultiCartScreen';

jest.mock('@/store/app/comparePlace', () => ({checkPlaceForCart: () => () => {}}));

const world = getWorld('default');
beforeEach(() => changeWorld(world, {vendors: {1001: {minimum_order: 0}}}));
const ON_SALE = menuOf(world, vendorsIn(world)[1001]!).filter(({stock}) => stock !== 0);

const COVERED = {includeHiddenElements: true};
const Stack = createStackNavigator();
const Menu = () => (
  <View testID="menu">
    <ProgressCart VendorDetails={{id: 1001, platform_id: 1}} />
  </View>
);
const Hub = () => <MultiCartScreen />;

const tap = (control: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => fireEvent.press(control));
const press = async (name: string | RegExp) => tap(await screen.findByRole('button', {name}));
const show = (page: string, params?: object) =>
  act(async () => app.dispatch({type: 'NAVIGATE', payload: {name: page, params}}));

async function choose(control: Parameters<typeof tap>[0]) {
  await tap(control);
  const groupIsFull = screen.queryByRole('button', {name: 'OK'});
  if (groupIsFull) {
    await tap(groupIsFull);
    await waitFor(() => expect(screen.queryByRole('button', {name: 'OK'})).toBeNull());
  }
}

/** Takes the last option of a single choice, and every other choice that its group has room for. */
async function chooseRichly() {
  for (const radio of screen.queryAllByRole('radio')) {
    await tap(radio);
  }
  for (const box of screen.queryAllByRole('checkbox', {checked: false})) {
    await choose(box);
  }
  for (const more of screen.queryAllByRole('button', {name: /^One more/})) {
    await choose(more);
  }
}

it.each(ON_SALE.map(({id, name}) => [name[0], id] as const))(
  'page, cart button, hub, cart and both verifications agree on %s',
  async (_, product_id) => {
    const {store, asked} = renderOnScreen(
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="Menu" component={Menu} />
        <Stack.Screen name="PRODUCT_DETAILS" component={ProductDetailsScreen} />
        <Stack.Screen name="Hub" component={Hub} />
        <Stack.Screen name="Cart" component={Cart} />
      </Stack.Navigator>,
      {customer: 102},
    );
    await act(() => allowBaskets(store, {currency: 'QAR', language_keys: textTable.keys}));
    const place = {latitude: 25.38, longitude: 51.52, address_id: 1021};
    act(() => void store.dispatch(setDeliveryDeatilsAction(place)));
    const details = getProductDetailsAction({product_id, treasureId: null});
    const {Product} = await act(() => store.dispatch(details).unwrap());
    const goodsAt = async (checkout: string, reply: string) => {
      await press('Checkout');
      await waitFor(() =>
        expect(asked.at(-1)).toMatchObject({payload: {params: {screen: checkout}}}),
      );
      const opened = asked.at(-1)?.payload as {
        params: {params: Record<string, OrderVerifyResponse>};
      };
      return opened.params.params[reply]?.sub_total ?? NaN;
    };

    await show('PRODUCT_DETAILS', {item: Product[0]});
    const add = await screen.findByTestId('add_to_cart_button');
    await chooseRichly();
    const onPage = within(add).getByText(/\d/).props.children as unknown;
    await tap(add);
    await screen.findByTestId('menu');

    await show('Hub');
    // A price that the back end quotes otherwise would open the price sheet instead.
    const charged = await goodsAt('MultiCheckoutScreen', 'passResponseData');
    expect(onPage).toBe(formatCurrency(charged));
    const menu = within(screen.getByTestId('menu', COVERED));
    expect(menu.getByText(new RegExp(`(^| )${twoDecimals(charged)} QAR`), COVERED)).toBeTruthy();
    expect(screen.getAllByText(`QAR ${twoDecimals(charged)}`)).toHaveLength(2);

    await press(/^View basket/);
    await show('Cart');
    expect(screen.getByTestId('footer_total')).toHaveTextContent(`QAR ${twoDecimals(charged)}`);
    expect(await goodsAt('PlaceOrder', 'passRespanceData')).toBe(charged);
  },
);

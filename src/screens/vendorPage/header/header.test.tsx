import {act, screen, waitFor} from '@testing-library/react-native';
import {StatusBar} from 'react-native';

import {vendorsIn} from '@dev-backend/shops/town';
import {changeWorld, getWorld} from '@dev-backend/world';
import {add, heldBy, ware} from '@test/carts';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {copyText} from '@/device/clipboard';
import {share} from '@/device/links';
import type {Vendor} from '@/records/vendor';
import VendorLandingPage from '@/screens/vendorPage/landing/VendorLandingPage';
import VendorProductList from '@/screens/vendorPage/menu/VendorProductList';
import {ApiClient} from '@/services/api/ApiClient';
import {updateAuthToken, updateUserPlanData} from '@/store/auth/authSlice';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';
import {setIsTakeAway, setTakeAwayId} from '@/store/vendor/vendorProductlistSlice';

jest.mock('@/device/clipboard', () => ({copyText: jest.fn(async () => true)}));
jest.mock('@/device/links', () => ({share: jest.fn(async () => true)}));

const world = getWorld('default');

async function openMenu(
  vendor_id: number,
  platform_id: number,
  customer?: number,
  passedDetails?: Partial<Vendor>,
) {
  const app = await startWithPages({VendorDetails: VendorProductList}, customer);
  await push('VendorDetails', {vendor_id, platform_id, passedDetails});
  await screen.findByText('Distance');
  return app;
}

describe('the take-away switch', () => {
  it('keeps mark, cart and details in step, and asks only before it clears another vendor’s take-away', async () => {
    const {store, events} = await openMenu(1005, 1);
    const modes = () => {
      const {vendorProductlist, cart} = store.getState();
      return [
        vendorProductlist.vendorTakeaway[1005],
        cart.takeaway_id,
        vendorProductlist.takeAwayId,
      ];
    };
    act(() => void store.dispatch(setTakeAwayId(1005)));
    await press('Takeaway', 'radio');
    expect(modes()).toEqual([true, 1005, 1005]);
    await waitFor(() =>
      expect(sentTo('vendors/detail').map(sent => sent.takeaway_vendor_id)).toEqual([
        undefined,
        1005,
      ]),
    );
    expect(screen.getByText('Open map')).toBeOnTheScreen();

    act(() => {
      store.dispatch(setIsTakeAway({vendor_id: 3001, value: true}));
      add(store, ware(3001001));
    });
    await press('Delivery', 'radio');
    await press('Cancel');
    expect(screen.getByRole('radio', {name: 'Takeaway'})).toBeChecked();
    expect(heldBy(store)).toEqual({cart: ['1 x 3001001']});

    await press('Delivery', 'radio');
    await press('Clear');
    expect(modes()).toEqual([false, null, null]);
    expect(heldBy(store)).toEqual({});
    expect(events('takeaway_toggle_clicked')).toEqual(
      [true, false, false].map(is_takeaway_selected => ({
        takeaway_id: 1005,
        click_source: 'vendor_product_list',
        is_takeaway_selected,
      })),
    );

    act(() => add(store, ware(3002001)));
    await press('Takeaway', 'radio');
    await press('Delivery', 'radio');
    expect(screen.getByRole('radio', {name: 'Delivery'})).toBeChecked();
    expect(heldBy(store)).toEqual({cart: ['1 x 3002001']});
  });

  it('stays, as does the rating, when only the listing has told of them', async () => {
    ApiClient.defaults.adapter = async config => {
      const answer = await devBackendAdapter(config);
      const data = String(answer.data).replace(/"(has_takeaway|rate|rating)":[^,]+,/g, '');
      return {...answer, data};
    };
    await openMenu(1006, 1, undefined, {has_takeaway: 1, rate: '4.5 (200+)', open: 0});
    ApiClient.defaults.adapter = devBackendAdapter;
    expect(screen.getByRole('radio', {name: 'Takeaway'})).toBeOnTheScreen();
    expect(screen.getByText('4.5 (200+)')).toBeOnTheScreen();
    expect(screen.queryByText('Closed')).toBeNull();
  });

  it('takes along this vendor’s cross-vertical basket, and no other', async () => {
    vendorsIn(world)[5001]!.has_takeaway = true;
    const {store} = await openMenu(5001, 5);
    act(() => [5001001, 2001001].forEach(id => add(store, ware(id))));
    await press('Takeaway', 'radio');
    expect(store.getState().multiCart.baskets).toMatchObject({
      '5001_5': {is_takeaway: true},
      '2001_2': {is_takeaway: false},
    });
  });
});

describe('the promotion labels', () => {
  it('open their sheets and pages; a copied code closes its sheet', async () => {
    const {asked} = await openMenu(1007, 1);
    expect(screen.queryByText('Earn pearls')).toBeNull();

    await press('10% off with a code');
    await press('Terms and conditions');
    expect(screen.getByText(/Applies to this shop only/)).toBeOnTheScreen();
    await press(/Copy code/);
    expect(copyText).toHaveBeenCalledWith('SAVE10');
    await waitFor(() => expect(screen.queryByText('SAVE10')).toBeNull());

    await press('Order and win');
    expect(asked).toMatchObject([{payload: {name: 'DrawCouponModal'}}]);
    await press('Pay in 4 instalments');
    expect(await screen.findByText('Order now, pay later')).toBeOnTheScreen();
  });

  it('show the stamp card of a coffee vendor', async () => {
    const {events} = await openMenu(11201, 112, 102);
    await press('Collect stamps');
    expect(await screen.findByLabelText('4/6')).toBeOnTheScreen();
    expect(events('coffee_stamps_viewed')).toEqual([
      {surface: 'stamp_info_sheet', entry_point: 'vendor_pill', vendor_id: 11201},
    ]);
  });

  it.each([
    [4, 'Collect stamps', '2 More Stamps to a Free Drink'],
    [12, 'Your free drink is ready', "You've Earned a Free Drink!"],
  ])('tell without the back end’s words what %i stamps bring', async (held, label, title) => {
    changeWorld(world, {stamps: {102: {11202: held}}});
    ApiClient.defaults.adapter = async config => {
      const answer = await devBackendAdapter(config);
      return {...answer, data: String(answer.data).replaceAll('"popup":', '"words":')};
    };
    await openMenu(11202, 112, 102);
    ApiClient.defaults.adapter = devBackendAdapter;
    await press(label);
    expect(await screen.findByText(title)).toBeOnTheScreen();
  });

  it('are the page’s own again after another vendor has lain above it', async () => {
    await openMenu(1014, 1);
    await push('VendorDetails', {vendor_id: 1007, platform_id: 1});
    await screen.findByText('Order and win');
    await goBack();
    expect(await screen.findByText('Delivered by the shop')).toBeOnTheScreen();
    expect(screen.queryByText('Order and win')).toBeNull();
  });
});

it('saves and shares the vendor of the page, and leads from its sheet to the reviews', async () => {
  const {asked, events} = await openMenu(1008, 1, 102);
  await press('Add to favourites');
  await press('Ok');
  expect(sentTo('favourites/update')).toMatchObject([{vendor_id: 1008, platform_id: 1, status: 1}]);
  expect(await screen.findByRole('button', {name: 'Remove from favourites'})).toBeOnTheScreen();

  await press('Share');
  expect(share).toHaveBeenCalledWith(
    expect.stringMatching(/^Order from Rooster's on Movaro: https:.+vendor_id=/),
  );
  await waitFor(() =>
    expect(sentTo('shares/vendor')).toMatchObject([{vendor_id: 1008, language_id: 0}]),
  );

  await press(/Free delivery with Pro/);
  await press(/Rooster's/);
  await press('View all');
  expect(asked.map(({payload}) => payload)).toMatchObject([
    {name: 'MOVARO_PRO', params: {screen: 'MOVARO_PRO'}},
    {name: 'Common', params: {screen: 'VendorReviews', params: {vendor: {id: 1008}}}},
  ]);
  expect(events('Vendor Info screen view')).toMatchObject([{'Vendor ID': 1008}]);
});

it.each([
  ['menu', 1008, VendorProductList],
  ['landing page', 1009, VendorLandingPage],
])('stops asking a member to join on a %s that was open before', async (_, vendor_id, Page) => {
  const {store} = await startWithPages({Page});
  // An earlier test's member comes back from the storage.
  act(() => void store.dispatch(updateUserPlanData(null)));
  await push('Page', {vendor_id, platform_id: 1});
  await screen.findByText('Join');

  await push('Home', {});
  act(() => void store.dispatch(updateAuthToken('t-121')));
  await act(() => store.dispatch(refreshMembership()));
  await goBack();
  await screen.findByText('Free delivery from QAR 30');
  expect(screen.queryByText('Join')).toBeNull();
});

it('knows the heart of a customer who has signed in meanwhile', async () => {
  const {store} = await openMenu(1001, 1);
  await push('Home', {});
  act(() => void store.dispatch(updateAuthToken('t-102')));
  await goBack();
  expect(await screen.findByRole('button', {name: 'Remove from favourites'})).toBeOnTheScreen();
});

it('writes the clock in white on a banner, and in dark where there is none', async () => {
  const clock = () => screen.UNSAFE_getByType(StatusBar).props.barStyle;
  await openMenu(1001, 1);
  expect(clock()).toBe('light-content');
  await goBack();
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    return {...answer, data: String(answer.data).replaceAll('"image":', '"picture":')};
  };
  await openMenu(1006, 1);
  ApiClient.defaults.adapter = devBackendAdapter;
  expect(clock()).toBe('dark-content');
});

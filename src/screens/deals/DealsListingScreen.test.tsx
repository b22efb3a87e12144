import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {answerWith} from '@test/answerWith';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo} from '@test/requests';

import {List} from '@/components/List';
import {PlatformType} from '@/constants/enumerations';
import {updatePlatformId} from '@/store/platform/platformSlice';

import DealsListingScreen from './DealsListingScreen';

async function showDeals() {
  const shown = renderOnScreen(<DealsListingScreen />);
  await screen.findAllByTestId('deal_card');
  const home = () => shown.store.getState().home;
  return {...shown, home, ids: () => home().dealsProducts.map(deal => deal.id)};
}

const grid = () => screen.UNSAFE_getAllByType(List)[0]!;
function scrollToEnd() {
  fireEvent(grid(), 'scroll', 2000);
  fireEvent(grid(), 'endReached');
}

it('appends the next page, and drops one that comes after the cuisine has changed', async () => {
  const {home, ids} = await showDeals();
  expect(ids()).toHaveLength(20);
  const cuisines = home().deals_cuisines;
  const chip = () => screen.getByRole('button', {name: cuisines[0]!.name_english});

  const latePage = holdAnswer('customer/deals');
  scrollToEnd();
  await latePage.isAnswered();
  fireEvent.press(chip());
  await screen.findAllByTestId('deal_card');
  const ofCuisine = ids();
  await latePage.release();
  expect(ofCuisine.length).toBeLessThan(20);
  expect(ids()).toEqual(ofCuisine);
  expect(home().deals_cuisines).toEqual(cuisines);

  fireEvent.press(chip());
  await screen.findAllByTestId('deal_card');
  expect(ids()).toHaveLength(20);
  scrollToEnd();
  await waitFor(() => expect(ids().length).toBeGreaterThan(20));
  expect(new Set(ids()).size).toBe(ids().length);
});

it('has deals in the morning where there were none in the evening, and leaves a list as it was', async () => {
  const {stop} = answerWith({'customer/deals': {status: true, products: []}});
  renderOnScreen(<DealsListingScreen />);
  await screen.findByTestId('deals_list');
  expect(screen.queryByTestId('deal_card')).toBeNull();
  stop();
  await leaveFor(NIGHT);
  await screen.findAllByTestId('deal_card');
  const asked = requestsTo('customer/deals').length;
  await leaveFor(NIGHT);
  expect(requestsTo('customer/deals')).toHaveLength(asked);
});

it('hands a deal to its vendor, with the stamp flow that the customer was in', async () => {
  const {store, asked, home} = await showDeals();
  await act(async () => store.dispatch(updatePlatformId(PlatformType.COFFEE)));
  const {vendor_id, product_id, platform_id} = home().dealsProducts[0]!;
  fireEvent.press(screen.getAllByTestId('deal_card')[0]!);

  expect(store.getState().platform.platform_id).toBe(platform_id);
  expect(store.getState().services.notificationFlow).toMatchObject({
    GoToProductDetails: true,
    fromDeals: true,
    Details: {vendor_id, product_id: String(product_id)},
  });
  expect(asked[0]?.payload).toMatchObject({
    params: {screen: 'VendorDetails', params: {vendor_id, is_stamp: true, fromDealsListing: true}},
  });
});

import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {Group} from '@dev-backend/listing/filters';
import {add, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {back, expectAsked, fail, heading, PATH, pressChip, startLandings} from '@test/landingPages';
import {leaveFor, leaveForAMinute, NIGHT} from '@test/leaveFor';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {PlatformType} from '@/constants/enumerations';
import {ChipId} from '@/constants/listing';
import {LONG_WAIT_MS} from '@/hooks/useIsLate';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {selectPlatformFilter} from '@/store/listing/platformFilterSlice';

const {PHARMACY, FLOWERS, GROCERY, MARKET} = PlatformType;

afterEach(() => jest.useRealTimers());

it('does not make the vertical visited last the home tab of a shipping market', async () => {
  const {open} = await startLandings();
  open(FLOWERS, undefined, 'Home');
  await expectAsked({platform_id: PlatformType.RESTAURANT});
});

it('offers another try for a failed load, and keeps the vendors when a chip fails', async () => {
  const {open} = await startLandings();
  fail();
  open(PHARMACY);
  await press('Try again');
  await heading('All pharmacies');
  const vendors = screen.getAllByRole('checkbox', {name: /Favourite/}).length;
  fail();
  await pressChip('Offers');
  await screen.findByText('Planted fault');
  expect(screen.getAllByRole('checkbox', {name: /Favourite/})).toHaveLength(vendors);
});

it('offers another try while a filter hangs', async () => {
  const {open} = await startLandings();
  open(PHARMACY);
  await heading('All pharmacies');
  const hung = holdAnswer(PATH);
  jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']});
  await pressChip('Offers');
  await hung.isAnswered();
  act(() => jest.advanceTimersByTime(LONG_WAIT_MS));
  fireEvent.press(screen.getByRole('button', {name: 'Try again'}));
  await heading('All pharmacies');
  expect(sentTo(PATH).at(-1)).toMatchObject({filter_by: [{id: ChipId.OFFERS}]});
});

it('loads once for a new place, a covered landing when it is in front again', async () => {
  const {store, open} = await startLandings();
  open(GROCERY, {}, 'PlatformDetailsGrocery');
  await heading('All supermarkets');
  open(PHARMACY);
  await heading('All pharmacies');
  act(() => void store.dispatch(setHomeIsLoading(true)));
  await heading('All pharmacies');
  back();
  await heading('All supermarkets');
  expect(sentTo(PATH).map(({platform_id}) => platform_id)).toEqual([5, 4, 4, 5]);
  // Home has not loaded yet.
  expect(store.getState().filter.homeIsLoading).toBe(true);
});

it('asks again after a night, a covered landing when it is in front again, and keeps its rows meanwhile', async () => {
  const {open} = await startLandings();
  open(GROCERY, {}, 'PlatformDetailsGrocery');
  await heading('All supermarkets');
  open(PHARMACY);
  await heading('All pharmacies');
  await leaveForAMinute();
  const late = holdAnswer(PATH);
  await leaveFor(NIGHT);
  await late.isAnswered();
  expect(screen.getByRole('header', {name: 'All pharmacies'})).toBeVisible();
  // The operator's notice stays too.
  expect(screen.getByText('Prescriptions')).toBeOnTheScreen();
  await late.release();
  fail();
  back();
  await waitFor(() => expect(sentTo(PATH)).toHaveLength(4));
  expect(await heading('All supermarkets')).toBeVisible();
  expect(sentTo(PATH).map(({platform_id}) => platform_id)).toEqual([5, 4, 4, 5]);
  expect(screen.queryByText('Try again')).toBeNull();
});

it('keeps after a night what stands above a filtered list', async () => {
  const {store, open} = await startLandings();
  open(PHARMACY);
  await pressChip('Offers');
  await expectAsked({filter_by: [{id: ChipId.OFFERS}]});
  const sections = () => selectPlatformFilter(store.getState()).ids;
  const shown = sections();
  await leaveFor(NIGHT);
  await waitFor(() => expect(sentTo(PATH)).toHaveLength(3));
  await expectAsked({filter_by: [{id: ChipId.OFFERS}]});
  expect(sections()).toEqual(shown);
});

it("takes a marketplace section's vertical, filter and title from the route", async () => {
  const {open} = await startLandings();
  open(FLOWERS, {platform_id: MARKET, filter_id: Group.NEW, fromMarket: true, title: 'Just in'});
  await heading('Just in');
  await expectAsked({platform_id: MARKET, filter_id: [Group.NEW]});
  expect(screen.queryByText('Clear filter')).toBeNull();
});

it("keeps the grocery's view apart from the others'", async () => {
  const {store, open} = await startLandings();
  open(GROCERY, {fromBottomTab: true}, 'PlatformDetailsGrocery');
  await press('Card view', 'radio');
  await press('List view', 'radio');
  expect(selectPlatformFilter(store.getState())).toMatchObject({groceryToggle: 2, toggleValue: 1});
});

it('keeps the basket in reach while a notice is open', async () => {
  const {store, open} = await startLandings();
  open(PHARMACY);
  await screen.findByText('Prescriptions');
  act(() => add(store, ware(4001001)));
  expect(screen.getByTestId('open_cart_button')).toBeTruthy();
  expect(screen.getByText('Prescriptions')).toBeTruthy();
});

it('refreshes with what is chosen', async () => {
  const {open} = await startLandings();
  open(PHARMACY);
  await pressChip('Offers');
  await expectAsked({filter_by: [{id: ChipId.OFFERS}]});
  fireEvent(screen.getByTestId('landing_list'), 'refresh');
  await waitFor(() => expect(sentTo(PATH)).toHaveLength(3));
  await expectAsked({platform_id: PHARMACY, start: 0, filter_by: [{id: ChipId.OFFERS}]});
});

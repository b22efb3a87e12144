import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {Group, SortOrder} from '@dev-backend/listing/filters';
import {holdAnswer} from '@test/holdAnswer';
import {back, expectAsked, heading, PATH, pressChip, startLandings} from '@test/landingPages';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {PlatformType} from '@/constants/enumerations';
import {ChipId, FilterId} from '@/constants/listing';
import type {VendorDetailsParams} from '@/navigation/params';
import {setSelectedFilterByAction} from '@/store/listing/filterSlice';
import {dispatchPrefetchPlatformListingFilters} from '@/store/listing/platformDetailsScreen';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import {globalValues} from '@/utils/globalValues';

const {PHARMACY, FLOWERS, MARKET} = PlatformType;
/** Of the filters above the chips, which may have the same words. */
const pressFilter = async (name: string) =>
  fireEvent.press(await screen.findByTestId(`${name}_button`));

it('gives each landing its own vendors and choices, and home its own back', async () => {
  const {store, open} = await startLandings();
  act(() => void store.dispatch(setSelectedFilterByAction({id: ChipId.PRO})));
  open(PHARMACY);
  await expectAsked({platform_id: PHARMACY, filter_by: []});
  await pressFilter('Top rated');
  await pressChip('Offers');
  const chosen = {filter_id: [Group.TOP_RATED], filter_by: [{id: ChipId.OFFERS}]};
  await expectAsked(chosen);

  act(() => dispatchPrefetchPlatformListingFilters(store.dispatch, FLOWERS, Group.FAST));
  open(FLOWERS, {isFilter: true});
  await heading('All florists');
  await expectAsked({platform_id: FLOWERS, filter_id: [Group.FAST], filter_by: []});

  const requests = sentTo(PATH).length;
  back();
  expect(screen.getByRole('header', {name: 'All pharmacies'})).toBeOnTheScreen();
  expect(store.getState().platform).toMatchObject({platform_id: PHARMACY, isPlatform: true});
  expect(sentTo(PATH)).toHaveLength(requests);
  await pressChip('Pro');
  await expectAsked({
    platform_id: PHARMACY,
    filter_id: chosen.filter_id,
    filter_by: [...chosen.filter_by, {id: ChipId.PRO}],
  });

  back();
  expect(store.getState().filter).toMatchObject({
    selectedFilterBy: [{id: ChipId.PRO}],
    selectedFilterIds: [],
  });
  expect(store.getState().platform.isPlatform).toBe(false);
});

it('opens vendors for pick-up from the list that was filtered by it, and from no other', async () => {
  const {store, asked, open} = await startLandings();
  const openFirst = async () => {
    const [heart] = await screen.findAllByRole('checkbox', {name: /Favourite/});
    fireEvent.press(screen.getAllByText(heart!.props.accessibilityLabel.split(': ')[1])[0]!);
    await waitFor(() => expect(globalValues.isNav).toBe(false), {timeout: 5000});
    const {vendor_id} = (asked.at(-1)!.payload as {params: {params: VendorDetailsParams}}).params
      .params;
    return deriveVendorTakeaway(store.getState(), Number(vendor_id));
  };
  open(PHARMACY);
  expect(await openFirst()).toBe(false);
  await pressChip('Pick-up');
  await expectAsked({filter_by: [{id: ChipId.TAKE_AWAY}]});
  expect(await openFirst()).toBe(true);
  open(PHARMACY, {vendors: {Filter_id: Group.BRANDS}}, 'AllVendors');
  expect(await openFirst()).toBe(false);
});

it('finishes a reload that another landing cut short, and leaves that one in its zone', async () => {
  const {store, open} = await startLandings();
  open(PHARMACY);
  await pressFilter('Beyond your area');
  const late = holdAnswer(PATH);
  await press('Look around');
  await late.isAnswered();
  open(FLOWERS);
  await late.release();
  await heading('All florists');
  expect(store.getState().cart.is_odz).toBe(false);

  back();
  await expectAsked({platform_id: PHARMACY, filter_id: [FilterId.OUT_OF_ZONE]});
  expect(store.getState().cart.is_odz).toBe(true);
});

it("lets the customer take back a banner's filter that no tile shows", async () => {
  const {store, open} = await startLandings();
  act(() => dispatchPrefetchPlatformListingFilters(store.dispatch, MARKET, Group.TOP_RATED));
  open(MARKET, {fromBottomTab: true}, 'PlatformDetailsMarket');
  await press('Clear filter');
  await expectAsked({platform_id: MARKET, filter_id: []});
  expect(screen.queryByText('Clear filter')).toBeNull();
});

it('applies what the sheets show to the listing that opened them', async () => {
  const {store, open} = await startLandings();
  open(MARKET, {}, 'PlatformDetailsMarket');
  const sorted = {platform_id: MARKET, filter_by: [{id: ChipId.SORT, item_id: SortOrder.NEAREST}]};
  await pressChip('Sort by');
  await press('Nearest', 'radio');
  await press('Apply');
  await waitFor(() => expect(sentTo(PATH).at(-1)).toMatchObject(sorted));

  await pressChip('Sort by');
  expect(await screen.findByRole('radio', {name: 'Nearest'})).toBeChecked();
  await press('Apply');
  await waitFor(() => expect(sentTo(PATH)).toHaveLength(3));
  expect(sentTo(PATH).at(-1)).toMatchObject(sorted);

  await press('Cuisines');
  expect(await screen.findByRole('button', {name: 'Apply'})).toBeDisabled();
  const [cuisine] = store.getState().modal.cusinesItems?.cuisines?.slice(-1) ?? [];
  const name = cuisine?.name_english ?? '';
  fireEvent.changeText(screen.getByLabelText('Search Something Specific'), name.toUpperCase());
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Apply');
  await waitFor(() =>
    expect(sentTo(PATH).at(-1)).toMatchObject({...sorted, cuisines: [cuisine?.id]}),
  );
  expect(store.getState().filter).toMatchObject({selectedCuisines: [], selectedFilterBy: []});

  await press('Cuisines: 1');
  await press('Reset');
  await waitFor(() => expect(sentTo(PATH).at(-1)).toMatchObject({cuisines: [], filter_by: []}));
});

it.each([
  ['On offer', Group.OFFERS, false],
  ['Beyond your area', FilterId.OUT_OF_ZONE, true],
])(
  'stays with its title when the sheet takes all choices back: %s',
  async (title, filter_id, isOdz) => {
    const {store, open} = await startLandings();
    open(MARKET, {platform_id: MARKET, filter_id, fromMarket: true, title});
    await press('Cuisines');
    fireEvent.press((await screen.findAllByRole('checkbox')).at(-1)!);
    await press('Apply');
    await press('Cuisines: 1');
    await press('Reset');
    await expectAsked({cuisines: [], filter_id: [filter_id]});
    expect(store.getState().cart.is_odz).toBe(isOdz);
  },
);

it('lists vendors beyond the zone after asking, and marks the cart until it closes', async () => {
  const {store, open} = await startLandings();
  open(PHARMACY);
  await pressFilter('Beyond your area');
  await press('Look around');
  await expectAsked({filter_id: [FilterId.OUT_OF_ZONE]});
  expect(sentTo(PATH)).toHaveLength(2);
  expect(screen.getByTestId('Free delivery_button')).toBeDisabled();
  expect(screen.getByRole('button', {name: 'Under 30 min'})).toBeDisabled();

  await pressFilter('Offers');
  await expectAsked({filter_id: [FilterId.OUT_OF_ZONE, Group.OFFERS]});
  expect(store.getState().cart.is_odz).toBe(true);
  back();
  expect(store.getState().cart.is_odz).toBe(false);
});

import {waitFor} from '@testing-library/react-native';

import {type Fault, faultsIn} from '@dev-backend/faults';
import {changeWorld, getWorld} from '@dev-backend/world';

import {PlatformType} from '@/constants/enumerations';
import {ChipId, FilterId, SectionKind} from '@/constants/listing';
import {listing as listingShape} from '@/records/listing';
import {updateAuthToken} from '@/store/auth/authSlice';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {createAppStore} from '@/store/store';

import {setHomeIsLoading} from './filterSlice';
import {closeListing, openListing, snapshotOfLanding} from './landingVisits';
import {
  getResturantListAction,
  getSorttListAction,
  initialResturantInfo,
  platformListingThunks,
  vendorAllListAction,
  vendorsloadMoreAction,
} from './listingRequests';
import {LANDINGS} from './listings';
import {
  HOME_LISTING,
  listingOf,
  type ListingTarget,
  loadListing,
  loadNextPage,
  reloadListing,
  renewListing,
  selectHasNextPage,
} from './listingSteps';
import {isDefaultVendors, isProductsPage, isSwimline, nextStart} from './sections';
import {selectVendors, vendorsList} from './vendorsSlice';

const PATH = 'customer/v4/vendors/list';
const RESTAURANTS: ListingTarget = {name: 'general', platformId: PlatformType.RESTAURANT};
const FLOWERS: ListingTarget = {name: 'general', platformId: PlatformType.FLOWERS};
const MARKET: ListingTarget = {name: 'market', platformId: PlatformType.MARKET};

const plant = (fault: Omit<Fault, 'path'>) =>
  faultsIn(getWorld('default')).push({path: PATH, ...fault});

function newStore() {
  const {store} = createAppStore();
  return {
    dispatch: store.dispatch,
    subscribe: (listener: () => void) => store.subscribe(listener),
    getState: () => store.getState(),
  };
}

async function open(target: ListingTarget) {
  const {dispatch, subscribe, getState} = newStore();
  await dispatch(loadListing(target));
  const {sortAndDefaultSelector, actions} = listingOf(target);
  const sections = () => sortAndDefaultSelector(getState());
  const entries = () => sections().find(isDefaultVendors)?.items ?? [];
  return {
    dispatch,
    subscribe,
    getState,
    sections,
    entries,
    vendors: () => entries().flatMap(entry => (isSwimline(entry) ? [] : [entry])),
    pressChip: (id: ChipId) => {
      dispatch(actions.setListingSelectedFilterByAction({id}));
      return dispatch(reloadListing(target));
    },
    pageToTheEnd: async () => {
      let pages = 0;
      for (; selectHasNextPage(getState(), target); pages++) {
        // A fling reaches the end more than once.
        await Promise.all([dispatch(loadNextPage(target)), dispatch(loadNextPage(target))]);
      }
      return pages;
    },
  };
}

it('skips sections and rails of an unknown kind, and damaged ones', () => {
  const items = [{id: '7'}, {name: 'No id'}, {id: 8, is_swimline: 1, items_type: 'games'}];
  const read = listingShape.read({
    app_categories: [null, {items_type: 'games'}, {items_type: 'vendors', title: 'All', items}],
  });
  expect(read?.app_categories).toMatchObject([{Header: 'All', items: [{id: 7}]}]);
});

it('takes a page for full although one of its vendors cannot be read', () => {
  const {dispatch, getState} = newStore();
  const items = Array.from({length: 51}, (_, id) => (id === 0 ? {name: 'No id'} : {id}));
  const main = {items_type: 'vendors', category_slug: 'default', items};
  const data = listingShape.read({app_categories: [main]})!;
  const request = initialResturantInfo();
  dispatch(platformListingThunks.vendorList.fulfilled(data, '', request));
  dispatch(getResturantListAction.fulfilled(data, '', request));
  for (const target of [RESTAURANTS, HOME_LISTING]) {
    expect(selectHasNextPage(getState(), target)).toBe(true);
  }
});

it('finds every kind of section on the landings of the town', async () => {
  const {dispatch, sections} = await open(RESTAURANTS);
  const kinds = new Set<SectionKind>();
  for (const platformId of Object.values(PlatformType).filter(id => typeof id === 'number')) {
    await dispatch(loadListing({name: 'general', platformId}));
    expect(sections().find(isDefaultVendors)?.items.length).toBeGreaterThan(0);
    sections().forEach(({items_type}) => kinds.add(items_type));
  }
  expect([...kinds].sort()).toEqual(Object.values(SectionKind).sort());
});

it.each([RESTAURANTS, HOME_LISTING])('pages $name to its end without doubles', async target => {
  changeWorld(getWorld('default'), {listing: {restaurants: 300}});
  const {vendors, pageToTheEnd} = await open(target);
  expect(await pageToTheEnd()).toBe(5);
  // One of the 300 does not deliver here.
  expect(vendors()).toHaveLength(299);
  expect(new Set(vendors().map(({id}) => id)).size).toBe(299);
});

it.each([RESTAURANTS, HOME_LISTING])(
  'renews $name as far as it was paged, and goes on from there at once',
  async target => {
    changeWorld(getWorld('default'), {listing: {restaurants: 300}});
    const {dispatch, getState, subscribe, vendors} = await open(target);
    await dispatch(loadNextPage(target));
    const listed = vendors().length;
    // A list may report its end as soon as the new vendors are there.
    const starts = new Set<number>();
    subscribe(() => starts.add(listingOf(target).partition(getState()).platformFilterStart));
    await dispatch(renewListing(target));
    expect(vendors()).toHaveLength(listed);
    expect([...starts]).toEqual([102]);
    expect(listingOf(target).thunks.isWaiting()).toBe(false);
  },
);

it.each([RESTAURANTS, HOME_LISTING])(
  'renews $name and goes on at its end, where the next page had not come',
  async target => {
    changeWorld(getWorld('default'), {listing: {restaurants: 300}});
    const {dispatch, vendors} = await open(target);
    const grown = async (from: number) =>
      waitFor(() => expect(vendors().length).toBeGreaterThan(from));

    // A phone that wakes up may first send into a dead connection.
    const first = vendors().length;
    plant({answer: 'none', times: 2});
    await expect(dispatch(loadNextPage(target))).rejects.toBeDefined();
    await expect(dispatch(renewListing(target))).rejects.toBeDefined();
    await dispatch(renewListing(target));
    await grown(first);

    // The end is reached while the renewal is under way.
    const second = vendors().length;
    const renewal = dispatch(renewListing(target));
    await dispatch(loadNextPage(target));
    await renewal;
    await grown(second);
  },
);

it('leaves no vendor out where the back end sends only one page when asked for two', async () => {
  changeWorld(getWorld('default'), {listing: {restaurants: 300}});
  const {entries, sections} = await open(HOME_LISTING);
  expect(entries().some(isSwimline)).toBe(true);
  expect(nextStart(102, sections().find(isDefaultVendors))).toBe(51);
});

it('goes on with products after the last vendor, and asks again for a page that failed', async () => {
  const {dispatch, sections, pageToTheEnd} = await open(MARKET);
  plant({status: 500});
  await expect(dispatch(loadNextPage(MARKET))).rejects.toBeDefined();
  await pageToTheEnd();
  expect(sections().find(isProductsPage)?.items.length).toBeGreaterThan(51);
});

it('goes on with the products that a filter has left in place', async () => {
  const {sections, pressChip, pageToTheEnd} = await open(MARKET);
  const products = () => sections().find(isProductsPage)?.items.length;
  const first = products();
  await pressChip(ChipId.PRO);
  await pageToTheEnd();
  expect(products()).toBeGreaterThan(first ?? 0);
});

it('brings back the sections that a refreshed filter has taken with it', async () => {
  const {dispatch, getState, sections, pressChip} = await open(MARKET);
  const keys = sections().map(({uniqueKey}) => uniqueKey);
  await pressChip(ChipId.PRO);
  await dispatch(loadListing(MARKET));
  expect(sections().length).toBeLessThan(keys.length);
  await pressChip(ChipId.PRO);
  expect(sections().map(({uniqueKey}) => uniqueKey)).toEqual(keys);
  expect(LANDINGS.market.partition(getState()).isFilterPlatormLoading).toBe(false);
});

it('shows the vendors when a renewal takes the place of the load that a cleared filter has begun', async () => {
  const {dispatch, getState, sections, pressChip} = await open(MARKET);
  const keys = sections().map(({uniqueKey}) => uniqueKey);
  await pressChip(ChipId.PRO);
  await dispatch(loadListing(MARKET));
  const replaced = pressChip(ChipId.PRO);
  const renewal = dispatch(renewListing(MARKET));
  await expect(replaced).rejects.toBeDefined();
  await renewal;
  expect(LANDINGS.market.partition(getState()).isFilterPlatormLoading).toBe(false);
  expect(sections().map(({uniqueKey}) => uniqueKey)).toEqual(keys);
});

it.each([RESTAURANTS, FLOWERS, MARKET, HOME_LISTING])(
  'shows only the last choice, in place, on $name $platformId',
  async target => {
    const {sections, vendors, pressChip} = await open(target);
    const keys = sections().map(({uniqueKey}) => uniqueKey);
    plant({delay_ms: 100});
    const ends = await Promise.allSettled([
      pressChip(ChipId.PRO),
      pressChip(ChipId.PRO),
      pressChip(ChipId.TAKE_AWAY),
    ]);
    expect(ends.map(({status}) => status)).toEqual(['rejected', 'rejected', 'fulfilled']);
    expect(new Set(vendors().map(({has_takeaway}) => has_takeaway))).toEqual(new Set([1]));
    expect(sections().map(({uniqueKey}) => uniqueKey)).toEqual(keys);
  },
);

it.each([RESTAURANTS, HOME_LISTING])(
  'takes a choice back with which $name could not be listed, and goes on as before',
  async target => {
    changeWorld(getWorld('default'), {listing: {restaurants: 300}});
    const {dispatch, getState, vendors, pressChip, pageToTheEnd} = await open(target);
    await pressChip(ChipId.TAKE_AWAY);
    await dispatch(loadNextPage(target));
    const listed = vendors().length;
    plant({status: 500});
    await expect(pressChip(ChipId.PRO)).rejects.toBeDefined();

    expect(LANDINGS.general.partition(getState()).isFilterPlatormLoading).toBe(false);
    expect(getState().filter.selectedFilterBy).toEqual([{id: ChipId.TAKE_AWAY}]);
    expect(vendors()).toHaveLength(listed);
    await pageToTheEnd();
    expect(new Set(vendors().map(({id}) => id)).size).toBe(vendors().length);
    expect(vendors().length).toBeGreaterThan(listed);
  },
);

it.each([RESTAURANTS, HOME_LISTING])(
  'takes a choice back with the refresh that has replaced its reload and failed, and goes on with $name',
  async target => {
    const {dispatch, getState, pressChip} = await open(target);
    plant({status: 500});
    plant({status: 500});
    const replaced = pressChip(ChipId.PRO);
    const refresh = dispatch(loadListing(target));
    const ends = await Promise.allSettled([replaced, refresh]);
    expect(ends.map(({status}) => status)).toEqual(['rejected', 'rejected']);
    expect(getState().filter.selectedFilterBy).toEqual([]);
    expect(selectHasNextPage(getState(), target)).toBe(true);
  },
);

it("takes home's choice back behind the landing that has opened over it", async () => {
  const {dispatch, getState, pressChip} = await open(HOME_LISTING);
  plant({status: 500, delay_ms: 100});
  const late = pressChip(ChipId.PRO);
  dispatch(openListing('general', {visit: 'flowers', filterId: FilterId.OUT_OF_ZONE}));
  await expect(late).rejects.toBeDefined();
  expect(getState().filter.selectedFilterIds).toEqual([FilterId.OUT_OF_ZONE]);
  dispatch(closeListing('general'));
  expect(getState().filter.selectedFilterBy).toEqual([]);
});

it("goes on with home's own choice when a landing has opened over its renewal", async () => {
  changeWorld(getWorld('default'), {listing: {restaurants: 300}});
  const {dispatch, vendors, pressChip} = await open(HOME_LISTING);
  await pressChip(ChipId.TAKE_AWAY);
  const listed = vendors().length;
  const renewal = dispatch(renewListing(HOME_LISTING));
  await dispatch(loadNextPage(HOME_LISTING));
  dispatch(openListing('general', {visit: 'flowers'}));
  await renewal;
  await waitFor(() => expect(vendors().length).toBeGreaterThan(listed));
  expect(new Set(vendors().map(({has_takeaway}) => has_takeaway))).toEqual(new Set([1]));
});

it("leaves the home listing alone for a caller's own list", async () => {
  const {dispatch, vendors} = await open(HOME_LISTING);
  const own = (id: number) =>
    dispatch(getSorttListAction({...initialResturantInfo(), cuisines: [id], isOwnList: true}));
  const [first, second] = await Promise.all([own(1).unwrap(), own(2).unwrap()]);
  expect(first?.items[0]).not.toEqual(second?.items[0]);
  expect(vendors()).toHaveLength(51);
});

it('shows a covered landing again, and takes no answer for the one that closed', async () => {
  const {dispatch, getState, vendors, pressChip} = await open(RESTAURANTS);
  await pressChip(ChipId.PRO);
  const [before, snapshot] = [vendors(), snapshotOfLanding(getState(), 'general')];
  await dispatch(loadListing(FLOWERS));
  const late = dispatch(reloadListing(FLOWERS));
  dispatch(closeListing('general'));
  dispatch(openListing('general', {visit: 'restaurants', snapshot}));
  await expect(late).rejects.toBeDefined();
  expect(vendors()).toEqual(before);
  expect(getState().filter.selectedFilterBy).toEqual([{id: ChipId.PRO}]);
});

it('marks the grocery and market landings for loading when the place changes', async () => {
  const {dispatch, getState} = await open(MARKET);
  dispatch(LANDINGS.market.actions.setListingHomeIsLoading(false));
  dispatch(setHomeIsLoading(true));
  expect(LANDINGS.market.homeIsLoadingSelector(getState())).toBe(true);
});

it('fills and empties a heart inside a rail, but only for the vertical that was sent', async () => {
  const {dispatch, entries} = await open(RESTAURANTS);
  dispatch(updateAuthToken('t-101'));
  const inRail = () => entries().find(isSwimline)?.items[0] as {id: number; favourite: number};
  const hearts = [];
  for (const [platform_id, status] of [
    [5, 1],
    [1, 1],
    [1, 0],
  ] as const) {
    await dispatch(addFavoriteVendorAction({vendor_id: inRail().id, platform_id, status})).unwrap();
    hearts.push(inRail().favourite);
  }
  expect(hearts).toEqual([0, 1, 0]);
});

it('keeps only the main list for "See All", and moves on only after a page with vendors', async () => {
  const {dispatch, getState} = newStore();
  await dispatch(vendorAllListAction(initialResturantInfo()));
  await dispatch(vendorsloadMoreAction({...initialResturantInfo(), start: 51}));
  await dispatch(vendorsloadMoreAction({...initialResturantInfo(), start: 900}));
  expect(vendorsList(getState())).toMatchObject([{uniqueKey: 'key_0', category_slug: 'default'}]);
  expect(selectVendors(getState())).toMatchObject({
    vendorsStart: 102,
    initialLoading: false,
    sort: [{items_type: 'sort'}],
  });
});

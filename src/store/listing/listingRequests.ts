import {PlatformType} from '@/constants/enumerations';
import {PAGE_LENGTH} from '@/constants/listing';
import type {ListingData, ListingRequest} from '@/records/listing';
import {vendorsListRoute} from '@/records/routes/listing';
import {ask} from '@/services/api/ask';
import {createRequestAction, REPEATABLE} from '@/store/createRequestAction';

import {findDefaultProductsSection, isDefaultVendors} from './sections';

/** The body that asks for the first page of a vertical, with nothing chosen. */
export const initialResturantInfo = (platformId?: number | null): ListingRequest => ({
  platform_id: platformId || PlatformType.RESTAURANT,
  start: 0,
  end: PAGE_LENGTH,
  cuisines: [],
  filter_id: [],
  filter_by: [],
  isLandingPage: true,
});

type Given = ListingRequest & {
  /** The caller shows the answer itself: no partition takes it and no other request cancels it. Not sent. */
  isOwnList?: true;
  /** What shows stays until the answer is there. Not sent. */
  isRenewal?: true;
};

/** Makes the requests of one listing. A load or reload cancels whatever that listing still waits for. */
function requestsOfOneListing() {
  const running = new Set<() => void>();
  const cancel = () => {
    running.forEach(abort => abort());
    running.clear();
  };
  const request = <Name extends string, Reply>(
    name: Name,
    role: 'replaces' | 'appends',
    pick: (data: ListingData) => Reply,
  ) =>
    createRequestAction(name, async ({isOwnList, ...given}: Given, {signal, abort}) => {
      const {isRenewal: _, ...body} = given;
      if (!isOwnList) {
        if (role === 'replaces') {
          cancel();
        }
        running.add(abort);
      }
      try {
        const options = {signal, ...(role === 'appends' && REPEATABLE)};
        return pick((await ask(vendorsListRoute, body, options)).data);
      } finally {
        running.delete(abort);
      }
    });
  return {request, cancel, isWaiting: () => running.size > 0};
}

const whole = (data: ListingData) => data;
const mainList = (data: ListingData) => data.app_categories.find(isDefaultVendors);
const productsPage = (data: ListingData) => findDefaultProductsSection(data.app_categories);

export type LandingPrefix = 'platformfilter' | 'platformListingGrocery' | 'platformListingMarket';

function makeScopedThunks(prefix: LandingPrefix) {
  const {request, cancel, isWaiting} = requestsOfOneListing();
  return {
    vendorList: request(`${prefix}/vendorList`, 'replaces', whole),
    sortList: request(`${prefix}/sortList`, 'replaces', mainList),
    loadMore: request(`${prefix}/loadMore`, 'appends', mainList),
    loadMorePaginatedProducts: request(
      `${prefix}/loadMorePaginatedProducts`,
      'appends',
      productsPage,
    ),
    cancel,
    isWaiting,
  };
}
export type LandingThunks = ReturnType<typeof makeScopedThunks>;

export const platformListingThunks = makeScopedThunks('platformfilter');
export const groceryPlatformListingThunks = makeScopedThunks('platformListingGrocery');
export const marketPlatformListingThunks = makeScopedThunks('platformListingMarket');

// The landings take them from `platformListingThunks`; no screen uses these names.
export const {
  vendorList: platformGetResturantListActionFilter,
  sortList: getPlatformSorttListAction,
  loadMore: loadMoreActionFilter,
  loadMorePaginatedProducts: loadMorePaginatedProductsAction,
} = platformListingThunks;

const home = requestsOfOneListing();
export const getResturantListAction = home.request('filter/resturantList', 'replaces', whole);
export const getSorttListAction = home.request('filter/sortList', 'replaces', mainList);
export const loadMoreAction = home.request('filter/loadMore', 'appends', mainList);

export const homeListingThunks = {
  vendorList: getResturantListAction,
  sortList: getSorttListAction,
  loadMore: loadMoreAction,
  cancel: home.cancel,
  isWaiting: home.isWaiting,
};

const seeAll = requestsOfOneListing();
export const vendorAllListAction = seeAll.request('vendors/sortList', 'replaces', whole);
export const vendorsloadMoreAction = seeAll.request(
  'vendors/loadMore',
  'appends',
  data => data.app_categories,
);

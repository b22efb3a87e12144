import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {MarketplaceRequest} from '@/records/marketplace';
import {marketplaceRoute} from '@/records/routes/marketplace';
import {ask} from '@/services/api/ask';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {signedOut} from '@/store/auth/signedOut';
import {createRequestAction, createRouteAction, REPEATABLE} from '@/store/createRequestAction';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {joinStore} from '@/store/partitions';

import {
  emptyPage,
  getPageKey,
  type MarketplacePage,
  resetMarketplaceListingProducts,
  takeReply,
} from './pages';
import {
  type MarketplaceSelections,
  serializeMarketplacePageFilters,
  serializeMarketplaceRequestFilters,
} from './selections';

type MarketplaceState = {pages: Partial<Record<string, MarketplacePage>>};
type FilterChange = {pageKey: string} & Partial<MarketplaceSelections>;
type Ended = {requestId: string; arg: {category_id?: number}};

const initialState: MarketplaceState = {pages: {}};

const ensurePage = ({pages}: MarketplaceState, key: string) => (pages[key] ??= emptyPage());

/** Shops and prices belong to one place and one customer. What was chosen is wanted there too. */
const emptyPages = ({pages}: MarketplaceState): MarketplaceState => ({
  pages: Object.fromEntries(
    Object.entries(pages).map(([key, page]) => [key, emptyPage(page?.selectedFilterBy)]),
  ),
});

const isByChoice = (page: MarketplacePage, asked: MarketplaceRequest) =>
  serializeMarketplaceRequestFilters(asked) === serializeMarketplacePageFilters(page);

/** Ends the wait of the page that asked, and gives it. Nothing when it has moved on, or is gone. */
function endWait({pages}: MarketplaceState, {requestId, arg}: Ended) {
  const page = pages[getPageKey(arg.category_id)];
  return page?.awaited === requestId
    ? Object.assign(page, {awaited: null, loading: false, loadingMore: false})
    : undefined;
}

const makeScopedThunk = (name: string) =>
  createRouteAction(`${name}/getData`, marketplaceRoute, REPEATABLE);

/** Asks for all pages up to the given one, so that nobody loses their place among the products. */
const makeRefresh = (name: string) =>
  createRequestAction(`${name}/refresh`, (asked: MarketplaceRequest, {signal}) =>
    Promise.all(
      Array.from({length: asked.page ?? 1}, (_, index) =>
        ask(marketplaceRoute, {...asked, page: index + 1}, {...REPEATABLE, signal}),
      ),
    ),
  );

/** One cache of marketplace pages, joined to the store under `name`. */
export function buildScopedMarketplaceSlice(name: string, getData = makeScopedThunk(name)) {
  const refresh = makeRefresh(name);
  const slice = createSlice({
    name,
    initialState,
    reducers: {
      clearMarketplacePage({pages}, {payload}: PayloadAction<string>) {
        delete pages[payload];
      },
      clearAllMarketplacePages: () => initialState,
      updateMarketplacePageFilters(state, {payload}: PayloadAction<FilterChange>) {
        const page = ensurePage(state, payload.pageKey);
        const before = serializeMarketplacePageFilters(page);
        page.selectedFilterBy = payload.selectedFilterBy ?? page.selectedFilterBy;
        page.selectedFilterIds = payload.selectedFilterIds ?? page.selectedFilterIds;
        page.selectedCuisines = payload.selectedCuisines ?? page.selectedCuisines;
        if (serializeMarketplacePageFilters(page) !== before) {
          resetMarketplaceListingProducts(page);
        }
      },
    },
    extraReducers: builder => {
      builder
        .addCase(signedOut, () => initialState)
        .addCase(setDeliveryDeatilsAction, emptyPages)
        .addCase(setHomeIsLoading, (state, {payload}) => (payload ? emptyPages(state) : state))
        .addCase(getData.pending, (state, {meta: {arg, requestId}}) => {
          const page = ensurePage(state, getPageKey(arg.category_id));
          if (page.sections.length > 0 && !isByChoice(page, arg)) {
            return;
          }
          if ((arg.page ?? 1) === 1) {
            resetMarketplaceListingProducts(page);
            Object.assign(page, {awaited: requestId, loading: true, error: false});
          } else if (arg.page === page.page + 1) {
            Object.assign(page, {awaited: requestId, loadingMore: true, errorMore: false});
          }
        })
        .addCase(getData.fulfilled, (state, {meta, payload}) => {
          const page = endWait(state, meta);
          if (page) {
            takeReply(page, meta.arg, payload.data.sections);
          }
        })
        .addCase(getData.rejected, (state, {meta}) => {
          const page = endWait(state, meta);
          if (page) {
            page[page.page === 0 ? 'error' : 'errorMore'] = true;
          }
        })
        .addCase(refresh.fulfilled, ({pages}, {meta: {arg}, payload}) => {
          const page = pages[getPageKey(arg.category_id)];
          // What the customer has chosen meanwhile brings a page of its own.
          if (page && page.page > 0 && isByChoice(page, arg)) {
            // A further page on its way fits only those that the customer had when these were asked for.
            if (page.page !== payload.length) {
              Object.assign(page, {awaited: null, loadingMore: false, errorMore: false});
            }
            payload.forEach(({data}, index) =>
              takeReply(page, {...arg, page: index + 1}, data.sections),
            );
          }
        });
    },
  });

  const selectPartition = joinStore(slice);
  return {
    selectPartition,
    /** `refresh` asks anew for the pages that there are, and leaves the old ones until they have come. */
    thunks: {getData, refresh},
    actions: {
      clearPage: slice.actions.clearMarketplacePage,
      clearAllPages: slice.actions.clearAllMarketplacePages,
      updatePageFilters: slice.actions.updateMarketplacePageFilters,
    },
    selectors: {
      pageKey: getPageKey,
      page: (state: object, pageKey: string) => selectPartition(state).pages[pageKey],
    },
  };
}

export type MarketplaceScope = ReturnType<typeof buildScopedMarketplaceSlice>;

import {buildScopedMarketplaceSlice} from './buildScopedMarketplaceSlice';

// The tab and the page can be open at the same time, each with its own filters.
export const marketplaceTabConfig = buildScopedMarketplaceSlice('marketplaceTab');
export const marketplaceCommonConfig = buildScopedMarketplaceSlice('marketplaceCommon');

/** For a piece of the marketplace that is drawn outside both. */
export const marketplaceConfig = buildScopedMarketplaceSlice('marketplace');

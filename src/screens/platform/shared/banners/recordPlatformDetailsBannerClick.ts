import type {BannerListItem} from '@/records/listingEntries';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getBannerAttributes} from '@/services/analytics/bannerAttribution';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {addInteraction} from '@/store/interactions/interactionsSlice';
import type {AppThunk} from '@/store/store';

type Click = {
  screenName?: string;
  placement?: string;
  /** Of the flows that the tap has started. */
  extras?: EventProperties;
};

/** Records the tap, and keeps it so that a later order can be put down to the banner. */
export const recordPlatformDetailsBannerClick =
  (banner: BannerListItem, {screenName = 'Platform Details', placement, extras}: Click): AppThunk =>
  (dispatch, getState) => {
    const attributes = getBannerAttributes(banner, screenName, 'banner_click', placement);
    AnalyticService.recordEvent('Banner Clicked', null, {
      ...attributes,
      ...getState().services.utmParams,
      ...extras,
    });
    dispatch(addInteraction(attributes));
  };

import {useState} from 'react';

import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {PlatformType} from '@/constants/enumerations';
import {useLoad} from '@/hooks/useLoad';
import type {Flag} from '@/records/common';
import type {CustomerStampEntry} from '@/records/routes/stamps';
import type {Vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useFavourite} from '@/shop/useFavourite';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectHearts} from '@/store/listing/heartsSlice';
import {getCustomerStampsAction} from '@/store/stamps/stampRequests';

/** The customer's cards, with the hearts that were changed since they came, here or elsewhere. */
export function useMyStamps() {
  const dispatch = useAppDispatch();
  const toggle = useFavourite();
  const place = useAppSelector(state => state.app.deliveryDetails);
  const point = {latitude: Number(place?.latitude) || 0, longitude: Number(place?.longitude) || 0};
  const changed = useAppSelector(state => selectHearts(state).changed);
  /** Those whose request is under way. */
  const [hearts, setHearts] = useState<Record<number, Flag | undefined>>({});
  /** What stays in sight while the list is pulled down. */
  const [kept, setKept] = useState<CustomerStampEntry[]>();

  const {reply, ...load} = useLoad(async signal => {
    const {data} = await dispatch(getCustomerStampsAction(point, {signal})).unwrap();
    return data?.stamps ?? [];
  }, point);
  if (kept && load.status !== 'loading') {
    setKept(undefined);
  }
  const entries = (reply ?? kept ?? []).map(({vendor, ...entry}) => ({
    ...entry,
    vendor: {
      ...vendor,
      favourite: hearts[vendor.vendor_id] ?? changed[vendor.vendor_id] ?? vendor.favourite,
    },
  }));

  function toggleFavourite({vendor_id, platform_id = PlatformType.RESTAURANT, favourite}: Vendor) {
    const show = (heart?: Flag) => setHearts(others => ({...others, [vendor_id]: heart}));
    void toggle({
      key: `vendor ${vendor_id}`,
      isFavourite: favourite,
      send(wanted) {
        show(wanted);
        AnalyticService.recordEvent('Bookmark vendor', ATTRIBUTION_TOKENS.bookmarkVendor);
        return dispatch(addFavoriteVendorAction({vendor_id, platform_id, status: wanted}))
          .unwrap()
          .finally(() => show());
      },
    });
  }

  function refresh() {
    setKept(entries);
    load.retry();
  }

  return {...load, entries, refreshing: Boolean(kept), refresh, toggleFavourite};
}

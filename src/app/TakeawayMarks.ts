import {useEffect} from 'react';
import {AppState} from 'react-native';
import {shallowEqual} from 'react-redux';

import {leaveVendor} from '@/screens/vendorPage/shared/openPages';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

/** However an order ends, a choice of pick-up ends with it, unless a page of its vendor is open. */
export function TakeawayMarks() {
  const dispatch = useAppDispatch();
  const vendorIds = useAppSelector(
    ({cart, multiCart}) => [
      ...new Set(
        [
          ...cart.items,
          ...(cart._ownCartBeforeProxy?.items ?? []),
          ...Object.values(multiCart.baskets),
        ].map(({vendor_id}) => vendor_id),
      ),
    ],
    shallowEqual,
  );
  useEffect(
    () => () => {
      // A browser's other tab follows the carts, but knows nothing of the pages open in this one.
      if (AppState.currentState !== 'background') {
        vendorIds.forEach(vendorId => dispatch(leaveVendor(vendorId)));
      }
    },
    [dispatch, vendorIds],
  );
  return null;
}

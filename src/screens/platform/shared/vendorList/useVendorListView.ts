import {useEffect} from 'react';

import {VendorListView} from '@/constants/listing';
import {useExperiment} from '@/hooks/useExperiment';
import {useIsGroceryList} from '@/shop/listingScope';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  markGroceryVendorListToggleFromUser,
  markRestaurantVendorListToggleFromUser,
  selectPlatformFilter,
  updateGroceryToggleValue,
  updateToggleValue,
} from '@/store/listing/platformFilterSlice';

const GROCERY = {
  value: 'groceryToggle',
  isChosen: 'groceryListViewUserOverridden',
  update: updateGroceryToggleValue,
  markChosen: markGroceryVendorListToggleFromUser,
} as const;

const OTHERS = {
  value: 'toggleValue',
  isChosen: 'restaurantListViewUserOverridden',
  update: updateToggleValue,
  markChosen: markRestaurantVendorListToggleFromUser,
} as const;

/** Cards or rows. An experiment starts with rows, until the customer chooses. */
export function useVendorListView() {
  const dispatch = useAppDispatch();
  const kind = useIsGroceryList() ? GROCERY : OTHERS;
  const stored = useAppSelector(state => selectPlatformFilter(state)[kind.value]);
  const isChosen = useAppSelector(state => selectPlatformFilter(state)[kind.isChosen]);
  const isForced = useExperiment('vendors-list-compact-view').isOn && !isChosen;

  useEffect(() => {
    if (isForced && stored !== VendorListView.LIST) {
      dispatch(kind.update(VendorListView.LIST));
    }
  }, [isForced, stored, kind, dispatch]);

  return {
    view: isForced ? VendorListView.LIST : stored,
    choose: (view: VendorListView) => {
      dispatch(kind.markChosen());
      dispatch(kind.update(view));
    },
  };
}

import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

import {updateOutOfZone} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {LANDINGS} from '@/store/listing/listings';
import {HOME_LISTING} from '@/store/listing/listingSteps';
import {setPlatformFlag, updatePlatformId} from '@/store/platform/platformSlice';
import type {AppThunk} from '@/store/store';

const leaveVertical: AppThunk = (dispatch, getState) => {
  // The landing of a tab never closes, and so has not taken its marks back.
  if (getState().platform.isPlatform) {
    dispatch(setPlatformFlag(false));
    dispatch(updateOutOfZone(false));
  }
  // Nor has one that the customer has left before its page had come: its opener chose the filter.
  for (const {partition, selectedFilterIdsSelector, actions} of Object.values(LANDINGS)) {
    if (partition(getState()).visit === null && selectedFilterIdsSelector(getState()).length > 0) {
      dispatch(actions.updateListingFselectedFilterIdsAction());
    }
  }
  dispatch(updatePlatformId(HOME_LISTING.platformId));
};

/** Makes the restaurants current again when the customer comes back: search and "See All" go by it. */
export function useHomeVertical() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // A tile makes its vertical current before the out-of-zone pop-up asks.
  const isAsking = useAppSelector(state => state.modal.isUnlimitedModalShow);
  const isInFront = useIsFocused() && !isAsking;
  // At the start, an advert's vertical waits for the page that is about to open.
  const hasBeenAway = useRef(false);

  useEffect(() => {
    if (!isInFront) {
      hasBeenAway.current = true;
    } else if (hasBeenAway.current && navigation.isFocused()) {
      dispatch(leaveVertical);
    }
  }, [isInFront, dispatch, navigation]);
}

import {useIsFocused, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import {FilterId} from '@/constants/listing';
import type {ListingParams} from '@/navigation/params';
import {usePlatformListingRedux} from '@/screens/platform/usePlatformListingRedux';
import {useListingControls} from '@/shop/listingTarget';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {setNavigation} from '@/store/home/homeSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectHearts} from '@/store/listing/heartsSlice';
import {
  closeListing,
  type LandingSnapshot,
  openListing,
  snapshotOfLanding,
} from '@/store/listing/landingVisits';
import type {ListingTarget} from '@/store/listing/listingSteps';
import {setPlatformFlag, updatePlatformId} from '@/store/platform/platformSlice';

/**
 * Makes the store this landing's whenever it is in front: its vertical, its sections and what is
 * chosen in it. Tells whether the partition holds this landing now.
 */
export function useLandingVisit(target: ListingTarget, {isFilter, filter_id}: ListingParams = {}) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const visit = useRoute().key;
  const isFocused = useIsFocused();
  const {name, actions, partition, selectedFilterIdsSelector} = usePlatformListingRedux();
  const {reload} = useListingControls(target);
  const isHeld = useAppSelector(state => partition(state).visit === visit);
  const snapshot = useRef<LandingSnapshot>(undefined);
  const hasLeft = useRef(false);

  // Taken when the list changes, not the selections: a banner chooses the next landing's filter first.
  const progress = useAppSelector(state => {
    const held = partition(state);
    return `${held.isFilterPlatormLoading} ${held.platformFilterStart} ${held.platformPaginatedProductsStart}`;
  });
  const entities = useAppSelector(state => partition(state).entities);
  const remember = useEffectEvent(() => {
    if (partition(readState()).visit === visit) {
      snapshot.current = snapshotOfLanding(readState(), name);
    }
  });
  useEffect(() => remember(), [isHeld, progress, entities]);

  const comeForward = useEffectEvent(() => {
    // The hook's answer lags behind a page that is just opening over this one.
    if (hasLeft.current || !navigation.isFocused()) {
      return;
    }
    if (partition(readState()).visit !== visit) {
      const filterId = Number(filter_id) || undefined;
      dispatch(openListing(name, {visit, snapshot: snapshot.current, isFilter, filterId}));
      // The landing that covered this one cancelled its reload: the vendors do not fit the chips yet.
      if (snapshot.current?.landing.isFilterPlatormLoading) {
        reload({scrollsToHead: false});
      }
    }
    dispatch(actions.catchUpOnHearts(selectHearts(readState()).changed));
    dispatch(updatePlatformId(target.platformId));
    dispatch(setPlatformFlag(true));
    dispatch(
      updateOutOfZone(selectedFilterIdsSelector(readState()).includes(FilterId.OUT_OF_ZONE)),
    );
  });
  // A banner makes its own vertical current before the out-of-zone pop-up asks.
  const isAsking = useAppSelector(state => state.modal.isUnlimitedModalShow);
  useEffect(() => {
    if (isFocused && !isAsking) {
      comeForward();
    }
  }, [isFocused, isHeld, isAsking]);

  const leave = useEffectEvent(() => {
    if (hasLeft.current) {
      return;
    }
    hasLeft.current = true;
    dispatch(setNavigation(false));
    dispatch(setPlatformFlag(false));
    dispatch(updateOutOfZone(false));
    if (partition(readState()).visit === visit) {
      dispatch(closeListing(name));
    }
  });
  useEffect(() => {
    hasLeft.current = false;
    // Before the page slides out, so that the one below finds its own state when it gains focus.
    const stop = navigation.addListener('beforeRemove', () => leave());
    return () => {
      stop();
      leave();
    };
  }, [navigation]);

  return isHeld;
}

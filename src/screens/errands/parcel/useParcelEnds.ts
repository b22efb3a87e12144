import {useEffect, useLayoutEffect} from 'react';

import {haptic} from '@/device/haptics';
import {useSignInGate} from '@/hooks/useSignInGate';
import {isLocalAddress} from '@/records/address';
import {watchSession} from '@/services/api/session';
import {type ListedAddress, selectAll} from '@/store/addresses/addressesSlice';
import {
  type ParcelEnd,
  setIsPickAndDropAddress,
  setPickAndDropDropOffAddress,
  setPickAndDropPickUpAddress,
  UpdateReadyToCheckoutPD,
} from '@/store/app/appSlice';
import {savedPoint} from '@/store/app/deliveryPoint';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setMyAddressModalAction, setShowCompleteAddress} from '@/store/modal/modalSlice';
import type {AppThunk, RootState} from '@/store/store';

import {isPlaced, isSameEnd} from './parcelForm';

type Held = Omit<RootState['app']['pickAndDrop'], 'choosing'>;

const setParcel =
  ({pickUp, dropOff, isReadyToCheckout}: Held): AppThunk =>
  dispatch => {
    dispatch(setPickAndDropPickUpAddress(pickUp));
    dispatch(setPickAndDropDropOffAddress(dropOff));
    dispatch(UpdateReadyToCheckoutPD(isReadyToCheckout));
  };

/** Where an end is now, if its address has been edited since it was chosen. */
function movedEnd(end: ParcelEnd | null, saved: ListedAddress[]): ParcelEnd | undefined {
  const address = saved.find(({id}) => id === end?.address_id);
  if (!isPlaced(end) || !address || !isLocalAddress(address)) {
    return undefined;
  }
  const now = savedPoint(address);
  return isSameEnd(end, now) ? undefined : {...end, ...now};
}

/** The two addresses of a parcel, and the way to choose them. */
export function useParcelEnds() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const gate = useSignInGate();
  const {pickUp, dropOff} = useAppSelector(state => state.app.pickAndDrop);
  // Before the first drawing.
  useLayoutEffect(() => {
    const {deliveryDetails, pickAndDrop: found} = readState().app;
    const isSameCustomer = watchSession();
    // A parcel starts where the customer is served, and its recipient is never the last one's.
    dispatch(setParcel({pickUp: deliveryDetails, dropOff: null, isReadyToCheckout: false}));
    return () => {
      dispatch(setIsPickAndDropAddress({}));
      // The form of another parcel may lie below.
      if (isSameCustomer()) {
        dispatch(setParcel(found));
      }
    };
  }, [dispatch, readState]);

  const saved = useAppSelector(selectAll);
  useEffect(() => {
    const moved = {pickUp: movedEnd(pickUp, saved), dropOff: movedEnd(dropOff, saved)};
    if (moved.pickUp) {
      dispatch(setPickAndDropPickUpAddress(moved.pickUp));
    }
    if (moved.dropOff) {
      dispatch(setPickAndDropDropOffAddress(moved.dropOff));
    }
  }, [dispatch, saved, pickUp, dropOff]);

  const choose = (end: 'pickUp' | 'dropOff') => {
    haptic('impactLight');
    if (!gate()) {
      return;
    }
    const choosing = {isPickUpAddress: end === 'pickUp', isDropOffAddress: end === 'dropOff'};
    dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));
    dispatch(setShowCompleteAddress(true));
    dispatch(setIsPickAndDropAddress(choosing));
  };
  return {pickUp, dropOff, choose};
}

import {useEffect, useLayoutEffect} from 'react';

import {haptic} from '@/device/haptics';
import {useSignInGate} from '@/hooks/useSignInGate';
import {
  setIsPickAndDropAddress,
  setPickAndDropDropOffAddress,
  setPickAndDropPickUpAddress,
  UpdateReadyToCheckoutPD,
} from '@/store/app/appSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setMyAddressModalAction, setShowCompleteAddress} from '@/store/modal/modalSlice';
import type {AppThunk} from '@/store/store';

/** A parcel starts where the customer is served, and its recipient is never the last one's. */
const beginParcel: AppThunk = (dispatch, getState) => {
  dispatch(setPickAndDropPickUpAddress(getState().app.deliveryDetails));
  dispatch(setPickAndDropDropOffAddress(null));
  dispatch(UpdateReadyToCheckoutPD(false));
};

/** The two addresses of a parcel, and the way to choose them. */
export function useParcelEnds() {
  const dispatch = useAppDispatch();
  const gate = useSignInGate();
  const {pickUp, dropOff} = useAppSelector(state => state.app.pickAndDrop);
  // Before the first drawing.
  useLayoutEffect(() => dispatch(beginParcel), [dispatch]);
  useEffect(
    () => () => {
      dispatch(setIsPickAndDropAddress({}));
    },
    [dispatch],
  );

  const choose = (end: 'pickUp' | 'dropOff') => {
    haptic('impactLight');
    if (!gate()) {
      return;
    }
    const choosing = {isPickUpAddress: end === 'pickUp', isDropOffAddress: end === 'dropOff'};
    dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));
    dispatch(setShowCompleteAddress(true));
    dispatch(setIsPickAndDropAddress({...choosing, keepsPlace: true}));
  };
  return {pickUp, dropOff, choose};
}

import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {updateCheckAddressDistance} from '@/store/app/appSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setMyAddressModalAction, setShowCompleteAddress} from '@/store/modal/modalSlice';

import type {LocationProps} from './props';

/** A customer chooses among the saved addresses, a guest picks a place on the map. */
export function useLocationPress({
  isFromBuyAndDeliver = false,
  onLocationPressed,
}: Pick<LocationProps, 'isFromBuyAndDeliver' | 'onLocationPressed'>) {
  const dispatch = useAppDispatch();
  const go = useGo();
  const isSignedIn = useAppSelector(state => state.auth.isLogin);

  return () => {
    haptic('impactLight');
    if (isSignedIn) {
      dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));
      dispatch(updateCheckAddressDistance(true));
      dispatch(setShowCompleteAddress(isFromBuyAndDeliver));
    } else if (onLocationPressed) {
      onLocationPressed();
    } else {
      go('Common', 'Location', {OnlyForLocationChoose: true});
    }
  };
}

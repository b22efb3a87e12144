import {useGo} from '@/hooks/useGo';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getStore} from '@/services/storeAccess';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {setLocationId} from '@/store/app/appSlice';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {isGcc} from '@/store/country/market';
import {UpdateRewardAddressAction} from '@/store/home/rewardRequests';
import {useAppDispatch} from '@/store/hooks';
import {resetFilterStatesAction, setHomeIsLoading} from '@/store/listing/filterSlice';

import {type AddressPick, ERRAND_ENDS, pointOf, purposeOf} from './addressPurpose';
import {completePearlRedeemAddressSelection} from './redemptionPick';
import {useCheckout} from './useCheckout';

type Options = {
  pick: AddressPick;
  /** Where the customer picks; the sheet lies over a listing, which starts anew. */
  from: 'Address List' | 'Address Popup';
  /** Closes the list or the sheet. A message is for the customer. */
  onDone: (message?: string) => void;
};

/** Gives the function that uses a saved address for what it was looked for. */
export function useAddressPick({pick, from, onDone}: Options) {
  const dispatch = useAppDispatch();
  const go = useGo();
  const checkOut = useCheckout();

  return async (address: ListedAddress) => {
    const state = getStore().getState();
    const purpose = purposeOf(pick, state.app.pickAndDrop.choosing);
    if (purpose === 'redemption') {
      completePearlRedeemAddressSelection(address.id);
      onDone();
      return;
    }
    if (purpose === 'reward') {
      const answer = await dispatch(
        UpdateRewardAddressAction({reward_id: pick.reward_id ?? '', address_id: address.id}),
      );
      if (!UpdateRewardAddressAction.fulfilled.match(answer)) {
        console.log('The reward keeps its address:', answer.error.message);
      } else if (answer.payload.status === 200) {
        onDone(answer.payload.message_en);
      }
      return;
    }
    if (purpose === 'laundry') {
      go('BottomLaundry', 'HomeLaundry', {address, userData: state.auth.userData});
      return;
    }

    const isShipping = isGcc(state);
    const point = pointOf(address, isShipping);
    onDone();
    if (from === 'Address Popup') {
      dispatch(resetFilterStatesAction());
    }
    // The address itself, with its phone number, is nobody else's business.
    const {AddressDetailsForEdit: _, ...told} = point;
    AnalyticService.recordEvent('Address Selected', null, {...told, From: from});
    const written = await dispatch(changeDeliveryAddress(point));
    dispatch(setLocationId('location_id' in address ? address.location_id : null));
    const keepErrandEnd = ERRAND_ENDS[purpose];
    if (keepErrandEnd) {
      dispatch(keepErrandEnd(written ?? point));
    }
    if (purpose !== 'checkout') {
      dispatch(setHomeIsLoading(true));
    } else if (isShipping) {
      await checkOut();
    }
  };
}

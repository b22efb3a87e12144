import {useSnackbar} from '@/components/feedback';
import {useGo} from '@/hooks/useGo';
import {useSend} from '@/hooks/useSend';
import {isLocalAddress} from '@/records/address';
import {type AddressPick, ERRAND_ENDS, pointOf, purposeOf} from '@/screens/location/addressPurpose';
import {completePearlRedeemAddressSelection} from '@/screens/location/shared/redemptionPick';
import {useCheckout} from '@/screens/location/shipping/useCheckout';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {ListedAddress} from '@/store/addresses/addressesSlice';
import {setLocationId} from '@/store/app/appSlice';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {isGcc} from '@/store/country/market';
import {UpdateRewardAddressAction} from '@/store/home/rewardRequests';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {resetFilterStatesAction, setHomeIsLoading} from '@/store/listing/filterSlice';

type Options = {
  pick: AddressPick;
  /** For analytics. A pick in the sheet also resets the filters of the listing below it. */
  from: 'Address List' | 'Address Popup';
  /** Closes the list or the sheet. A message is for the customer. */
  onDone: (message?: string) => void;
};

/** Gives the function that uses a saved address for what it was looked for. */
export function useAddressPick({pick, from, onDone}: Options) {
  const dispatch = useAppDispatch();
  const go = useGo();
  const readState = useReadState();
  const {openSnackbar} = useSnackbar();
  const {send} = useSend();
  const checkOut = useCheckout();

  return async (address: ListedAddress) => {
    const state = readState();
    const purpose = purposeOf(pick, state.app.pickAndDrop.choosing);
    if (purpose === 'redemption') {
      completePearlRedeemAddressSelection(address.id);
      onDone();
      return;
    }
    if (purpose === 'reward') {
      const body = {reward_id: pick.reward_id ?? '', address_id: address.id};
      await send({
        request: () => dispatch(UpdateRewardAddressAction(body)).unwrap(),
        onDone: ({message_en}) => onDone(message_en),
        onFailed: title => openSnackbar({title, variant: 'error'}),
      });
      return;
    }
    if (purpose === 'laundry') {
      go('BottomLaundry', 'HomeLaundry', {address, userData: state.auth.userData});
      return;
    }

    const isShipping = isGcc(state);
    const point = pointOf(address, isShipping);
    onDone();
    // The saved record holds a phone number, which analytics must not get.
    const {AddressDetailsForEdit: _, ...told} = point;
    AnalyticService.recordEvent('Address Selected', null, {...told, From: from});
    const keepErrandEnd = ERRAND_ENDS[purpose];
    if (keepErrandEnd) {
      dispatch(keepErrandEnd(point));
      return;
    }
    if (from === 'Address Popup') {
      dispatch(resetFilterStatesAction());
    }
    const written = await dispatch(changeDeliveryAddress(point));
    if (!written) {
      return;
    }
    dispatch(
      setLocationId(
        isLocalAddress(address) ? (address.location_id ?? written.location_id ?? null) : null,
      ),
    );
    if (purpose !== 'checkout') {
      dispatch(setHomeIsLoading(true));
    } else if (isShipping) {
      await checkOut();
    }
  };
}

import {useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {showSystemAlert} from '@/device/systemAlert';
import {useGoBack} from '@/hooks/useGoBack';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {SavedRideLocation} from '@/records/ride';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {deleteAddress, myAddressesAPI} from '@/store/rideBooking/rideBookingRequests';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

/** Asks before it removes a saved place. With the last one the list closes. */
export function useRemovePlace() {
  const text = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const {openSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const isLast = useAppSelector(state => selectRideBooking(state).savedAddresses.length === 1);

  const removeNow = (id: SavedRideLocation['id']) =>
    send({
      request: () => dispatch(deleteAddress({id})).unwrap(),
      keep: () => dispatch(myAddressesAPI()),
      onDone: () => isLast && goBack(),
      onFailed: message => openSnackbar({message, variant: 'error', position: 'top'}),
    });

  const onDeleteLocation = ({id}: SavedRideLocation) => {
    haptic('impactLight');
    showSystemAlert({
      title: text('Remove', 'Remove'),
      message: text('Are_You_Sure_To_Remove_The_Address', 'Remove this address?'),
      cancellable: true,
      buttons: [
        {text: text('cancel', 'Cancel'), style: 'cancel'},
        {text: text('remove', 'Remove'), style: 'destructive', onPress: () => void removeNow(id)},
      ],
    });
  };
  return {onDeleteLocation, isRemoving: isBusy};
}

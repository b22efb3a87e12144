import {readPosition} from '@/device/position';
import {type Address, isLocalAddress} from '@/records/address';
import {selectAll} from '@/store/addresses/addressesSlice';
import {getAddressesAction} from '@/store/addresses/addressRequests';
import {
  beginPlaceChoice,
  changeDeliveryAddress,
  nearestAddress,
  placeUnderWay,
  savedPoint,
} from '@/store/app/deliveryPoint';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';

const USUAL_KM = 10;
const MOST = 200;

/**
 * Makes the saved address nearest to the phone the delivery address, unless the customer picks one. False
 * when there is none near enough, or the phone does not say where it is: then the customer has to choose.
 */
export function useAutoPickNearbyAddress() {
  const dispatch = useAppDispatch();
  const readState = useReadState();

  return async (): Promise<boolean> => {
    // Whoever picks an address while the phone is looking for itself keeps theirs.
    const choice = beginPlaceChoice();
    // So does whoever has picked one just before: it may still wait for its ids.
    await placeUnderWay();
    const state = readState();
    if (state.app.deliveryDetails?.address_id) {
      return true;
    }
    if (isGcc(state) || state.app.isHuawei) {
      return false;
    }
    const position = await readPosition('exact').catch(() => undefined);
    if (!position) {
      return false;
    }
    // The list fetched last may hold shipping addresses alone.
    const held = selectAll(readState()).filter(isLocalAddress);
    const addresses =
      held.length > 0
        ? held
        : await dispatch(getAddressesAction({start: 0, end: MOST}))
            .unwrap()
            .then(
              ({addressList}) => addressList,
              () => [],
            );
    const placed = addresses.filter(
      address => isLocalAddress(address) && Boolean(address.latitude && address.longitude),
    ) as Address[];
    const {max_distance} = state.splash.splashData;
    const nearest = nearestAddress(placed, position, max_distance ?? USUAL_KM);
    if (!nearest) {
      return false;
    }
    if (nearest.id !== readState().app.deliveryDetails?.address_id) {
      await dispatch(changeDeliveryAddress(savedPoint(nearest), null, choice));
      // Listings below the checkout stand for the former place.
      dispatch(setHomeIsLoading(true));
    }
    return true;
  };
}

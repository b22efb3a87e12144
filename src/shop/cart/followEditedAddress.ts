import {isLocalAddress} from '@/records/address';
import {selectAll} from '@/store/addresses/addressesSlice';
import {changeDeliveryAddress, placeUnderWay, savedPoint} from '@/store/app/deliveryPoint';
import {isGcc} from '@/store/country/market';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import type {AppDispatch, RootState} from '@/store/store';

const TOLD = ['address', 'delivery_address_shortname', 'latitude', 'longitude'] as const;

/** An edit leaves the delivery place alone. Before something is sent there, it becomes what the address is now. */
export const followEditedAddress = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  const place = state.app.deliveryDetails;
  const saved = selectAll(state).find(({id}) => id === place?.address_id);
  const isShipping = isGcc(state);
  // The list may be that of the other market. And a place that still waits for its ids is a newer choice.
  if (!place || !saved || isLocalAddress(saved) === isShipping || placeUnderWay()) {
    return;
  }
  const point = isLocalAddress(saved)
    ? savedPoint(saved)
    : {
        ...place,
        address: saved.custumer_address,
        delivery_address_shortname: saved.delivery_address_shortname,
        AddressDetailsForEdit: saved,
      };
  if (point.address && TOLD.some(field => point[field] !== place[field])) {
    const isMoved = point.latitude !== place.latitude || point.longitude !== place.longitude;
    // The same point keeps its ids. A shipping address has none.
    const needsIds = isMoved || (!isShipping && !place.location_id);
    void dispatch(changeDeliveryAddress(point, needsIds ? null : place)).then(
      written => written && needsIds && dispatch(setHomeIsLoading(true)),
    );
  }
};

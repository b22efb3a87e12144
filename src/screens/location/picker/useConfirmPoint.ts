import {useRoute} from '@react-navigation/native';
import {unwrapResult} from '@reduxjs/toolkit';
import {useEffect} from 'react';

import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import type {LocationParams} from '@/navigation/params';
import type {Point} from '@/records/common';
import {purposeOf} from '@/screens/location/addressPurpose';
import {typedForms} from '@/screens/location/form/typedForms';
import type {PinAddress} from '@/screens/location/shared/usePinAddress';
import {setRegionName} from '@/store/addresses/addressesSlice';
import {getLocationNearestAction} from '@/store/app/appRequests';
import {
  beginPlaceChoice,
  changeDeliveryAddress,
  changeDeliveryAddressFromCoords,
  type PlaceChoice,
} from '@/store/app/deliveryPoint';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';

/** What the form's still map shows around the point. */
const FORM_SPAN = {latitudeDelta: 0.001844, longitudeDelta: 0.000842};

/** Makes the pin the delivery place and goes on: to the address form, to the start, or back. */
export function useConfirmPoint(
  params: NonNullable<LocationParams>,
  onFirstPlace: (point: Point) => Promise<void>,
) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const notify = useNotice();
  const go = useGo();
  const goBack = useGoBack();
  const {send, isBusy} = useSend();
  const opensForm = params.from_setting === true && !params.OnlyForLocationChoose;
  const {isMyAddressModalChallengeOpen, isMyAddressModalPearlRedeemOpen, reward_id} = params;

  const mapKey = useRoute().key;
  useEffect(() => () => void typedForms.delete(mapKey), [mapKey]);

  const openForm = ({currentLocation, addressString, subAddress}: PinAddress, area = '') => {
    const isFromModal = params.isFromLaundry ? false : params.isFromModal;
    go('AddressModals', 'AddressFields', {
      addressObject: params.addressObject,
      currentLocation: {...currentLocation, ...FORM_SPAN},
      region_name: area,
      from_cart_set: params.from_cart_set,
      isFromLaundry: params.isFromLaundry,
      // A param that is there without a value would hide the form's own default.
      ...(isFromModal !== undefined && {isFromModal}),
      isMyAddressModalChallengeOpen,
      isMyAddressModalPearlRedeemOpen,
      reward_id,
      addressString,
      subAddress,
      mapKey,
    });
  };

  const moveDeliveryPlace = async (point: Point, choice?: PlaceChoice) => {
    const nearest = await dispatch(changeDeliveryAddressFromCoords(point, choice));
    return {...unwrapResult(nearest), ids: 'ids' in nearest ? nearest.ids : null};
  };
  const onFailed = (message: string) => notify(message, {title: ''});

  const goOnToForm = (pin: PinAddress) => {
    const movesPlace = purposeOf(params, readState().app.pickAndDrop.choosing) === 'delivery';
    return send({
      // A parcel, a gift or the laundry needs only the name of the area: orders go where they went before.
      request: () =>
        movesPlace
          ? moveDeliveryPlace(pin.currentLocation)
          : dispatch(getLocationNearestAction(pin.currentLocation)).unwrap(),
      keep: ({location}) => {
        if (movesPlace) {
          dispatch(setRegionName(location));
          dispatch(setHomeIsLoading(true));
        }
      },
      onDone: ({location}) => openForm(pin, location.location),
      onFailed,
    });
  };

  const deliverTo = (point: Point) => {
    // A place that the customer chooses while this one is on its way stays.
    const choice = beginPlaceChoice();
    return send({
      request: () => moveDeliveryPlace(point, choice),
      keep: async ({location, ids}) => {
        dispatch(setRegionName(location));
        const place = {
          ...point,
          address_type: 0,
          delivery_address_shortname: location.location,
          address_id: null,
          address: null,
          location_id: location.id ?? null,
        };
        await dispatch(changeDeliveryAddress(place, ids, choice));
        dispatch(setHomeIsLoading(true));
      },
      onDone: () => (params.splash ? onFirstPlace(point) : goBack()),
      onFailed,
    });
  };

  const confirm = (pin: PinAddress) => {
    haptic('impactLight');
    if (params.addressObject) {
      // Correcting a saved address does not move the delivery place.
      openForm(pin);
    } else {
      void (opensForm ? goOnToForm(pin) : deliverTo(pin.currentLocation));
    }
  };
  return {confirm, isSaving: isBusy, opensForm};
}

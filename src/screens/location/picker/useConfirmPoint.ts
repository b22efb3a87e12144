import {useState} from 'react';

import {haptic} from '@/device/haptics';
import {resetTo} from '@/hooks/moves';
import {useGo} from '@/hooks/useGo';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {LocationParams} from '@/navigation/params';
import {askForStartUp} from '@/screens/startup/shared/startUpRequest';
import {replyText} from '@/services/api/replyText';
import {getStore} from '@/services/storeAccess';
import {setRegionName} from '@/store/addresses/addressesSlice';
import {changeDeliveryAddress, changeDeliveryAddressFromCoords} from '@/store/app/deliveryPoint';
import {useAppDispatch} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';

import {isForReward} from '@/screens/location/shared/addressPurpose';
import type {PinAddress} from '@/screens/location/shared/usePinAddress';

/** What the form's still map shows around the point. */
const FORM_SPAN = {latitudeDelta: 0.001844, longitudeDelta: 0.000842};

/** Makes the pin the delivery place and goes on: to the address form, home, or back. */
export function useConfirmPoint(params: NonNullable<LocationParams>) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notify = useNotice();
  const go = useGo();
  const goBack = useGoBack();
  const [isSaving, setSaving] = useState(false);
  const opensForm = params.from_setting === true && !params.OnlyForLocationChoose;
  const {isMyAddressModalChallengeOpen, isMyAddressModalPearlRedeemOpen, reward_id} = params;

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
    });
  };

  const confirm = async (pin: PinAddress) => {
    haptic('impactLight');
    if (params.addressObject) {
      // Orders go where they went while the customer corrects one of the addresses.
      openForm(pin);
      return;
    }
    const point = pin.currentLocation;
    setSaving(true);
    const nearest = await dispatch(changeDeliveryAddressFromCoords(point));
    if ('error' in nearest) {
      setSaving(false);
      notify(replyText(nearest.error, text('something_went_wrong', 'Something went wrong.')), {
        title: '',
      });
      return;
    }
    const {location} = nearest.payload;
    if (opensForm) {
      if (!isForReward(params)) {
        dispatch(setRegionName(location ?? {}));
        dispatch(setHomeIsLoading(true));
      }
      setSaving(false);
      openForm(pin, location?.location);
      return;
    }
    dispatch(setRegionName(location ?? {}));
    await dispatch(
      changeDeliveryAddress(
        {
          ...point,
          address_type: 0,
          delivery_address_shortname: location?.location,
          address_id: null,
          address: null,
          location_id: location?.id ?? null,
        },
        nearest.ids,
      ),
    );
    dispatch(setHomeIsLoading(true));
    if (params.splash) {
      // Home copes without: it asks for what is missing.
      await askForStartUp(getStore(), point).catch(() => {});
      resetTo({name: 'Bottom', params: {screen: 'Home'}});
    } else {
      goBack();
    }
  };
  return {confirm, isSaving, opensForm};
}

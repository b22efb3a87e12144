import {useRef, useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import type {TextField} from '@/components/CustomTextInput';
import {useSnackbar} from '@/components/feedback';
import {useFocusWhenShown} from '@/components/form/fieldFocus';
import {Form} from '@/components/form/Form';
import {FormInputs} from '@/components/form/FormInputs';
import Loader from '@/components/Loader';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {SavedRideLocation} from '@/records/ride';
import {unlessIt} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {myAddressesAPI, saveAddress, updateAddress} from '@/store/rideBooking/rideBookingRequests';
import {metres} from '@/utils/geo';

import type {PlaceLabel} from './savedPlace';
import {addressOf, type WorkingPlace} from './workingPlace';

/** The back end may round. */
const SAME_PLACE_METRES = 5;

type Props = {
  address: WorkingPlace;
  address_label: PlaceLabel;
  /** The saved place that is being changed. */
  edited?: SavedRideLocation;
};

/** Names the place and saves it. */
export function GoSaveLocation({address, address_label, edited}: Props) {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const usualName = {
    home: text('place_home', 'Home'),
    work: text('place_work', 'Work'),
    other: '',
  }[address_label];
  const [name, setName] = useState(edited?.custom_name || usualName);
  const custom_name = name.trim();
  const field = useRef<TextField>(null);
  useFocusWhenShown(field);
  const dismiss = {label: text('OK', 'OK'), variant: 'grey'} as const;

  const saveLocation = () => {
    haptic('impactLight');
    const {latitude: lat, longitude: lng} = address.currentLocation;
    const place = {
      label_type: address_label,
      coords: {lat, lng},
      custom_name,
      address_text: addressOf(address),
    };
    const isSaved = async () => {
      const {saved_locations} = await dispatch(myAddressesAPI()).unwrap();
      return saved_locations.some(
        one =>
          one.custom_name === custom_name &&
          one.label_type === address_label &&
          metres(one.coords, address.currentLocation) < SAME_PLACE_METRES,
      );
    };
    return send({
      request: () =>
        (edited ? dispatch(updateAddress({...place, id: edited.id})) : dispatch(saveAddress(place)))
          .unwrap()
          .catch(unlessIt(isSaved)),
      keep: () => dispatch(myAddressesAPI()),
      onDone: () => {
        if (!edited) {
          openSnackbar({
            message: text('add_address', 'Address added'),
            variant: 'success',
            position: 'top',
            duration: 3000,
            button: dismiss,
          });
        }
        go('RIDE_NAVIGATOR', 'Ride');
      },
      onFailed: message => {
        // Another phone may have saved it.
        void dispatch(myAddressesAPI());
        openSnackbar({
          message,
          variant: 'error',
          position: 'top',
          duration: 3000,
          button: dismiss,
        });
      },
    });
  };
  return (
    <Page
      isWhite
      title={text('save_location', 'Save Location')}
      footer={
        <PageFooter isFlat>
          <ButtonV2 size="medium" disabled={custom_name === ''} onPress={() => void saveLocation()}>
            {edited ? text('update', 'Update') : text('SaveButton', 'Save')}
          </ButtonV2>
        </PageFooter>
      }>
      <Form onSubmit={() => custom_name !== '' && saveLocation()}>
        <PageScroll>
          <FormInputs.Input
            ref={field}
            outline="focus"
            returnKeyType="done"
            label={text('name', 'Name')}
            value={name}
            onChangeText={setName}
          />
          <FormInputs.Input
            editable={false}
            label={text('address_first_for_gcc', 'Address')}
            value={addressOf(address)}
          />
        </PageScroll>
      </Form>
      {isBusy && <Loader />}
    </Page>
  );
}

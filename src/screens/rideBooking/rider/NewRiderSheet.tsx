import {useLayoutEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Form} from '@/components/form/Form';
import {TextInputCustom} from '@/components/form/TextInputCustom';
import {Icon} from '@/components/Icon';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {addressBook} from '@/device/contacts';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {useAppDispatch} from '@/store/hooks';
import {createContactAPI, getContactsAPI} from '@/store/rideBooking/rideBookingRequests';
import {selectContact} from '@/store/rideBooking/rideBookingSlice';
import {wp} from '@/utils/sizing';

import {
  contactBody,
  type DeviceContact,
  isComplete,
  NOBODY,
  readPhone,
  shownPhone,
} from './newRider';
import {RiderSheetHeader} from './RiderSheetHeader';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  entry: DeviceContact;
  onChange: (entry: DeviceContact) => void;
  /** Leads to the phone's address book. */
  onContacts: () => void;
};

/**
 * Somebody for whom the customer has not booked yet. Once added, they are the one who rides, unless the
 * sheet has been closed meanwhile: then it is still the one whom the customer sees.
 */
export function NewRiderSheet({isOpen, onClose, entry, onChange, onContacts}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {send, isBusy} = useSend();
  const isShown = useRef(isOpen);
  useLayoutEffect(() => {
    isShown.current = isOpen;
  });
  const change = (part: Partial<DeviceContact>) => onChange({...entry, ...part});
  const handleSave = () =>
    isComplete(entry) &&
    send({
      request: () => dispatch(createContactAPI(contactBody(entry))).unwrap(),
      keep: () => void dispatch(getContactsAPI()),
      onDone: added => {
        if (isShown.current) {
          dispatch(selectContact(added));
        }
        onChange(NOBODY);
        onClose();
      },
    });
  const title = text('new_rider', 'New rider');
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      label={title}
      header={
        <RiderSheetHeader
          headerTitle={title}
          first={{icon: 'ri-close-line', label: text('close', 'Close'), onPress: onClose}}
        />
      }
      footer={
        <PageFooter isFlat>
          <ButtonV2
            size="medium"
            disabled={!isComplete(entry)}
            isLoading={isBusy}
            onPress={handleSave}>
            {text('add_rider', 'Add Rider')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        <Form needsButton onSubmit={handleSave}>
          <TextInputCustom
            placeholder={text('First_Name', 'First Name')}
            text={entry.firstName}
            onChangeText={firstName => change({firstName})}
            autoCapitalize="words"
            returnKeyType="done"
          />
          <TextInputCustom
            placeholder={text('Second_Name', 'Last Name')}
            text={entry.lastName}
            onChangeText={lastName => change({lastName})}
            autoCapitalize="words"
            returnKeyType="done"
          />
          <TextInputCustom
            placeholder={text('PhoneNumber', 'Phone Number')}
            text={shownPhone(entry.phone)}
            onChangeText={shown => change({phone: readPhone(shown, entry.phone)})}
            keyboardType="phone-pad"
            returnKeyType="done"
          />
        </Form>
        {addressBook.isAvailable && (
          <ButtonV2 size="small" variant="secondary" icon="ri-user-line" onPress={onContacts}>
            {text('rider_from_contacts', 'Choose from contacts')}
          </ButtonV2>
        )}
        <View style={styles.consent}>
          <Icon name="ri-information-line" size={20} color={colors.TextUnselected} />
          <CustomText type="P3" color={colors.TextUnselected} style={styles.words}>
            {text(
              'contact_list_privacy_text',
              'By tapping Add rider, you confirm you have their consent to receive ride details via the Movaro app, text, or WhatsApp.',
            )}
          </CustomText>
        </View>
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  consent: {flexDirection: 'row', gap: wp(8)},
  words: {flex: 1},
});

import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChoiceRow} from '@/components/ChoiceRow';
import {Icon} from '@/components/Icon';
import {OptionRow} from '@/components/OptionRow';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {RideContact} from '@/records/ride';
import {isSameId} from '@/records/shape';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectContact, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {wp} from '@/utils/sizing';

import {RiderSheetHeader} from './RiderSheetHeader';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  onInfoPress: () => void;
  onAddNew: () => void;
};

/** The customer, or one of those for whom they have booked before. */
export function SwitchRiderSheet({isOpen, onClose, onInfoPress, onAddNew}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {contactList, createdUser} = useAppSelector(selectRideBooking);
  const others = (contactList?.contacts ?? []).filter(
    one => one !== createdUser && !isSameId(one.id, createdUser?.id),
  );
  const contacts = createdUser ? [createdUser, ...others] : others;
  const choose = (rider: RideContact | null) => {
    dispatch(selectContact(rider));
    onClose();
  };
  const title = text('switch_user', 'Switch rider');
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      label={title}
      header={
        <RiderSheetHeader
          headerTitle={title}
          first={{
            icon: 'ri-information-line',
            label: text('rider_info', 'How this works'),
            onPress: onInfoPress,
          }}
          second={{icon: 'ri-close-line', label: text('close', 'Close'), onPress: onClose}}
        />
      }
      footer={
        <PageFooter
          isFlat
          above={
            <View style={styles.add}>
              <OptionRow
                icon="ri-user-add-line"
                title={text('add_new_contact', 'Add new contact')}
                end={
                  <ButtonV2
                    size="xs"
                    variant="secondary"
                    onPress={() => {
                      haptic('impactLight');
                      onAddNew();
                    }}>
                    {text('Label_add', 'Add')}
                  </ButtonV2>
                }
              />
            </View>
          }>
          <ButtonV2 size="medium" onPress={onClose}>
            {text('done', 'Done')}
          </ButtonV2>
        </PageFooter>
      }>
      <SheetBody>
        <View accessibilityRole="radiogroup" aria-label={title}>
          <ChoiceRow
            title={text('me', 'Me')}
            lead={<Icon name="ri-user-line" size={20} color={colors.primary} />}
            isChosen={createdUser === null}
            onPress={() => choose(null)}
          />
          {contacts.map((contact, index) => (
            <View key={contact.id ?? `new ${index}`} style={styles.contact}>
              <ChoiceRow
                title={contact.display_name}
                lead={<Icon name="ri-user-line" size={20} color={colors.TextUnselected} />}
                isChosen={contact === createdUser}
                onPress={() => choose(contact)}
              />
            </View>
          ))}
        </View>
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  add: {paddingHorizontal: wp(16)},
  contact: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.border},
});

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {FormInputs} from '@/components/form/FormInputs';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useContact} from '@/hooks/useContact';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {DriverPhoto} from '@/screens/rideTracking/cards/DriverPhoto';
import {useFollowedTrip} from '@/screens/rideTracking/useFollowedTrip';
import {useAppSelector} from '@/store/hooks';
import {selectRideTracking} from '@/store/rideTracking/rideTrackingSlice';
import {wp} from '@/utils/sizing';

/** A note for the driver who comes. The phone sends it as a text message. */
export default function ChatWithDriverScreen() {
  const text = useText();
  const contact = useContact();
  const goBack = useGoBack();
  // Another driver may take over while the note is being written.
  const {trip} = useFollowedTrip(useAppSelector(state => selectRideTracking(state).tripId));
  const driver = trip?.driver;
  const [note, setNote] = useState('');
  const title = driver?.pickUpNotes?.title || text('pickup_notes', 'Any pickup notes?');
  // A number that may not be called may not be shown by the phone's messages either.
  const number = driver?.phone?.isEnabled ? driver.phone.number : undefined;
  if (!number) {
    return (
      <Page title={title}>
        <NothingHere
          icon="ri-chat-3-line"
          title={text('driver_out_of_reach', 'You cannot write to this driver')}
          message={text('driver_through_care', 'Customer care passes your note on.')}
          action={{
            label: text('chat_with_us', 'Chat with us'),
            onPress: () => contact.chat({type: 'go_movaro'}),
          }}
        />
      </Page>
    );
  }

  const send = async () => {
    haptic('impactLight');
    if (await contact.write(number, note.trim())) {
      goBack();
    }
  };
  const notes = [
    text('note_main_entrance', 'I am at the main entrance'),
    text('note_across_street', 'I am across the street'),
    text('note_luggage', 'I have luggage'),
    text('note_two_minutes', 'I need two more minutes'),
  ];
  return (
    <Page
      title={title}
      footer={
        <PageFooter>
          <ButtonV2
            size="medium"
            icon="ri-send-plane-line"
            disabled={note.trim() === ''}
            onPress={() => void send()}>
            {text('send_as_message', 'Send as a text message')}
          </ButtonV2>
        </PageFooter>
      }>
      <PageScroll>
        <Card>
          <View style={styles.driver}>
            <DriverPhoto source={driver?.imageUrl} size={wp(48)} />
            <CustomText type="P1_MEDIUM" color={colors.TextSelected} style={styles.name}>
              {driver?.displayName || driver?.name}
            </CustomText>
          </View>
          <FormInputs.MultilineInput
            value={note}
            onChangeText={setNote}
            placeholder={text('pickup_note_hint', 'Where you stand, or how to find you')}
            accessibilityLabel={title}
          />
          <ChipRow wraps>
            {notes.map(one => (
              <FilterChip
                isQuiet
                key={one}
                label={one}
                isSelected={note === one}
                onPress={() => setNote(one)}
              />
            ))}
          </ChipRow>
        </Card>
      </PageScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  driver: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  name: {flex: 1},
});

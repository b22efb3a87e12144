import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {IconBadge} from '@/components/OptionRow';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {HotelGuestEntry} from '@/records/hotel';
import {AmanityItem} from '@/screens/hotels/rooms/AmanityItem';
import type {HotelBookingState} from '@/store/hotelBooking/hotelBookingSlice';
import {normalize, wp} from '@/utils/sizing';

const nameOf = ({title, firstName, lastName}: HotelGuestEntry) =>
  [title && `${title}.`, firstName, lastName].filter(Boolean).join(' ');

/** The room as it was chosen, once for each guest who checks in. */
export function SelectedRooms({booking}: {booking: HotelBookingState}) {
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  const {selectedRoom: room, selectedOptions: option, adultList, occupancies} = booking;
  if (!room) {
    return null;
  }
  const [picture] = room.images;
  const [bed] = room.beds;
  const labels = option?.labels.length ? option.labels : [option?.title ?? ''];
  const refund = option?.refundable ? text('Refundable') : text('Non Refundable');
  const facts = [
    ...(option?.refundable === undefined ? [] : [refund]),
    ...(option?.title ? labels.map(label => text(label, label)) : []),
  ];
  return (
    <Card>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => {
          haptic('impactLight');
          setOpen(!isOpen);
        }}
        style={styles.head}>
        <View style={styles.titles}>
          <CustomText type="H4" color={colors.TextSelected}>
            {text('room_details')}
          </CustomText>
          <CustomText type="P3" color={colors.TextUnselected}>
            {text('room_details_desc', "Review your room's details")}
          </CustomText>
        </View>
        <Icon name={isOpen ? 'ri-arrow-up-s-line' : 'ri-arrow-down-s-line'} size={wp(20)} />
      </Pressable>
      {isOpen &&
        occupancies.map((_, index) => {
          const guest = adultList[index];
          return (
            <View key={`room-${index + 1}`} style={styles.room}>
              {picture && <Picture source={picture.full_size} style={styles.picture} />}
              <View style={styles.words}>
                <CustomText type="P1_BOLD" color={colors.TextSelected}>
                  {room.name}
                </CustomText>
                <View style={styles.facts}>
                  {bed && (
                    <AmanityItem
                      iconName="ri-hotel-bed-line"
                      text={`${bed.count ?? 1} ${bed.type}`}
                    />
                  )}
                  {[...new Set(facts)].map(fact => (
                    <AmanityItem key={fact} iconName="ri-check-line" text={fact} />
                  ))}
                </View>
                {guest && (
                  <View style={styles.guest}>
                    <IconBadge name="ri-user-line" ground={colors.white} />
                    <CustomText type="P1_MEDIUM" color={colors.TextSelected} style={styles.titles}>
                      {nameOf(guest)}
                    </CustomText>
                  </View>
                )}
              </View>
            </View>
          );
        })}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  titles: {flex: 1, gap: 2},
  room: {borderRadius: normalize(16), backgroundColor: colors.background, overflow: 'hidden'},
  picture: {width: '100%', height: wp(120)},
  words: {gap: wp(10), padding: wp(12)},
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: wp(12), rowGap: wp(6)},
  guest: {flexDirection: 'row', alignItems: 'center', gap: wp(10)},
});

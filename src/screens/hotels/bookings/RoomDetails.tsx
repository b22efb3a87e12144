import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {RichText} from '@/components/richText/RichText';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {HotelBooking} from '@/records/hotel';
import {AmanityItem} from '@/screens/hotels/rooms/AmanityItem';
import {normalize, wp} from '@/utils/sizing';

const FEW = 4;

/** What the operator calls its beds. Another kind is shown as it is called. */
const BEDS: Record<string, string> = {
  KingBed: 'King Bed',
  QueenBed: 'Queen Bed',
  DoubleBed: 'Double Bed',
  SingleBed: 'Single Bed',
};

/** The rooms as they were booked, with what is in them. */
export function RoomDetails({booking: {rooms_info, hotelImage}}: {booking: HotelBooking}) {
  return rooms_info.length > 0 ? (
    <Card style={styles.card}>
      {rooms_info.map((room, index) => (
        <BookedRoom key={index} room={room} image={hotelImage} />
      ))}
    </Card>
  ) : null;
}

type RoomProps = {room: HotelBooking['rooms_info'][number]; image?: string};

function BookedRoom({room: {name, beds, description, facilities}, image}: RoomProps) {
  const text = useText();
  const bedName = (type: string) =>
    Object.hasOwn(BEDS, type) ? text(`hotel_bed_${type}`, BEDS[type]) : type;
  const [isExpanded, setExpanded] = useState(false);
  const label = isExpanded ? text('hide_all', 'Hide All') : text('show_all', 'Show All');
  return (
    <View style={styles.room}>
      <View style={styles.head}>
        <Picture source={image} style={styles.picture} />
        <View style={styles.words}>
          <CustomText type="P1_BOLD" line={2} color={colors.TextSelected}>
            {name}
          </CustomText>
          <View style={styles.beds}>
            {beds.map(({type = '', count}, index) => (
              <Tag
                key={index}
                icon="hotel-bed-line"
                label={[count, bedName(type)].filter(Boolean).join(' ')}
              />
            ))}
          </View>
        </View>
      </View>
      {description ? <RichText html={description} /> : null}
      {facilities.slice(0, isExpanded ? undefined : FEW).map((facility, index) => (
        <AmanityItem key={index} iconName="check-line" text={facility.name} />
      ))}
      {facilities.length > 0 && (
        <ButtonV2
          size="small"
          variant="secondary"
          disabled={facilities.length <= FEW}
          onPress={() => setExpanded(!isExpanded)}>
          {`${label} (${facilities.length})`}
        </ButtonV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: wp(20)},
  room: {gap: wp(10)},
  head: {flexDirection: 'row', gap: wp(12)},
  picture: {width: wp(72), height: wp(72), borderRadius: normalize(16)},
  words: {flex: 1, gap: wp(6)},
  beds: {flexDirection: 'row', flexWrap: 'wrap', gap: 5},
});

import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {listed} from '@/i18n/bidi';
import {formatDateTime} from '@/i18n/dates';
import {nightsBetween, readDay} from '@/i18n/days';
import {counted} from '@/i18n/timeUnits';
import {hotel, type HotelBooking} from '@/records/hotel';
import {HotelItem} from '@/screens/hotels/list/HotelItem';
import {useStayWords} from '@/screens/hotels/rooms/useStayWords';
import {normalize, wp} from '@/utils/sizing';

import {Fact} from './Fact';

const LONG_DATE = 'ddd, MMM DD, YYYY';

/** The hotel, the state of the booking, the stay and its guests. */
export function ConfirmedBookingDetail({booking}: {booking: HotelBooking}) {
  const text = useText();
  const stayWords = useStayWords();
  const card = hotel.read({
    id: booking.bookingId,
    name: booking.hotelName,
    image: booking.hotelImage,
    stars: booking.rating,
    address: booking.hotelAddress,
    reviews: booking.review,
  });
  const [arrival, departure] = [readDay(booking.checkInDate), readDay(booking.checkOutDate)];
  const dates =
    arrival && departure
      ? `${formatDateTime(arrival, LONG_DATE)} - ${formatDateTime(departure, LONG_DATE)} (${stayWords.counted('night', nightsBetween(arrival, departure))})`
      : '';
  const guests = booking.rooms.flatMap(room => room.guests);

  const roomLine = ({occupancies}: HotelBooking['rates'][number], index: number) => {
    const [party] = occupancies;
    if (!party) {
      return '';
    }
    const ages =
      party.childAges.length > 0
        ? ` (${listed(party.childAges.map(String))} ${text('hotel_years', 'yrs')})`
        : '';
    const children =
      party.numOfChildren > 0
        ? counted(party.numOfChildren, {
            one: text('child', 'child'),
            two: text('hotel_two_children', ''),
            many: text('hotel_children', text('children', 'children')),
          }) + ages
        : '';
    const adult = text('adult', 'adult');
    const adults = counted(party.numOfAdults, {
      one: adult,
      two: text('hotel_two_adults', ''),
      many: text('hotel_adults', adult),
    });
    return `${text('room', 'Room')} ${index + 1}: ${listed([adults, children])}`;
  };

  return (
    <>
      {card && <HotelItem disabled hideFooter item={card} />}
      <Card
        title={text('booking_details', 'Booking Details')}
        end={
          <Tag
            label={booking.bookingStatus}
            color={colors.white}
            backgroundColor={booking.bookingStatus === 'CONFIRMED' ? '#43B454' : 'red'}
          />
        }>
        <View style={styles.times}>
          <View style={styles.time}>
            <Fact
              label={text('check_in', 'Check in')}
              value={
                booking.checkInTime && `${text('hotel_after', 'After')} ${booking.checkInTime}`
              }
            />
          </View>
          <View style={styles.divider} />
          <View style={styles.time}>
            <Fact
              label={text('check_out', 'Check-out')}
              value={
                booking.checkoutTime && `${text('hotel_before', 'Before')} ${booking.checkoutTime}`
              }
            />
          </View>
        </View>
        <Fact label={text('booking_id', 'Booking ID')} value={booking.bookingId} />
        <Fact label={text('dates', 'Dates')} value={dates} />
        <View style={styles.pair}>
          <Fact label={text('board_basis', 'Board Basis')} value={booking.boardBasis} />
          <Fact label={text('Refundability', 'Refundability')} value={booking.refundability} />
        </View>
        <Fact
          label={text('guests', 'Guests')}
          value={booking.rates.map(roomLine).filter(Boolean).join('\n')}
        />
        <View style={styles.chips}>
          {guests.map(({firstName, lastName}, index) => (
            <Tag
              key={`${index} ${firstName}`}
              icon="user-line"
              label={`${firstName} ${lastName}`}
            />
          ))}
        </View>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  times: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: normalize(16),
  },
  time: {flex: 1, padding: wp(12)},
  divider: {width: 1, backgroundColor: colors.border},
  pair: {flexDirection: 'row', gap: wp(24)},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(10)},
});

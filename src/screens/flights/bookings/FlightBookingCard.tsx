import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {openOutside} from '@/device/links';
import {useContact} from '@/hooks/useContact';
import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';
import type {FlightBooking} from '@/records/flight';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {wp} from '@/utils/sizing';

import {getItineraryRows} from './itineraryRows';
import {ItineraryRowView} from './ItineraryRowView';
import {useTicketDownload} from './useTicketDownload';

type Props = {
  booking?: FlightBooking;
  /** Each takes its action over from the card. */
  onDownloadTicket?: (booking: FlightBooking) => void;
  onViewSummary?: (booking: FlightBooking) => void;
  onContactSupport?: (booking: FlightBooking) => void;
  isLoadingSummary?: boolean;
};

const event = eventsOf('Flight Booking Card');

const BADGES: Partial<Record<string, {backgroundColor: string; color: string}>> = {
  confirmed: {backgroundColor: '#E8F5E9', color: '#2E7D32'},
  completed: {backgroundColor: '#E3F2FD', color: '#1565C0'},
  cancelled: {backgroundColor: '#FFEBEE', color: '#C62828'},
};
const OTHER = {backgroundColor: '#F5F5F5', color: '#757575'};

/** A booked flight, with its ticket, its details and who helps. */
export function FlightBookingCard({booking = NO_BOOKING, isLoadingSummary = false, ...own}: Props) {
  const text = useText();
  const contact = useContact();
  const navigation = useNavigation();
  const {download, isBusy} = useTicketDownload(event);
  const {id, booking_id, booking_reference, date = '', ticket_url} = booking;
  const status = booking.status?.toLowerCase() ?? '';
  const names = [id, booking_id, booking_reference];

  const press = (name: string, component: string, more?: object) => {
    event(`flights_booking_card_${name}`, {component, booking_id: id, ...more});
    haptic('impactLight');
  };

  function handleDownloadTicket() {
    press('download_ticket', 'download_ticket', {source: 'app_booking_history'});
    if (own.onDownloadTicket) {
      own.onDownloadTicket(booking);
    } else if (ticket_url) {
      const name = names.find(one => one !== undefined);
      void download(ticket_url, name, name);
    }
  }

  function handleContactSupport() {
    press('contact_support', 'contact_support');
    const {support_phone, support_chat_url} = booking;
    if (own.onContactSupport) {
      own.onContactSupport(booking);
    } else if (support_phone) {
      void contact.call(support_phone);
    } else if (support_chat_url) {
      void openOutside(support_chat_url);
    }
  }

  function handleViewSummary() {
    press('view_summary', 'view_summary');
    if (own.onViewSummary) {
      own.onViewSummary(booking);
    } else {
      navigation.navigate('FlightBookingDetail', {booking: {id: id ?? booking_id ?? ''}});
    }
  }

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Tag
          label={booking.status_label || booking.status || text('confirmed', 'Confirmed')}
          {...(BADGES[status] ?? OTHER)}
          style={styles.badge}
        />
        <CustomText type="P2" line={1} color={colors.TextUnselected} style={styles.date}>
          {dayText(date, 'DD-MM-YYYY')}
        </CustomText>
        <ButtonV2
          size="xs"
          variant="secondary"
          icon="customer-service"
          onPress={handleContactSupport}>
          {text('flights_support', 'Support')}
        </ButtonV2>
      </View>
      {getItineraryRows(booking).map((row, at) => (
        // oxlint-disable-next-line react/no-array-index-key -- the way there, and the way back
        <ItineraryRowView key={at} row={row} />
      ))}
      {booking_reference ? (
        <CustomText type="P2_MEDIUM" color={colors.TextSelected}>
          {`${text('flights_booking_reference', 'Booking Ref')}: ${booking_reference}`}
        </CustomText>
      ) : null}
      <View style={styles.actions}>
        {status !== 'cancelled' && (
          <ButtonV2 size="small" icon="download" isLoading={isBusy} onPress={handleDownloadTicket}>
            {text('flights_download_eticket', 'Download the e-ticket')}
          </ButtonV2>
        )}
        <ButtonV2
          size="small"
          variant="secondary"
          icon="file-copy"
          isLoading={isLoadingSummary}
          onPress={handleViewSummary}>
          {text('flights_view_booking_summary', 'View Booking summary')}
        </ButtonV2>
      </View>
    </View>
  );
}

const NO_BOOKING: FlightBooking = {price_lines: []};

const styles = StyleSheet.create({
  card: {gap: wp(12)},
  head: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  badge: {alignSelf: 'center'},
  date: {flex: 1},
  actions: {gap: wp(8), paddingTop: wp(12), borderTopWidth: 1, borderTopColor: colors.background},
});

import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {useTicketDownload} from '@/screens/flights/bookings/useTicketDownload';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {wp} from '@/utils/sizing';

import type {PaymentResult} from './useFlightCheckout';

type Props = {
  result: PaymentResult | null;
  /** After a success. */
  onBookings: () => void;
  /** After a failure. */
  onSearchAgain: () => void;
  onClose: () => void;
};

const event = eventsOf('Review and Pay');

const LOOKS = {
  success: {icon: 'checkbox-circle', color: '#0F7A3E', ground: '#E2F6EA'},
  unavailable: {icon: 'alert', color: colors.danger, ground: colors.red.light},
};

/** How a payment has ended: the ticket, or why there is none. */
export function PaymentResultSheet({result, onBookings, onSearchAgain, onClose}: Props) {
  const text = useText();
  const {download, isBusy} = useTicketDownload(event);
  const isPresent = usePresence();
  const look = LOOKS[result?.kind ?? 'success'];
  const ticket = result?.kind === 'success' ? result.ticket : undefined;

  async function handlePaymentResultPrimary() {
    if (ticket?.ticketUrl) {
      const {booking_id = '', pnr, ticketUrl} = ticket;
      event('flights_booking_card_download_ticket', {
        component: 'payment_success_download',
        booking_id,
        source: 'app_payment_success',
      });
      await download(ticketUrl, booking_id || pnr, booking_id);
    }
    // Whoever closes the sheet meanwhile is among the bookings already, or farther on.
    if (isPresent()) {
      onBookings();
    }
  }

  const title = ticket
    ? text('flights_booked', 'Your flight is booked')
    : text('flights_not_booked', 'Your flight is not booked yet');
  const message =
    result?.kind === 'unavailable'
      ? result.message
      : ticket?.ticketUrl
        ? text('flights_booked_hint', 'Your e-ticket is ready. You find it in your bookings too.')
        : text('flights_booked_later_hint', 'You find your e-ticket in your bookings.');
  return (
    <Sheet
      isOpen={result !== null}
      label={title}
      onClose={ticket ? onBookings : onClose}
      footer={
        ticket ? (
          <PageFooter isFlat>
            <ButtonV2
              size="medium"
              isLoading={isBusy}
              onPress={() => void handlePaymentResultPrimary()}>
              {ticket.ticketUrl
                ? text('flights_download_eticket', 'Download the e-ticket')
                : text('payment_see_bookings', 'See my bookings')}
            </ButtonV2>
          </PageFooter>
        ) : (
          <PageFooter isFlat>
            <ButtonV2 size="medium" onPress={onSearchAgain}>
              {text('flights_search_again', 'Search again')}
            </ButtonV2>
            <ButtonV2 size="medium" variant="secondary" onPress={onClose}>
              {text('flights_back_to_payment', 'Back to the payment')}
            </ButtonV2>
          </PageFooter>
        )
      }>
      <SheetBody>
        <View style={styles.content}>
          <View style={[styles.picture, {backgroundColor: look.ground}]}>
            <Icon name={look.icon} size={wp(48)} color={look.color} />
          </View>
          <CustomText
            type="H3"
            textAlign="center"
            accessibilityRole="header"
            color={colors.TextSelected}>
            {title}
          </CustomText>
          <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
            {message}
          </CustomText>
        </View>
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: wp(12), paddingTop: wp(8)},
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(96),
    height: wp(96),
    borderRadius: wp(48),
  },
});

import {ATTRIBUTION_TOKENS as TOKENS} from '@/constants/attributionTokens';
import {Means} from '@/payment/types';
import type {BookedEvent} from '@/records/event';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {PricedBooking} from '@/store/events/eventCartSlice';
import type {RootState} from '@/store/store';

/** How the events name a payment page. */
const PAGE_KINDS: Partial<Record<Means, string>> = {
  [Means.DEBIT_CARD]: 'debit_card',
  [Means.GOOGLE_PAY]: 'google_pay',
};

const SCREEN = {'Screen Name': 'Event Checkout'};

/** What is told of the purchase of an event's tickets. */
export function checkoutEvents(
  event: BookedEvent,
  check: PricedBooking,
  readState: () => RootState,
) {
  const factsOf = (means: Means | null) => ({
    ...SCREEN,
    ticket_event_name: event.event_slug,
    ticket_event_date: event.event_date_time,
    ticket_event_location: event.location,
    ticket_event_payment_method: means ?? '',
    ...readState().services.utmParams,
  });
  return {
    meansChosen(means: Means) {
      if (means !== Means.SAVED_CARD && means !== Means.WALLET) {
        AnalyticService.recordEvent('ticket_event_payment_method_select', null, factsOf(means));
      }
    },
    pageOpened: (means: Means) =>
      AnalyticService.recordEvent('ticket_event_payment_screen_viewed', null, {
        ...SCREEN,
        ticket_event_booking_id: event.id,
        ticket_event_name: event.event_slug,
        ticket_event_total_amount: check.total_amount,
        ticket_event_payment_method: PAGE_KINDS[means] ?? 'credit_card',
      }),
    pageFailed: () =>
      AnalyticService.recordEvent('Payment Failed', TOKENS.paymentFailed, {
        ...SCREEN,
        ...readState().services.utmParams,
      }),
    refused: (means: Means | null, reason: string, code?: string) =>
      AnalyticService.recordEvent('ticket_event_checkout_error', null, {
        ...factsOf(means),
        ticket_event_booking_id: event.id,
        ticket_event_total_amount: check.total_amount,
        ticket_event_error: reason,
        ticket_event_error_code: code,
      }),
    booked: (means: Means, voucher_code: string, order_id?: string) =>
      AnalyticService.recordEvent('ticket_event_booking', null, {
        ...factsOf(means),
        ticket_event_session_id: check.session_id,
        ticket_event_order_id: order_id,
        ticket_event_name_title: event.title,
        ticket_event_total_amount: check.total_amount,
        ticket_event_ticket_count: check.ticket_count,
        ticket_event_voucher_code: voucher_code,
      }),
  };
}

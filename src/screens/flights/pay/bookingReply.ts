import type {PaymentReply} from '@/payment/types';
import type {flightBook} from '@/records/routes/flights';
import type {Read} from '@/records/shape';
import {isCertainRefusal} from '@/services/api/errors';
import {givesReason, mayHaveCharged} from '@/services/api/mayHaveCharged';
import type {FlightRejection} from '@/store/flights/flightAnswer';

type Reply = Read<typeof flightBook.reply>;

/** Also an answer that asks for the payment page says that it has succeeded. */
export function replyOfFlight(reply: Reply): PaymentReply {
  const {data, error, message_en, message} = reply;
  const id = reply.booking_id ?? data?.booking_id;
  const isPaid = reply.payment_successful ?? data?.payment_successful;
  const page = reply.html?.href ?? data?.html?.href;
  if (error) {
    // Beside a booking or its page nobody can tell what it means.
    const isNo = typeof error === 'string' && givesReason(error) && !mayHaveCharged(reply);
    return {status: 'refused', id, message: isNo ? error : undefined};
  }
  if (isPaid || (!page && reply.success && isPaid !== false)) {
    return {status: 'paid', id, ticketUrl: reply.ticket_url ?? data?.ticket_url};
  }
  return page
    ? {status: 'page', page: {uri: page}, id}
    : {status: 'refused', id, message: isPaid === false ? (message_en ?? message) : undefined};
}

/** The refusal in a rejected request, if it is one: after anything else the booking may exist. */
export function refusalOfFlight(failure: unknown): PaymentReply | undefined {
  const {
    message,
    status,
    code,
    isRefusal = isCertainRefusal({code: status}),
  } = failure as FlightRejection;
  return isRefusal ? {status: 'refused', message, httpStatus: code && Number(code)} : undefined;
}

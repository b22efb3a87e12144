import {useSnackbar} from '@/components/feedback';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {byPageAlone} from '@/payment/findPaid';
import {TIP_RULES} from '@/payment/hostRules';
import {offerOfTip} from '@/payment/offers';
import {replyOfRide, rideFields} from '@/payment/rides/rideWire';
import type {Lookup} from '@/payment/types';
import {usePayment} from '@/payment/usePayment';
import type {Trip} from '@/records/ride';
import {number, record, text as words} from '@/records/shape';
import {givesReason, mayHaveCharged} from '@/services/api/mayHaveCharged';
import {currencyOf} from '@/store/country/market';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {driverTipAction, rideTrackingAction} from '@/store/rideTracking/rideTrackingRequests';
import {
  selectRideTracking,
  setFeedbackForm,
  setTipped,
} from '@/store/rideTracking/rideTrackingSlice';

const tipClue = record({trip: words, rows: number});

const rowsOf = ({payment}: Trip) => payment?.ui?.items.length ?? 0;

/** Asks for no tip any more, or names one more row in its payment. Nothing where the trip does not say. */
function isTipped(now: Trip, rowsBefore: number): boolean | undefined {
  const isAsked = now.tipToDriver?.isEnabled;
  return rowsOf(now) > rowsBefore || (isAsked === undefined ? undefined : !isAsked);
}

function useTipLookup(trip: Trip): Lookup {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const tripId = String(trip.trip.id);
  return {
    subjects: [`tip for ride ${tripId}`],
    clue: () => ({trip: tripId, rows: rowsOf(trip)}),
    async find(doubt) {
      const {trip: id = tripId, rows = 0} = tipClue.read(doubt.clue) ?? {};
      const now = await dispatch(rideTrackingAction({tripId: id})).unwrap();
      const isPaid = isTipped(now, rows);
      if (isPaid) {
        return {status: 'paid', id};
      }
      // A trip may go on asking for tips, or learn of this one late.
      return isPaid === false && !doubt.saidPaid
        ? {status: 'unseen'}
        : byPageAlone(doubt, 'The trip does not say whether it has been tipped.');
    },
    list: {
      label: text('ride_payment_see_rides', 'See my rides'),
      open: () => go('Private', 'Orders'),
    },
  };
}

/** Pays the driver of a trip a tip. `tip` is 0 until an amount is chosen. */
export function useTipPayment(trip: Trip, tip: number, onPaid: () => void) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {openSnackbar} = useSnackbar();
  const options = trip.tipToDriver?.payment;
  const currency = useAppSelector(state => currencyOf(state, options?.currency));
  const {id: trip_id} = trip.trip;
  const tripId = String(trip_id);

  async function isUntipped() {
    const now = await dispatch(rideTrackingAction({tripId}));
    return rideTrackingAction.fulfilled.match(now) && isTipped(now.payload, rowsOf(trip)) === false;
  }

  return usePayment({
    offer: offerOfTip(options, tip),
    bill: () => ({total: tip}),
    currency,
    rules: TIP_RULES,
    lookup: useTipLookup(trip),
    maySend: () => tip > 0,
    async send(paying) {
      const {method, token, card_id = null, amount_to_pay} = rideFields(paying);
      const {data} = await dispatch(
        driverTipAction({
          trip_id,
          tip_amount: tip,
          amount_to_pay,
          payment_method: method,
          payment_token: token,
          card_id,
        }),
      ).unwrap();
      if (!data) {
        return {status: 'refused'};
      }
      const reply = replyOfRide(data, trip_id);
      const {message = ''} = data;
      const isWordsAlone =
        reply.status === 'refused' &&
        !reply.message &&
        givesReason(message) &&
        !mayHaveCharged(data);
      // Words alone are a refusal if the trip still asks for a tip.
      return isWordsAlone && (await isUntipped()) ? {...reply, message, mayBePaid: true} : reply;
    },
    onPaid(_, {isWatched, message}) {
      // The customer may follow another trip by now, with a tip of its own.
      if (selectRideTracking(readState()).tripId === tripId) {
        dispatch(setFeedbackForm({name: 'tip', value: null}));
        dispatch(setTipped());
      }
      if (isWatched) {
        onPaid();
        openSnackbar({
          position: 'top',
          variant: 'success',
          message: message || text('tip_paid', 'Payment Successful'),
          button: {label: text('OK', 'Ok'), variant: 'grey'},
        });
      }
      // Whatever becomes of this request, the tip is paid.
      void dispatch(rideTrackingAction({tripId}));
    },
  });
}

import {useNavigation, usePreventRemove} from '@react-navigation/native';
import {useState} from 'react';

import {Card} from '@/components/Card';
import {usePopUpAlert} from '@/components/feedback';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import {PayButton} from '@/payment/methods/PayButton';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {PaymentLayers} from '@/payment/PaymentLayers';
import type {BookedEvent} from '@/records/event';
import {OrderNotes} from '@/screens/checkout/shared/sections/options/OrderNotes';
import {DeliveryPlace} from '@/screens/checkout/shared/sections/place/DeliveryPlace';
import {useDeliveryAddress} from '@/screens/checkout/shared/sections/place/useDeliveryAddress';
import {PromoSection} from '@/screens/checkout/shared/sections/promo/PromoSection';
import {DeliveryTimeSection} from '@/screens/checkout/shared/sections/time/DeliveryTimeSection';
import {CountdownTimer} from '@/screens/events/countdown/CountdownTimer';
import {EventDeliveryInfo} from '@/screens/events/delivery/EventDeliveryInfo';
import {EventDetailsCard} from '@/screens/events/pieces/EventDetailsCard';
import {SessionLeft} from '@/screens/events/pieces/SessionLeft';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {type PricedBooking, selectEventCartState} from '@/store/events/eventCartSlice';
import {useAppSelector} from '@/store/hooks';

import {InviteFriendsSection} from './InviteFriendsSection';
import {OrderSummary} from './OrderSummary';
import {useEventCheckout} from './useEventCheckout';

/** Pays for the tickets that are held. */
export default function EventCheckout() {
  const text = useText();
  const held = useAppSelector(selectEventBookingState);
  const check = useAppSelector(selectEventCartState).bookingVerifyData;
  // What is being paid stays in view when the reservation has gone with the payment.
  const [{event, eventSession}] = useState(held);
  return event && check && check.reservation === eventSession?.session_id ? (
    <PricedTickets event={event} check={check} />
  ) : (
    <SessionLeft title={text('checkout', 'Checkout')} />
  );
}

function PricedTickets({event, check}: {event: BookedEvent; check: PricedBooking}) {
  const text = useText();
  const checkout = useEventCheckout(event, check);
  const {payment, promo, time, isDelivered, comment, setComment} = checkout;
  const place = useDeliveryAddress();
  // The time may end while the customer is on a page over this one, choosing an address say.
  const isOver = !checkout.hasSession && !payment.isBusy && !payment.isInDoubt;
  useLeaveDialog(payment.isBusy || isOver);
  if (isOver) {
    return <SessionLeft title={text('checkout', 'Checkout')} opened={event} />;
  }
  return (
    <>
      <Page
        title={text('checkout', 'Checkout')}
        action={<CountdownTimer />}
        footer={
          <PageFooter>
            <PayButton
              payment={payment}
              disabled={promo.promoApplying}
              label={check.total_amount > 0 ? undefined : text('continue', 'Continue')}
            />
          </PageFooter>
        }>
        <PageScroll>
          <EventDetailsCard
            imageSource={event.logo}
            title={event.title}
            slot_title={event.slot_title}
            location={event.location}
            date={event.event_date_time}
          />
          <InviteFriendsSection {...checkout.invitations} />
          {isDelivered && place && (
            <DeliveryPlace {...place} onChangeAddress={checkout.changeAddress} />
          )}
          {isDelivered && (
            <EventDeliveryInfo fee={check.delivery_fee} currency={payment.currency} />
          )}
          <DeliveryTimeSection schedule={time} eta={check.delivery_eta_window} />
          {isDelivered && <OrderNotes comment={comment} onChange={setComment} />}
          <PromoSection promo={promo} suggestions={check.vouchers} />
          <Card title={text('payment_method', 'Payment method')}>
            <PaymentMethods payment={payment} />
            <PayBy payment={payment} />
          </Card>
          <OrderSummary check={check} payment={payment} isDelivered={isDelivered} />
        </PageScroll>
      </Page>
      <PaymentLayers payment={payment} />
    </>
  );
}

/** The way back asks first: the tickets are held for a few minutes only. */
function useLeaveDialog(isBusy: boolean) {
  const text = useText();
  const navigation = useNavigation();
  const {openAlert, closeAlert} = usePopUpAlert();
  const ask = (leave: () => void) =>
    openAlert({
      title: text('event_leave_title', 'Leave the checkout?'),
      message: text('event_leave_message', 'Your tickets are held until the time is up.'),
      buttons: [
        {label: text('event_stay', 'Stay'), onPress: closeAlert},
        {
          label: text('event_leave', 'Leave'),
          variant: 'secondary',
          onPress() {
            closeAlert();
            leave();
          },
        },
      ],
    });
  usePreventRemove(!isBusy, ({data: {action}}) => {
    const leave = () => navigation.dispatch(action);
    // The ways out that this page takes itself are not asked about.
    if (action.type === 'GO_BACK' || action.type === 'POP') {
      ask(leave);
    } else {
      leave();
    }
  });
}

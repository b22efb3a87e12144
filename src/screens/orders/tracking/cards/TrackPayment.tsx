import {ButtonV2} from '@/components/buttons/ButtonV2';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';
import {PaymentType} from '@/screens/orders/shared/bill/PaymentType';
import {TitledCard} from '@/screens/orders/shared/tracking/TitledCard';
import {useReorderTracked} from '@/screens/orders/tracking/ReorderPill';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useMayReorder} from '@/shop/cart/useReorder';

type Props = {dataResponse: OrderTrackReply; setShowCancelOptions: () => void};

/** How the order is paid, and the buttons that cancel it or order it again. */
export function TrackPayment({dataResponse: reply, setShowCancelOptions}: Props) {
  const {payment_summary, orderCancellEnable, order_details} = reply;
  const mayReorder = useMayReorder() && reply.need_show_re_order_button;
  const text = useText();
  const {AddToCartAllProductsFromThisOrder, isBusy} = useReorderTracked();
  if (payment_summary.length === 0 && !orderCancellEnable && !mayReorder) {
    return null;
  }

  function handleCancelOrderClicked() {
    haptic('impactLight');
    AnalyticService.recordEvent('Cancel order', null, {
      'Screen Name': 'Order Track',
      'Vendor ID': order_details.vendor_id,
      'Vendor Name': order_details.vendor_name,
      'Vendor Location': order_details.location,
    });
    setShowCancelOptions();
  }
  return (
    <TitledCard title={text('track_payment', 'Payment')}>
      {payment_summary.map((line, index) => (
        <PaymentType key={index} item={line} />
      ))}
      {orderCancellEnable && (
        <ButtonV2 size="medium" variant="danger" isOutlined onPress={handleCancelOrderClicked}>
          {text('Cancel_this_order_in_track')}
        </ButtonV2>
      )}
      {mayReorder && (
        <ButtonV2
          size="medium"
          variant="primary_text"
          isLoading={isBusy}
          isOutlined
          onPress={() => AddToCartAllProductsFromThisOrder(reply)}>
          {text('Re_order_in_track')}
        </ButtonV2>
      )}
    </TitledCard>
  );
}

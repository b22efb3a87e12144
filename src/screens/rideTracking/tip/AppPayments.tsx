import {Card} from '@/components/Card';
import {useText} from '@/hooks/useText';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import type {PaymentEngine} from '@/payment/usePayment';

/** How the tip is paid. */
export function AppPayments({payment}: {payment: PaymentEngine}) {
  const text = useText();
  return (
    <Card title={text('payment_method', 'Payment method')}>
      <PaymentMethods payment={payment} />
    </Card>
  );
}

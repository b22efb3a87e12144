import {RowBoundary} from '@/components/RowBoundary';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectOrdersByTab} from '@/store/orders/selectors';

import {CurrentBlock} from './Blocks';
import {OrderItem} from './OrderItem';
import {ALL_ORDERS} from './segments';

/** The running orders, over the past ones of the first segment. */
export function RenderCurrentOrder() {
  const text = useText();
  const orders = useAppSelector(state => selectOrdersByTab(state, ALL_ORDERS));
  return (
    <CurrentBlock title={text('Current_Order', 'Current orders')}>
      {orders.map(order => (
        <RowBoundary key={order.id}>
          <OrderItem item={order} />
        </RowBoundary>
      ))}
    </CurrentBlock>
  );
}

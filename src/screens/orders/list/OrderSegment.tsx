import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectOrdersByTab} from '@/store/orders/selectors';

import {OrderItem} from './OrderItem';
import {PastList} from './PastList';
import {RenderCurrentOrder} from './RenderCurrentOrder';
import {ALL_ORDERS} from './segments';
import {useOrderPages} from './useOrderPages';

export function OrderSegment({segment}: {segment: number}) {
  const text = useText();
  const go = useGo();
  const {loadMore, ...pages} = useOrderPages(segment);
  const past = useAppSelector(state => selectOrdersByTab(state, segment, 'PAST'));
  const hasCurrent = useAppSelector(state => selectOrdersByTab(state, segment).length > 0);
  const empty = useAppSelector(state => state.splash.splashData.empty_placeholders?.current_orders);
  const isAll = segment === ALL_ORDERS;
  const noPastOrders = {
    image: empty?.image,
    title: text('orders_no_past', 'No past orders here'),
    message: text('orders_no_past_line', 'Orders that are under way are listed under "All".'),
  };
  return (
    <PastList
      {...pages}
      current={isAll && hasCurrent ? <RenderCurrentOrder /> : null}
      past={past}
      renderPast={order => <OrderItem item={order} />}
      empty={hasCurrent ? noPastOrders : empty}
      onStart={() => go('Bottom', 'Home')}
      onEndReached={loadMore}
    />
  );
}

import {useEffect} from 'react';
import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {type PastOrder, pastOrder} from '@/records/home';
import {list} from '@/records/shape';
import {CARD_WIDTH, OrderAgainCard} from '@/screens/homeSections/shared/OrderAgainCard';
import {useOrderAgain} from '@/screens/homeSections/shared/useOrderAgain';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

const orderList = list(pastOrder);
const MARK = [wp(40), wp(18)] as const;

/** Past orders, as the answer has brought them; a tap orders the same again. */
export function OrderAgainCards({order_again}: {order_again: unknown}) {
  const orderAgain = useOrderAgain({screenName: 'Movaro AI', isMovaroAI: true});
  const orders = orderList.read(order_again) ?? [];
  const total = orders.length;
  useEffect(() => {
    if (total > 0) {
      AnalyticService.recordEvent('movaro_ai_order_again_viewed', null, {
        'Screen Name': 'Movaro AI',
        'Total Orders': total,
      });
    }
  }, [total]);
  if (total === 0) {
    return null;
  }

  function reorder(order: PastOrder) {
    AnalyticService.recordEvent('movaro_ai_order_again_clicked', null, {
      'Screen Name': 'Movaro AI',
      'Order ID': String(order.order_id),
    });
    orderAgain(order);
  }

  return (
    <List
      horizontal
      data={orders}
      keyExtractor={({order_id}) => String(order_id)}
      estimatedItemSize={CARD_WIDTH}
      gap={wp(12)}
      contentContainerStyle={styles.list}
      renderItem={({item}) => (
        <OrderAgainCard
          // Only a plain no hides the mark.
          order={{...item, reorder_btn_enabled: item.reorder_btn_enabled ?? true}}
          onReorder={reorder}
          mark={MARK}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({list: {paddingHorizontal: wp(16)}});

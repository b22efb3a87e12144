import {memo, useEffect} from 'react';
import {StyleSheet} from 'react-native';

import {BG_DEFAULT, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {type PastOrder, pastOrder} from '@/records/home';
import {list} from '@/records/shape';
import {CardStrip} from '@/screens/assistant/cards/kit/CardStrip';
import {CARD_WIDTH, OrderAgainCard} from '@/screens/homeSections/shared/OrderAgainCard';
import {useOrderAgain} from '@/screens/homeSections/shared/useOrderAgain';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

const orderList = list(pastOrder);
const MARK = {side: wp(40), icon: wp(18), ground: BG_DEFAULT};

type Props = {
  /** As the answer has brought them. */
  order_again: unknown;
  layoutRtl?: boolean;
};

/** Past orders; a tap orders the same again. */
export const OrderAgainCards = memo(function OrderAgainCards({
  order_again,
  layoutRtl = isRTL(),
}: Props) {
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
    <CardStrip
      data={orders}
      keyExtractor={({order_id}) => String(order_id)}
      renderItem={order => (
        <OrderAgainCard
          // Only a plain no hides the mark.
          order={{...order, reorder_btn_enabled: order.reorder_btn_enabled ?? true}}
          onReorder={reorder}
          mark={MARK}
          style={styles.card}
        />
      )}
      width={CARD_WIDTH}
      gap={wp(12)}
      inset={wp(16)}
      skipAnimation
      layoutRtl={layoutRtl}
    />
  );
});

const styles = StyleSheet.create({card: {backgroundColor: WHITE}});

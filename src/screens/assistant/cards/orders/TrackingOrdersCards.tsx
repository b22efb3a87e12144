import {memo, useEffect, useEffectEvent} from 'react';

import {Carousel} from '@/components/Carousel';
import {isRTL} from '@/device/direction';
import {assistantLiveOrder} from '@/records/assistantShop';
import {list} from '@/records/shape';
import {AnimatedListItem} from '@/screens/assistant/cards/kit/AnimatedListItem';
import {OrderSlider, OrderSliderAlternative} from '@/screens/home/shared/OrderSlider';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

const orderList = list(assistantLiveOrder);

type Props = {
  /** As the answer has brought them. */
  tracking_orders: unknown;
  skipAnimation?: boolean;
  layoutRtl?: boolean;
};

/** The customer's orders under way, each on a page of its own. */
export const TrackingOrdersCards = memo(function TrackingOrdersCards({
  tracking_orders,
  skipAnimation = false,
  layoutRtl = isRTL(),
}: Props) {
  const orders = orderList.read(tracking_orders) ?? [];
  const total = orders.length;
  const recordView = useEffectEvent(() =>
    AnalyticService.recordEvent('movaro_ai_tracking_orders_viewed', null, {
      'Screen Name': 'Movaro AI',
      'Total Orders': total,
      'Order IDs': orders.map(({order_id, id}) => order_id ?? id).join(','),
    }),
  );
  useEffect(() => {
    if (total > 0) {
      recordView();
    }
  }, [total]);
  const isReversed = layoutRtl !== isRTL();
  return total === 0 ? null : (
    <Carousel
      data={isReversed ? orders.toReversed() : orders}
      initialIndex={isReversed ? total - 1 : 0}
      itemSize={wp(343)}
      inset={wp(16)}
      gap={wp(8)}
      renderItem={({item, index}) => {
        const Card = item.has_suggestions ? OrderSliderAlternative : OrderSlider;
        return (
          <AnimatedListItem index={index} skipAnimation={skipAnimation}>
            <Card item={item} isMovaroAI />
          </AnimatedListItem>
        );
      }}
    />
  );
});

import {memo} from 'react';
import {StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import {ORDER_STATUS} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {type OrderRow, SHOP_ORDER} from '@/records/orderList';
import {
  activeStep,
  findLiveOrder,
  getLiveOrderEta,
  getStatusTime,
} from '@/screens/orders/shared/orderStatus';
import {useMayReorder, useReorder} from '@/shop/cart/useReorder';
import {useAppSelector} from '@/store/hooks';

import {CardButton, ListCard} from './ListCard';
import {useOpenOrder} from './useOpenOrder';

export const OrderItem = memo(function OrderItem({item}: {item: OrderRow}) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const openOrder = useOpenOrder();
  const mayReorder = useMayReorder();
  const eta = useAppSelector(({orders}) =>
    getLiveOrderEta(findLiveOrder(orders.live_orders, item.id), {
      eta: item.eta,
      etaUnit: item.etaUnit,
      emptyEtaDefault: '1',
    }),
  );
  const isShop = item.service_type === SHOP_ORDER;
  const card = {
    picture: (
      <Picture
        source={isShop ? item.vendor_logo : item.service_logo}
        style={StyleSheet.absoluteFill}
      />
    ),
    name: isShop ? item.vendor_name : item.service_name,
    onPress: () => openOrder(item),
  };

  if (item.is_current_order) {
    const active = activeStep(item);
    const {track_message} = item;
    return (
      <ListCard
        {...card}
        line={isShop ? `${eta} · ${track_message}` : `${track_message} ${getStatusTime(item)}`}
        steps={[1, 2, 3].map(step => (step < active ? 100 : step === active ? 80 : 0))}
      />
    );
  }
  const {total_order_value: total} = item;
  return (
    <ListCard
      {...card}
      line={`#${item.id}`}
      amount={total === undefined ? undefined : currency(total, {cents: true, codeLast: true})}
      note={item.track_message}
      button={
        mayReorder && item.isEnableReorder && item.order_status === ORDER_STATUS.DELIVERED ? (
          // By id: a recycled row must not go on with another order's spinner.
          <ReorderButton key={item.id} order={item} />
        ) : (
          <CardButton onPress={card.onPress}>{text('Details', 'Details')}</CardButton>
        )
      }
    />
  );
});

function ReorderButton({order}: {order: OrderRow}) {
  const text = useText();
  const {reorder, isBusy} = useReorder({screenName: 'Order List'});
  const {id, vendor_id, vendor_name, DesignType, platform_id} = order;
  return (
    <CardButton
      icon="restart-line"
      isLoading={isBusy}
      onPress={() => {
        haptic('impactLight');
        reorder({order_id: id, vendor_id, vendor_name, DesignType, platform_id});
      }}>
      {text('REORDER', 'Reorder')}
    </CardButton>
  );
}

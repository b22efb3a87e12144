import {ServiceType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {type OrderRow, SHOP_ORDER} from '@/records/orderList';
import {orderTarget} from '@/screens/orders/shared/orderTarget';
import AnalyticService from '@/services/analytics/AnalyticService';
import {startFlow} from '@/store/app/appSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';

const SOURCE = 'orders_list';

/** Gives what a tap on an order's card does. */
export function useOpenOrder() {
  const go = useGo();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  return (order: OrderRow) => {
    haptic('impactLight');
    const {auth, services} = readState();
    const isCleaning = order.service_type === ServiceType.HOME_CLEANING;
    if (isCleaning) {
      dispatch(startFlow({flow: 'homeCleaning', source: SOURCE}));
    }
    const target = orderTarget(order, auth.userData);
    if (order.service_type === SHOP_ORDER && order.has_suggestions) {
      go('Private', 'AlternativeProducts', {order_id: order.id});
    } else if (target) {
      go('Private', target.screen, target.params);
    }
    AnalyticService.recordEvent('Order clicked', null, {
      'Screen name': 'Current orders',
      'Order Id': order.id,
      'Service type': order.service_type,
      ...services.utmParams,
      ...(isCleaning && {home_cleaning_entry_source: SOURCE, home_cleaning_order_id: order.id}),
    });
  };
}

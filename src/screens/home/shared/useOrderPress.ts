import {ServiceType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {OrderRow} from '@/records/orderList';
import {orderTarget} from '@/screens/orders/shared/orderTarget';
import AnalyticService from '@/services/analytics/AnalyticService';
import {startFlow} from '@/store/app/appSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';

export type OrderCardProps = {item: OrderRow; isMovaroAI?: boolean};

const SOURCE = 'active_order_track';

/** Where the two order cards lead. */
export function useOrderPress({item, isMovaroAI}: OrderCardProps) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const inAssistant = {'Screen Name': 'Movaro AI', 'Vendor Name': item.vendor_name};

  function track() {
    haptic('impactLight');
    const {auth, services} = readState();
    const target = orderTarget(item, auth.userData);
    if (isMovaroAI) {
      AnalyticService.recordEvent('movaro_ai_order_track_clicked', null, {
        ...inAssistant,
        'Order ID': item.id,
        'Order Status': item.order_status ?? '',
        'Service Type': item.service_type ?? '',
      });
    } else if (item.service_type === ServiceType.HOME_CLEANING) {
      dispatch(startFlow({flow: 'homeCleaning', source: SOURCE}));
      AnalyticService.recordEvent('home_cleaning_icon_clicked', null, {
        source: SOURCE,
        'Screen Name': 'Home',
        service_type: item.service_type,
        order_id: item.id,
        entered_at_ms: Date.now(),
        ...services.utmParams,
      });
    }
    if (target) {
      go('Private', target.screen, {...target.params, ...(isMovaroAI && {isMovaroAI})});
    }
  }

  function chooseReplacements() {
    const order_id = item.suggestions?.order_id ?? item.id;
    if (isMovaroAI) {
      AnalyticService.recordEvent('movaro_ai_order_suggestion_clicked', null, {
        ...inAssistant,
        'Order ID': order_id,
        'Suggestion Count': item.suggestions?.count_original ?? 0,
      });
    }
    go('Private', 'AlternativeProducts', isMovaroAI ? {order_id, isMovaroAI} : {order_id});
    haptic('impactLight');
  }

  return {track, chooseReplacements};
}

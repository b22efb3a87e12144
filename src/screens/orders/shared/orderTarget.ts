import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import {type OrderRow, SHOP_ORDER} from '@/records/orderList';

type Errand = {order_id: number; service_type: ServiceType};

export type OrderTarget =
  | {screen: 'OrderTrack'; params: {order_id: number}}
  | {screen: 'SelectQuotations' | 'ServiceTrack'; params: Errand}
  | {screen: 'LaundryDetailsPage'; params: {bookingUID: string; userData: object}};

/** The screen of the "Private" stack that follows an order. An errand has none until it is accepted. */
export function orderTarget(order: OrderRow, userData: object): OrderTarget | undefined {
  const {id: order_id, service_type, order_status = ORDER_STATUS.PLACED} = order;
  const isAccepted = order_status >= ORDER_STATUS.ACCEPTED;
  switch (service_type) {
    case SHOP_ORDER:
      return {screen: 'OrderTrack', params: {order_id}};
    case ServiceType.BUY_AND_DELIVER: {
      const screen = order_status >= ORDER_STATUS.PICKED_UP ? 'ServiceTrack' : 'SelectQuotations';
      return isAccepted ? {screen, params: {order_id, service_type}} : undefined;
    }
    case ServiceType.PICK_AND_DROP:
      return isAccepted ? {screen: 'ServiceTrack', params: {order_id, service_type}} : undefined;
    case ServiceType.HOME_CLEANING:
      return {
        screen: 'LaundryDetailsPage',
        params: {bookingUID: order.booking_reference ?? '', userData},
      };
    case undefined:
    default:
      return undefined;
  }
}

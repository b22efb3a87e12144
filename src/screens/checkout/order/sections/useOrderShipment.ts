import type {ShipmentRate} from '@/records/verify';
import {useShipment} from '@/screens/checkout/order/shipping/useShipment';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';
import {selectVerified} from '@/store/orderPlacing/orderPlacingSlice';

const NO_RATES: ShipmentRate[] = [];

/** The couriers of a shipping market. */
export function useOrderShipment() {
  const reply = useAppSelector(selectVerified);
  const isShipped = useAppSelector(isGcc);
  return useShipment((isShipped && reply?.shipment_rates) || NO_RATES, reply?.sub_total ?? 0);
}

import type {ShipmentRate} from '@/records/verify';
import {useShipment} from '@/screens/checkout/order/shipping/useShipment';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';
import {selectVerified} from '@/store/orderPlacing/orderPlacingSlice';
import {readVerify} from '@/store/orderPlacing/verify';

const NO_RATES: ShipmentRate[] = [];

/** The couriers of a shipping market. */
export function useOrderShipment() {
  const reply = useAppSelector(selectVerified);
  const isShipped = useAppSelector(isGcc);
  const {total = 0} = reply ? readVerify(reply) : {};
  return useShipment((isShipped && reply?.shipment_rates) || NO_RATES, total);
}

import {useDeliveryOptions} from '@/screens/checkout/order/options/useDeliveryOptions';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';
import {selectOrderPlacing, selectVerified} from '@/store/orderPlacing/orderPlacingSlice';

const USUAL_EXPRESS_CHARGE = 20;

/** Express and contactless delivery, as the kept verify reply offers them. */
export function useOrderOptions(isTakeaway: boolean) {
  const reply = useAppSelector(selectVerified);
  const isScheduled = useAppSelector(state => selectOrderPlacing(state).isScheduleOrder);
  const isShipped = useAppSelector(isGcc);

  const comesByRider = reply !== null && !reply.isCharity && !isTakeaway && !isShipped;
  /** In place of the delivery charge. */
  const expressCharge = reply?.express_delivery_charge ?? USUAL_EXPRESS_CHARGE;
  const options = useDeliveryOptions({
    // A charge of 0 says that there is no express delivery.
    offersExpress: comesByRider && expressCharge > 0 && !isScheduled && !reply.is_free_order,
    surcharge: expressCharge - (reply?.delivery_charge ?? 0),
    offersContactless: comesByRider && reply.isOnContactless === 1,
  });
  return {...options, expressCharge};
}

import {useEffect, useState} from 'react';

import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {showPublicAlertAction} from '@/store/app/appSlice';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectOrderPlacing, selectVerified} from '@/store/orderPlacing/orderPlacingSlice';

const USUAL_EXPRESS_CHARGE = 20;
const NOTICE_MS = 5000;
const NOTICE = {
  show: true,
  alert_type: 5,
  cancellable: true,
  bottom_spacing: true,
  popup_style: {
    btn_bg_color: 'white',
    btn_border_color: 'transparent',
    btn_text_color: 'white',
    popup_bg_color: colors.green,
    popup_text_color: 'white',
  },
};

export type DeliveryOptionsState = ReturnType<typeof useDeliveryOptions>;

/** Express and contactless delivery. A switch counts only while it is offered. */
export function useDeliveryOptions(isTakeaway = false) {
  const dispatch = useAppDispatch();
  const title = useText()('Express_delivery_as_been_applied', 'Express delivery has been applied');
  const reply = useAppSelector(selectVerified);
  const isScheduled = useAppSelector(state => selectOrderPlacing(state).isScheduleOrder);
  const isShipped = useAppSelector(isGcc);
  const [wantsExpress, setWantsExpress] = useState(false);
  const [wantsContactless, setWantsContactless] = useState(false);

  const comesByRider = reply !== null && !reply.isCharity && !isTakeaway && !isShipped;
  const offersContactless = comesByRider && reply.isOnContactless === 1;
  const expressCharge = reply?.express_delivery_charge ?? USUAL_EXPRESS_CHARGE;
  // A charge of 0 says that there is no express delivery.
  const offersExpress = comesByRider && expressCharge > 0 && !isScheduled && !reply.is_free_order;

  useEffect(() => {
    if (!wantsExpress) {
      return;
    }
    dispatch(showPublicAlertAction({...NOTICE, title}));
    const hide = () => dispatch(showPublicAlertAction());
    const timer = setTimeout(hide, NOTICE_MS);
    return () => {
      clearTimeout(timer);
      hide();
    };
  }, [dispatch, wantsExpress, title]);

  return {
    offersExpress,
    express_delivery: offersExpress && wantsExpress,
    /** In place of the delivery charge. */
    expressCharge,
    surcharge: expressCharge - (reply?.delivery_charge ?? 0),
    toggleExpress: () => setWantsExpress(!wantsExpress),
    offersContactless,
    isContactless: offersContactless && wantsContactless ? (1 as const) : (0 as const),
    toggleContactless: () => setWantsContactless(!wantsContactless),
  };
}

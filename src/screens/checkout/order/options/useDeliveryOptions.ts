import {useEffect} from 'react';

import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useKept} from '@/payment/useKept';
import {showPublicAlertAction} from '@/store/app/appSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';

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

type Offer = {
  offersExpress?: boolean;
  /** What express delivery costs more than the usual one. */
  surcharge?: number;
  offersContactless?: boolean;
};

/** Express and contactless delivery. A switch counts only while it is offered. */
export function useDeliveryOptions(offer: Offer) {
  const {offersExpress = false, surcharge = 0, offersContactless = false} = offer;
  const dispatch = useAppDispatch();
  const title = useText()('Express_delivery_as_been_applied', 'Express delivery has been applied');
  const about = useAppSelector(state => selectOrderPlacing(state).openedLines);
  const [wantsExpress, wantExpress] = useKept(about, 'isExpress', false);
  const [wantsContactless, wantContactless] = useKept(about, 'isContactless', false);

  const isExpress = offersExpress && wantsExpress;

  useEffect(() => {
    if (!isExpress) {
      return;
    }
    dispatch(showPublicAlertAction({...NOTICE, title}));
    const hide = () => dispatch(showPublicAlertAction());
    const timer = setTimeout(hide, NOTICE_MS);
    return () => {
      clearTimeout(timer);
      hide();
    };
  }, [dispatch, isExpress, title]);

  return {
    offersExpress,
    express_delivery: isExpress,
    surcharge,
    toggleExpress: () => wantExpress(!wantsExpress),
    offersContactless,
    isContactless: offersContactless && wantsContactless ? (1 as const) : (0 as const),
    toggleContactless: () => wantContactless(!wantsContactless),
  };
}

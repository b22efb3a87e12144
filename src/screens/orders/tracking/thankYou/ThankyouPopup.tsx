import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setIsThankYouPageShow} from '@/store/modal/modalSlice';

import {ThankYou} from './ThankYou';
import {useLiveActivity} from './useLiveActivity';

type Props = {
  /** This order's reply; none until it has come. */
  dataRepsonce?: OrderTrackReply;
  orderId: number | string;
};

/** Greets the customer after the checkout, which raises its flag. */
export function ThankyouPopup({dataRepsonce, orderId}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const isRaised = useAppSelector(state => state.modal.isThankYouPageShow);
  // The page of an earlier order may lie below the checkout.
  const isOpen = useIsFocused() && isRaised;
  const close = () => void dispatch(setIsThankYouPageShow({isThankYouPageShow: false}));
  useLiveActivity(dataRepsonce, isOpen);

  // A page that goes with its sheet open must not leave the greeting to the next order.
  const leave = useEffectEvent(() => isOpen && close());
  useEffect(() => () => void leave(), []);

  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      label={text('track_order_placed', 'Order placed')}
      handle="none"
      cornerRadius={32}>
      <ThankYou dataRepsonce={dataRepsonce} orderId={orderId} onModalClose={close} />
    </Sheet>
  );
}

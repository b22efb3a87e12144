import {useIsFocused} from '@react-navigation/native';
import {type ComponentProps, useEffect, useEffectEvent} from 'react';

import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setIsThankYouPageShow} from '@/store/modal/modalSlice';

import {ThankYou} from './ThankYou';

/** Whether the greeting shows on this page. The checkout raises its flag, and closing it lowers it. */
export function useThankYou() {
  const dispatch = useAppDispatch();
  const isRaised = useAppSelector(state => state.modal.isThankYouPageShow);
  // The page of an earlier order may lie below the checkout.
  const isOpen = useIsFocused() && isRaised;
  const close = () => void dispatch(setIsThankYouPageShow({isThankYouPageShow: false}));

  // A page that goes with its sheet open must not leave the greeting to the next order.
  const leave = useEffectEvent(() => isOpen && close());
  useEffect(() => () => void leave(), []);
  return {isOpen, close};
}

type Props = ReturnType<typeof useThankYou> & Omit<ComponentProps<typeof ThankYou>, 'onModalClose'>;

/** Greets the customer after the checkout. */
export function ThankYouSheet({isOpen, close, ...greeting}: Props) {
  const text = useText();
  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      label={text('track_order_placed', 'Order placed')}
      handle="none"
      cornerRadius={32}>
      <ThankYou {...greeting} onModalClose={close} />
    </Sheet>
  );
}

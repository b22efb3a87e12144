import {useEffect, useEffectEvent, useState} from 'react';

import {onAppEvent} from '@/device/appEvents';
import {haptic} from '@/device/haptics';
import {useLoad} from '@/hooks/useLoad';
import {useLongAbsences} from '@/hooks/useLongAbsences';
import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {BasketItemsVerifyAction} from '@/store/cart/cartRequests';
import {removeFromCart} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

import {cartRowSignature} from './cartRowSignature';

/**
 * Asks which lines cannot be sold: whenever the screen comes into view, also after a long absence,
 * after every change of them or of the delivery place, and when they were refused.
 */
export function useAvailability(lines: readonly CartProduct[], isFocused: boolean) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const text = useText();
  const place = useAppSelector(state => state.app.deliveryDetails);
  const absences = useLongAbsences();
  // Not the load's own reply: the marks stay while the next answer is on its way.
  const [statusBySig, setStatusBySig] = useState<Record<string, string>>({});

  async function check(signal: AbortSignal) {
    if (!isFocused || lines.length === 0) {
      return;
    }
    const basket = lines.map((line, index) => ({
      ...line,
      item_id: index + 1,
      Quantity: line.quantity,
    }));
    const outcome = await dispatch(BasketItemsVerifyAction({basket}, {signal}));
    const reply = BasketItemsVerifyAction.fulfilled.match(outcome) ? outcome.payload : undefined;
    const marks = (reply?.data?.unavailable ?? []).flatMap(({item_id, status_text}) => {
      const line = lines[item_id - 1];
      const status = status_text || text('item_unavailable', 'Item unavailable');
      return line ? [[cartRowSignature(line), status] as const] : [];
    });
    if (!signal.aborted) {
      setStatusBySig(Object.fromEntries(marks));
    }
  }
  const asked = lines.map(line => [cartRowSignature(line), line.quantity]);
  const {retry} = useLoad(
    check,
    isFocused && [absences, asked, place?.latitude, place?.longitude, place?.address_id],
  );
  // Something may have sold out since the page was opened: then its line says so.
  const checkAgain = useEffectEvent(retry);
  useEffect(() => onAppEvent('cartRefused', () => checkAgain()), []);

  const getUnavailableText = (line: CartProduct) => statusBySig[cartRowSignature(line)];
  return {
    getUnavailableText,
    hasUnavailable: lines.some(line => getUnavailableText(line)),
    handleRemoveUnavailable: () => {
      haptic('impactLight');
      readState()
        .cart.items.flatMap((line, index) => (getUnavailableText(line) ? [index] : []))
        .reverse()
        .forEach(index => dispatch(removeFromCart({index})));
    },
  };
}

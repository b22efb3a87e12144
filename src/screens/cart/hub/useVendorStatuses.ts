import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import type {VendorStatus} from '@/records/routes/baskets';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {createBasketId} from '@/store/multiCart/baskets';
import {setBasketSort} from '@/store/multiCart/multiCartSlice';
import {selectAllBaskets} from '@/store/multiCart/selectors';
import {BasketsVerifyAction} from '@/store/orderPlacing/basketRequests';

export const isErrorStatus = ({status = ''}: VendorStatus) =>
  ['closed', 'busy', 'out_of_delivery_area'].includes(status);

/**
 * How the vendors of a cross-vertical segment stand for the delivery place, by their ids. Those of
 * earlier segments stay.
 */
export function useVendorStatuses(vertical: number | undefined) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isFocused = useIsFocused();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const place = useAppSelector(state => state.app.deliveryDetails);
  const [statuses, setStatuses] = useState<Record<number, VendorStatus | undefined>>({});

  const isWanted = vertical !== undefined && isFocused && isLogin;

  /** After a failure the earlier statuses stay. */
  async function load(signal: AbortSignal) {
    if (!isWanted) {
      return;
    }
    const baskets = selectAllBaskets(readState())
      .filter(basket => basket.platform_id === vertical)
      .map(({vendor_id, is_takeaway}) => ({vendor_id, is_takeaway}));
    const asked = {platform_id: vertical, baskets};
    const reply = await dispatch(BasketsVerifyAction(asked, {signal})).unwrap();
    const found = reply.data?.baskets ?? reply.baskets ?? [];
    setStatuses(held => ({...held, ...Object.fromEntries(found.map(one => [one.vendor_id, one]))}));
    const sorts = found.flatMap(({vendor_id, sort}) =>
      sort === undefined ? [] : {basket_id: createBasketId(vendor_id, vertical), sort},
    );
    if (sorts.length > 0) {
      dispatch(setBasketSort(sorts));
    }
  }
  useLoad(load, isWanted && [vertical, place]);
  useRefreshAfterAbsence(load, isWanted);

  return statuses;
}

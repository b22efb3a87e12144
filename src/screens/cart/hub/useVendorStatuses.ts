import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {useLongAbsences} from '@/hooks/useLongAbsences';
import type {ReplyOf} from '@/records/route';
import type {basketsVerify, VendorStatus} from '@/records/routes/baskets';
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
  const absences = useLongAbsences();
  const [statuses, setStatuses] = useState<Record<number, VendorStatus | undefined>>({});

  const request = useEffectEvent((platform_id: number, signal: AbortSignal) => {
    const baskets = selectAllBaskets(readState())
      .filter(basket => basket.platform_id === platform_id)
      .map(({vendor_id, is_takeaway}) => ({vendor_id, is_takeaway}));
    return dispatch(BasketsVerifyAction({platform_id, baskets}, {signal})).unwrap();
  });
  const keep = useEffectEvent((platform_id: number, reply: ReplyOf<typeof basketsVerify>) => {
    const found = reply.data?.baskets ?? reply.baskets ?? [];
    setStatuses(held => ({...held, ...Object.fromEntries(found.map(one => [one.vendor_id, one]))}));
    const sorts = found.flatMap(({vendor_id, sort}) =>
      sort === undefined ? [] : {basket_id: createBasketId(vendor_id, platform_id), sort},
    );
    if (sorts.length > 0) {
      dispatch(setBasketSort(sorts));
    }
  });
  useEffect(() => {
    const wanted = new AbortController();
    if (vertical !== undefined && isFocused && isLogin) {
      // After a failure the earlier statuses stay.
      request(vertical, wanted.signal).then(
        reply => keep(vertical, reply),
        () => {},
      );
    }
    return () => wanted.abort();
  }, [vertical, isFocused, isLogin, place, absences]);

  return statuses;
}

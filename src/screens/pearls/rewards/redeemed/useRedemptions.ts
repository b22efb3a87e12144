import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectEndedRedemptions} from '@/store/pearls/pearlsSelectors';
import {pearlRedemptionsAction, pearlVoucherAction} from '@/store/pearls/rewardRequests';

/** All that the member has bought with pearls. */
export function useFetchRedeemedItems() {
  const dispatch = useAppDispatch();
  const endedRedemptions = useAppSelector(selectEndedRedemptions);
  const {reply, ...load} = useLoad(
    signal => dispatch(pearlRedemptionsAction(undefined, {signal})).unwrap(),
    endedRedemptions,
  );
  return {...load, items: reply?.data?.redemptions ?? []};
}

/** One voucher of a partner. Without an id nothing is asked. */
export function useFetchRedeemedPartnerVoucher(id?: number | string) {
  const dispatch = useAppDispatch();
  return useLoad(
    async signal =>
      id ? (await dispatch(pearlVoucherAction({id}, {signal})).unwrap()).data : undefined,
    id,
  );
}

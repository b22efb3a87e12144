import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectEndedRedemptions} from '@/store/pearls/pearlsSelectors';
import {pearlRedemptionsAction, pearlVoucherAction} from '@/store/pearls/rewardRequests';

/** All that the member has bought with pearls. */
export function useFetchRedeemedItems() {
  const dispatch = useAppDispatch();
  const endedRedemptions = useAppSelector(selectEndedRedemptions);
  const {status, reply, failure, retry} = useLoad(
    signal => dispatch(pearlRedemptionsAction(undefined, {signal})).unwrap(),
    endedRedemptions,
  );
  const items = reply?.data?.redemptions ?? [];
  return {
    items,
    loading: status === 'loading',
    error: status === 'failed',
    failure,
    refetch: retry,
  };
}

/** One voucher of a partner. Without an id nothing is asked. */
export function useFetchRedeemedPartnerVoucher(id?: number | string) {
  const dispatch = useAppDispatch();
  const {status, reply, failure, retry} = useLoad(
    async signal =>
      id ? (await dispatch(pearlVoucherAction({id}, {signal})).unwrap()).data : undefined,
    id,
  );
  const loading = Boolean(id) && status === 'loading';
  return {detail: reply, loading, error: status === 'failed', failure, refetch: retry};
}

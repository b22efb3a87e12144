import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch} from '@/store/hooks';
import {updateStockLabel} from '@/store/pearls/pearlsSlice';
import {pearlRedeemDetailsAction} from '@/store/pearls/rewardRequests';

/** What a reward's confirmation tells. Without an id nothing is asked. */
export function useFetchRedeemDetails(id: number | null) {
  const dispatch = useAppDispatch();
  const {status, reply, failure, retry} = useLoad(async signal => {
    if (id === null) {
      return undefined;
    }
    const {data} = await dispatch(pearlRedeemDetailsAction({id}, {signal})).unwrap();
    if (data?.stock_text) {
      dispatch(updateStockLabel({redeemable_id: id, stock_text: data.stock_text}));
    }
    return data;
  }, id);
  return {
    redeemDetails: reply ?? null,
    loading: id !== null && status === 'loading',
    error: status === 'failed',
    failure,
    refetch: retry,
  };
}

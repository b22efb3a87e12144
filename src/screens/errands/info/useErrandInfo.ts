import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  movaroBndDConfigAction,
  movaroPndDConfigAction,
} from '@/store/proSubscription/proSubscriptionRequests';
import {
  selectBndDDetails,
  selectPndDDetails,
} from '@/store/proSubscription/proSubscriptionSelectors';

/** What the operator tells of an errand. It is kept, so that later forms show it at once. */
export function useErrandInfo(isPickAndDrop: boolean) {
  const parcel = useAppSelector(selectPndDDetails);
  const purchase = useAppSelector(selectBndDDetails);
  return {
    info: isPickAndDrop ? parcel?.on_boarding : purchase?.on_boarding?.info,
    pages: (isPickAndDrop ? parcel : purchase)?.learn_more ?? [],
  };
}

/** For the form itself; everything in it that explains the errand reads `useErrandInfo`. */
export function useLoadErrandInfo(isPickAndDrop: boolean) {
  const dispatch = useAppDispatch();
  return useLoad(async signal => {
    await (isPickAndDrop
      ? dispatch(movaroPndDConfigAction(undefined, {signal})).unwrap()
      : dispatch(movaroBndDConfigAction(undefined, {signal})).unwrap());
  }, isPickAndDrop);
}

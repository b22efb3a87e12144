import {useSend} from '@/hooks/useSend';
import {useAppDispatch} from '@/store/hooks';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';

type Change<Reply> = {
  request: () => Promise<Reply>;
  onDone: (reply: Reply) => unknown;
  onFailed: (message: string) => unknown;
};

/** Sends a change and reloads the details before it tells the outcome, which the request alone decides. */
export function useMembershipChange() {
  const dispatch = useAppDispatch();
  const {send} = useSend();
  return <Reply>(change: Change<Reply>) =>
    send({...change, keep: () => dispatch(refreshMembership())});
}

import {useSend} from '@/hooks/useSend';
import type {ProDetails} from '@/records/pro';
import {useAppDispatch} from '@/store/hooks';
import {changeMembership} from '@/store/proSubscription/changeMembership';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';

type Change<Reply> = {
  request: () => Promise<Reply>;
  /** Whether these details show the change, whose answer was lost. */
  isMade?: (details: ProDetails) => boolean;
  onDone: (reply: Partial<Reply>) => unknown;
  onFailed: (message: string) => unknown;
};

/** Sends a change and reloads the details before it tells the outcome. A failed reload does not alter it. */
export function useMembershipChange() {
  const dispatch = useAppDispatch();
  const {send} = useSend();

  return <Reply>(change: Change<Reply>) =>
    send({
      ...change,
      request: () => dispatch(changeMembership(change.request, change.isMade)),
      keep: () => dispatch(refreshMembership()),
    });
}

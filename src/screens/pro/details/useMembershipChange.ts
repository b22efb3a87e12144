import {useSend} from '@/hooks/useSend';
import type {ProDetails} from '@/records/pro';
import {isCancelled, isCertainRefusal} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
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

  async function carryOut<Reply>({request, isMade}: Change<Reply>): Promise<Partial<Reply>> {
    try {
      return await request();
    } catch (error) {
      // Without a clear "no" the change may have been made.
      const isOpen = !isCertainRefusal(error) && !isCancelled(error);
      const details = isOpen ? await dispatch(refreshMembership()) : undefined;
      if (details && isMade?.(details)) {
        return {};
      }
      throw error;
    }
  }

  return <Reply>(change: Change<Reply>) =>
    send({...change, request: () => carryOut(change), keep: () => dispatch(refreshMembership())});
}

import {useLoad} from '@/hooks/useLoad';
import {challengeInvite} from '@/records/routes/challengeInvite';
import {createRouteAction} from '@/store/createRequestAction';
import {useAppDispatch} from '@/store/hooks';

const getChallengeInviteAction = createRouteAction('challenge/invite', challengeInvite);

/** The customer's invite link and friends. `refetch` asks again only after a failure. */
export function useGenerateInviteCode() {
  const dispatch = useAppDispatch();
  const {status, reply, retry} = useLoad(signal =>
    dispatch(getChallengeInviteAction(undefined, {signal})).unwrap(),
  );
  return {
    inviteInfo: reply?.data ?? null,
    isLoading: status === 'loading',
    refetch: () => status === 'failed' && retry(),
  };
}

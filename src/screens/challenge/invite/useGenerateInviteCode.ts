import {useLoad} from '@/hooks/useLoad';
import {challengeInvite} from '@/records/routes/challengeInvite';
import {createRouteAction} from '@/store/createRequestAction';
import {useAppDispatch} from '@/store/hooks';

const getChallengeInviteAction = createRouteAction('challenge/invite', challengeInvite);

/** The customer's invite link and friends. */
export function useGenerateInviteCode() {
  const dispatch = useAppDispatch();
  const {reply, ...load} = useLoad(signal =>
    dispatch(getChallengeInviteAction(undefined, {signal})).unwrap(),
  );
  return {...load, inviteInfo: reply?.data ?? null};
}

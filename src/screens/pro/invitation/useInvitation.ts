import {useEffect, useEffectEvent, useRef} from 'react';

import {usePopUpAlert} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {returnTo} from '@/hooks/moves';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {Card} from '@/records/common';
import {useOkSnackbar} from '@/screens/pro/feedback';
import {recordOnInvitation} from '@/screens/pro/proEvents';
import {isCancelled, wordsOr} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch} from '@/store/hooks';
import {joinMembership} from '@/store/proSubscription/changeMembership';
import {
  movaroProConfigAction,
  removeMemberAction,
} from '@/store/proSubscription/proSubscriptionRequests';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';
import {isProFailure} from '@/store/proSubscription/refusal';
import {clearInvitation} from '@/store/services/servicesSlice';

export function useInvitation(inv: string) {
  const text = useText();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const gate = useSignInGate();
  const tell = useOkSnackbar();
  const {openAlert, closeAlert} = usePopUpAlert();
  const {send, isBusy} = useSend();
  const isTelling = useRef(false);
  const unavailable = text('pro_invitation_unavailable', 'The invitation is unavailable!');

  function showInvitationResult(result: Partial<Card> = {}, isAccepted = false) {
    const fallback = isAccepted
      ? text('subscription_success_message', 'Your subscription has been successfully activated.')
      : unavailable;
    function leave() {
      isTelling.current = false;
      dispatch(clearInvitation());
      if (isAccepted) {
        returnTo('Bottom', 'Account');
      } else {
        goBack();
      }
      closeAlert();
    }
    isTelling.current = true;
    openAlert({
      nonDismissible: true,
      title: result.title,
      message: result.description || (result.title ? '' : fallback),
      buttons: [{label: text('got_it', 'Got it'), variant: 'pro', onPress: leave}],
    });
  }

  async function fetchConfigData(signal: AbortSignal) {
    try {
      const {invite, benefits} = await dispatch(
        movaroProConfigAction({inv, c: 'pro'}, {signal}),
      ).unwrap();
      return {isValid: invite?.status === 'valid', details: invite?.details, benefits};
    } catch (error) {
      if (isCancelled(error)) {
        throw error;
      }
      const told = isProFailure(error) ? error.details : {};
      const description = told.description || wordsOr(replyText(error, ''), unavailable);
      return {
        isValid: false,
        details: {title: told.title || text('error', 'Error'), description},
        benefits: [],
      };
    }
  }
  const {reply, ...load} = useLoad(fetchConfigData, inv);

  // Another invitation may open in place of this one, and would seem to have ended as well.
  useEffect(
    () => () => {
      if (isTelling.current) {
        isTelling.current = false;
        closeAlert();
      }
    },
    [inv, closeAlert],
  );

  const greet = useEffectEvent(({isValid, details}: NonNullable<typeof reply>) => {
    if (isValid) {
      dispatch(clearInvitation());
      recordOnInvitation('pro_open_pro_invite', {invite_id: inv});
    } else {
      showInvitationResult(details);
    }
  });
  useEffect(() => {
    if (reply) {
      greet(reply);
    }
  }, [reply]);

  function handleAccept() {
    if (!gate()) {
      return;
    }
    recordOnInvitation('pro_accepted_pro_invite', {invite_id: inv});
    haptic('impactLight');
    async function accept() {
      const {data} = await dispatch(removeMemberAction({action: 'accept', inv})).unwrap();
      return {details: data?.details, isRefused: data?.status !== 'accepted'};
    }
    void send({
      request: () => dispatch(joinMembership(accept)),
      keep: ({isRefused}) => !isRefused && dispatch(refreshMembership()),
      onDone: ({details, isRefused}) => showInvitationResult(details, !isRefused),
      onFailed: message =>
        tell({
          title: text('accept', 'Accept'),
          message: wordsOr(message, text('pro_accept_failed', 'Failed to accept invitation!')),
        }),
    });
  }

  function handleDecline() {
    recordOnInvitation('pro_declined_pro_invite', {invite_id: inv});
    goBack();
  }

  return {
    load,
    isValid: reply?.isValid === true,
    benefits: reply?.benefits ?? [],
    isAccepting: isBusy,
    handleAccept,
    handleDecline,
  };
}

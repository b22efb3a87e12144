import {useEffect, useEffectEvent, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {deviceInfo} from '@/device/deviceInfo';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {checkInternetError, defaultErrorText} from '@/services/api/errors';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {sendRating} from '@/store/supportChat/supportChatRequests';

import type {Csat} from './chatRows';

/** The chats whose survey has been reported as shown, for as long as the app runs. */
const reported = new Set<string>();

export function useCsat({sessionId, status, rating, resolutionType, resolvedAt}: Csat) {
  const dispatch = useAppDispatch();
  const text = useText();
  const {openSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const user_id = useAppSelector(state => state.auth.userData.id);
  const [chosen, choose] = useState(0);
  const [submitted, setSubmitted] = useState(0);
  const app_platform = deviceInfo.systemName;

  const reportShown = useEffectEvent(() =>
    AnalyticService.recordEvent('support_csat_shown', null, {
      conversation_id: sessionId,
      user_id,
      resolution_type: resolutionType,
      conversation_closed_at: resolvedAt,
      event_timestamp: new Date().toISOString(),
      app_platform,
    }),
  );
  useEffect(() => {
    if (status === 'pending' && !reported.has(sessionId)) {
      reported.add(sessionId);
      reportShown();
    }
  }, [status, sessionId]);

  const submit = () =>
    void send({
      keepsSession: true,
      request: () =>
        dispatch(sendRating({session_id: sessionId, rating: chosen, app_platform})).unwrap(),
      keep: () => setSubmitted(chosen),
      onDone: () =>
        openSnackbar({
          variant: 'success',
          position: 'top',
          message: text('support_csat_success', "We've got your feedback, thank you"),
        }),
      onFailed: message => {
        const isFromReply = ![defaultErrorText(), checkInternetError()].includes(message);
        const usual = text('support_csat_error', "Couldn't send your rating, please try again");
        openSnackbar({variant: 'error', position: 'top', message: isFromReply ? message : usual});
      },
    });

  const final = (status === 'submitted' && rating) || submitted;
  return {filled: final || chosen, isLocked: final > 0, isSending: isBusy, choose, submit};
}

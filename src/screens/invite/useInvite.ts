import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {share} from '@/device/links';
import {storage} from '@/device/storage';
import {useGoBack} from '@/hooks/useGoBack';
import AnalyticService from '@/services/analytics/AnalyticService';
import {reportError} from '@/services/reportError';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getInviteInfo} from '@/store/invite/inviteRequests';
import {selectInvite} from '@/store/invite/inviteSlice';
import {setInviteFriendModalAction} from '@/store/modal/modalSlice';
import type {AppDispatch} from '@/store/store';

const EXPLAIN_AFTER_MS = 1000;

/** The timer outlives the page: who leaves at once gets the explanation on the next visit. */
async function explainOnFirstVisit(dispatch: AppDispatch) {
  if ((await storage.getItem(STORAGE_KEYS.inviteExplained)) === null) {
    setTimeout(
      () => dispatch(setInviteFriendModalAction({inviteFriendModal: true})),
      EXPLAIN_AFTER_MS,
    );
    await storage.setItem(STORAGE_KEYS.inviteExplained, 'false');
  }
}

/** The programme, asked for on every return. Without it the customer can still recommend the app. */
export function useInvite() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const {invite_data, isLoading} = useAppSelector(selectInvite);
  const appMessage = useAppSelector(state => state.splash.splashData.share_the_app_message);

  useEffect(() => {
    explainOnFirstVisit(dispatch).catch((error: unknown) => reportError('Invite pages', error));
    AnalyticService.recordEvent('Invite Friend Screen');
  }, [dispatch]);

  const isFocused = useIsFocused();
  const [attempt, setAttempt] = useState(0);
  const shareAppInstead = useEffectEvent(async (isWanted: () => boolean) => {
    if (appMessage && isWanted()) {
      await share(appMessage).catch(() => false);
    }
    if (isWanted()) {
      goBack();
    }
  });
  useEffect(() => {
    let isWanted = isFocused;
    if (isWanted) {
      dispatch(getInviteInfo())
        .unwrap()
        .catch(() => shareAppInstead(() => isWanted));
    }
    return () => {
      isWanted = false;
    };
  }, [dispatch, isFocused, attempt]);

  return {invite: invite_data?.data, isLoading, attempt, retry: () => setAttempt(attempt + 1)};
}

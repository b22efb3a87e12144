import {useRef, useState} from 'react';

import {isOffline} from '@/device/network';
import {showSystemAlert} from '@/device/systemAlert';
import {useGoBack} from '@/hooks/useGoBack';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import type {Claim, GiftInfo} from '@/records/challenge';
import {isSameId} from '@/records/shape';
import {recordChallengeEvent, selectChallenge} from '@/screens/challenge/shared/challengeFacts';
import AnalyticService from '@/services/analytics/AnalyticService';
import {checkInternetError, isCertainRefusal, wordsOr} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {ClaimRewardAction, getRewardStatusAction} from '@/store/home/rewardRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';
import {within} from '@/utils/within';

import type {Timings} from './reveal';

const STATUS_MS = 10_000;

/** The challenge is the one of the tap: home may bring the next while the boxes turn. */
type Choice = {index: number; challenge: GiftInfo};
/** `pauseMs` is what is left of the suspense. */
type Result = {claim: Claim; pauseMs: number};

/** The one claim that a showing of the boxes allows. */
export function useClaim(timings: Timings, onHeaderInteractiveChange?: (is: boolean) => void) {
  const text = useText();
  const goBack = useGoBack();
  const dispatch = useAppDispatch();
  const isPresent = usePresence();
  const challenge = useAppSelector(selectChallenge);
  const hasChosen = useRef(false);
  const [choice, setChoice] = useState<Choice>();
  const [result, setResult] = useState<Result>();
  const [hasFailed, setFailed] = useState(false);

  function take(claim: Claim, challenge_id: GiftInfo['id'], tappedAt: number) {
    const won = claim.reward_info.find(({isSelected}) => isSelected);
    AnalyticService.recordEvent('challenge_claimed', null, {
      challenge_id,
      reward: won?.title,
      reward_description: won?.description,
    });
    if (claim.post_claim?.navigate_to === 'pro') {
      void dispatch(refreshMembership());
    }
    const waited = timings.isRevealWaitFromTap ? Date.now() - tappedAt : 0;
    setResult({claim, pauseMs: Math.max(0, timings.revealWaitMs - waited)});
    // The pages that the gift leads to show the challenge as well.
    void dispatch(getRewardStatusAction());
  }

  const openedText = text(
    'challenge_claim_unclear',
    'Your gift may have been opened. If so, it is among your vouchers, in your wallet or in Pro.',
  );

  /** Only the answer may have been lost: what the back end has not said itself would be read as a no. */
  function unclearText(error: unknown) {
    const words = replyText(error, '');
    return wordsOr(words === checkInternetError() ? '' : words, openedText);
  }

  /**
   * Then a refused gift may be open all the same: a browser may send a claim twice by itself. The first opens
   * the gift, and the second is refused. False also when nobody can tell.
   */
  async function hasChallengeEnded(claimed: GiftInfo['id']) {
    const status = dispatch(getRewardStatusAction()).unwrap();
    const reply = await within(
      status.catch(() => undefined),
      STATUS_MS,
    );
    const isKnown = reply !== undefined && claimed !== undefined;
    return isKnown && !isSameId(reply.data.gift_info?.id, claimed);
  }

  async function fail(error: unknown, isUnsent: boolean) {
    const isClear = isCertainRefusal(error) || isUnsent;
    let message = isClear ? replyText(error, 'Error') : unclearText(error);
    if (message !== openedText && (await hasChallengeEnded(challenge?.id))) {
      message += `\n${openedText}`;
    }
    setFailed(true);
    const unlock = () => {
      onHeaderInteractiveChange?.(true);
      void dispatch(getRewardStatusAction());
    };
    if (!isPresent()) {
      return unlock();
    }
    const onPress = () => {
      unlock();
      goBack();
    };
    showSystemAlert({title: '', message, buttons: [{text: text('ok', 'OK'), onPress}]});
  }

  function choose(index: number) {
    if (hasChosen.current || !challenge) {
      return;
    }
    hasChosen.current = true;
    onHeaderInteractiveChange?.(false);
    const tappedAt = Date.now();
    const isUnsent = isOffline();
    const reward_id = challenge.id;
    recordChallengeEvent('challenge_claim_click', challenge);
    setChoice({index, challenge});
    dispatch(ClaimRewardAction({reward_id, selected_index: index}))
      .unwrap()
      .then(
        ({data}) => take(data, reward_id, tappedAt),
        async error => fail(error, await isUnsent),
      );
  }

  return {choice, result, hasFailed, choose};
}

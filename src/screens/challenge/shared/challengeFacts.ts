import type {GiftInfo} from '@/records/challenge';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {RootState} from '@/store/store';

export const LIME = '#D4FF3D';
export const NIGHT = '#2F085A';
export const MIST = '#E2DFEB';

export const selectChallenge = (state: RootState) => state.home.gift_info;
export const selectInviteInfo = (state: RootState) => state.home.gift_info?.invite;

export function recordChallengeEvent(name: string, challenge: GiftInfo | null) {
  AnalyticService.recordEvent(name, null, {
    challenge_id: challenge?.id,
    challenge_bar_count: challenge?.bar_count,
    challenge_active_bars: challenge?.active_bars,
    challenge_can_claim: challenge?.can_claim,
  });
}

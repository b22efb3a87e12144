import {CommonActions, useNavigation} from '@react-navigation/native';

import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import type {BodyOf} from '@/records/route';
import type {loyaltyJoinPost} from '@/records/routes/pearlsClub';
import {number, record} from '@/records/shape';
import {selectIsPearlMember} from '@/screens/pearls/shared/membership';
import AnalyticService from '@/services/analytics/AnalyticService';
import {isCancelled} from '@/services/api/errors';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  pearlUserInterestsList,
  pearlUserTierConfigurationAction,
} from '@/store/pearls/clubRequests';
import {selectPearls} from '@/store/pearls/pearlsSlice';
import {within} from '@/utils/within';

import {useFailureToast} from './useFailureToast';

const NO_INTEREST_CHOSEN = 302;
/** A failure is told after this time at the latest. */
const STANDING_MS = 10_000;
const refusal = record({status: number});
const isNoInterest = (error: unknown) => refusal.read(error)?.status === NO_INTEREST_CHOSEN;

type Joining = {
  clickEvent: string;
  /** Of the click and of the success. */
  properties?: {source: string};
  body?: BodyOf<typeof loyaltyJoinPost>;
  onGuest?: () => void;
  /** By default the hub takes the place of all the club's pages. */
  onJoined?: () => void;
  /** In place of the toast. */
  onNoInterest?: () => void;
};

/** Every Join button of the club: one request at a time, from whichever page or sheet. */
export function useJoinClub() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const gate = useSignInGate();
  const isPresent = usePresence();
  const tellFailure = useFailureToast();
  const {send, isBusy} = useSend();
  const isAsked = useAppSelector(state => selectPearls(state).pearl_intrest_loading);

  const showHub = () =>
    navigation.dispatch(CommonActions.reset({index: 0, routes: [{name: 'PEARL_GAME_HUB'}]}));

  /** A lost answer, or another phone, may have made a member of them already: then it has succeeded. */
  const enrol = (body: Joining['body']) =>
    dispatch(pearlUserInterestsList(body))
      .unwrap()
      .catch(async (error: unknown) => {
        if (!isCancelled(error) && !isNoInterest(error)) {
          await within(dispatch(pearlUserTierConfigurationAction()), STANDING_MS);
        }
        if (!selectIsPearlMember(readState())) {
          throw error;
        }
      });

  function join({clickEvent, properties, body, onGuest, onJoined, onNoInterest}: Joining) {
    if (!gate()) {
      onGuest?.();
      return;
    }
    void send({
      request: () => {
        AnalyticService.recordEvent(clickEvent, null, properties);
        return enrol(body);
      },
      keep: () => {
        AnalyticService.recordEvent('loyalty_club_joined', null, properties);
        if (!isPresent()) {
          // The hub, which fetches the new member's tier, is not going to open.
          void dispatch(pearlUserTierConfigurationAction());
        }
      },
      onDone: onJoined ?? showHub,
      onFailed: (_, error) => {
        if (isNoInterest(error) && onNoInterest) {
          onNoInterest();
        } else {
          tellFailure(error);
        }
        const status = refusal.read(error)?.status;
        AnalyticService.recordEvent('loyalty_club_join_error', null, {status});
      },
    });
  }

  return {join, isJoining: isBusy || isAsked};
}

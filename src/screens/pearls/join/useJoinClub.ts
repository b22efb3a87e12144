import {CommonActions, useNavigation} from '@react-navigation/native';

import {usePresence} from '@/hooks/usePresence';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import type {BodyOf} from '@/records/route';
import type {loyaltyJoinPost} from '@/records/routes/pearlsClub';
import {number, record} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  pearlUserInterestsList,
  pearlUserTierConfigurationAction,
} from '@/store/pearls/clubRequests';
import {selectPearls} from '@/store/pearls/pearlsSlice';

import {useFailureToast} from './useFailureToast';

const NO_INTEREST_CHOSEN = 302;
const refusal = record({status: number});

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
  const gate = useSignInGate();
  const isPresent = usePresence();
  const tellFailure = useFailureToast();
  const {send, isBusy} = useSend();
  const isAsked = useAppSelector(state => selectPearls(state).pearl_intrest_loading);

  const showHub = () =>
    navigation.dispatch(CommonActions.reset({index: 0, routes: [{name: 'PEARL_GAME_HUB'}]}));

  function join({clickEvent, properties, body, onGuest, onJoined, onNoInterest}: Joining) {
    if (!gate()) {
      onGuest?.();
      return;
    }
    void send({
      request: () => {
        AnalyticService.recordEvent(clickEvent, null, properties);
        return dispatch(pearlUserInterestsList(body)).unwrap();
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
        const status = refusal.read(error)?.status;
        if (status === NO_INTEREST_CHOSEN && onNoInterest) {
          onNoInterest();
        } else {
          tellFailure(error);
        }
        AnalyticService.recordEvent('loyalty_club_join_error', null, {status});
      },
    });
  }

  return {join, isJoining: isBusy || isAsked};
}

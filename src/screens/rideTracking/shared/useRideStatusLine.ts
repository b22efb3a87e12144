import {useEffect, useState} from 'react';

import {hasStream, TripStatus} from '@/constants/trip';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import type {RideTripSummary} from '@/records/rideHistory';
import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {projectGoSubscriptions} from '@/services/live/projectGoSubscriptions';
import {useAppDispatch} from '@/store/hooks';
import {findEtaAction} from '@/store/rideBooking/rideHistoryRequests';

import {isBelievable, renderRideETA} from './rideEta';

/** What is known of one stage: a trip in one state. The next stage has another stop, and starts anew. */
type Eta = {stage: string; isKnown: boolean; seconds?: number};

const accepting = (stage: string, seconds?: number) => (last?: Eta) =>
  last?.stage === stage && !isBelievable(seconds, last.seconds)
    ? last
    : {stage, isKnown: true, seconds};

/** The first line of a ride's card; null until its first time of arrival has been answered. */
export function useRideStatusLine({id, status}: Pick<RideTripSummary, 'id' | 'status'>) {
  const dispatch = useAppDispatch();
  const text = useText();
  const isSeen = useIsSeen();
  const [eta, setEta] = useState<Eta>();
  const [reconnects, setReconnects] = useState(0);
  const state = status?.progress;
  const stage = `${id} ${state}`;
  const hasEta = state === TripStatus.ACCEPTED || state === TripStatus.IN_PROGRESS;

  useEffect(() => {
    // Minutes that were told before the app was left are over.
    if (!id || !hasEta || !isSeen) {
      return undefined;
    }
    const request = dispatch(findEtaAction({tripId: id}));
    request.unwrap().then(
      ({eta_s}) => setEta(accepting(stage, eta_s)),
      (error: unknown) => {
        if (!isCancelled(error)) {
          console.warn('Error fetching the ETA:', replyText(error, ''));
          setEta(last => (last?.stage === stage ? last : {stage, isKnown: false}));
        }
      },
    );
    return () => request.abort();
  }, [dispatch, id, stage, hasEta, isSeen, reconnects]);

  useEffect(() => {
    if (!id || !isSeen || !hasStream('tripProgress', state)) {
      return undefined;
    }
    const stream = projectGoSubscriptions.tripProgress(
      id,
      ({eta_s}) => setEta(accepting(stage, eta_s)),
      {onReconnect: () => setReconnects(count => count + 1)},
    );
    return stream.unsubscribe;
  }, [id, state, stage, isSeen]);

  const plain = status?.text || text('arriving', 'Arriving');
  if (!id || !hasEta) {
    return plain;
  }
  if (eta?.stage !== stage) {
    return null;
  }
  const lead =
    state === TripStatus.ACCEPTED
      ? text('arriving_in', 'Arriving in')
      : text('drop_off_by', 'Drop off by');
  return eta.isKnown ? `${lead} ${renderRideETA(eta.seconds, text)}` : plain;
}

import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {forgetExecutedActions} from '@/screens/assistant/commands/executedActions';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {closeChatAction, initChatAction} from '@/store/movaroAI/chatRequests';
import {metres} from '@/utils/geo';

/** The same shops deliver there. A sign-in, too, moves the place: to the saved address beside it. */
const NEAR_METRES = 1000;

type Place = {latitude: number | null; longitude: number | null} | null;

function isNear(one: Place, other: Place): boolean {
  const [from, to] = [one, other].map(place =>
    place?.latitude && place.longitude
      ? {latitude: place.latitude, longitude: place.longitude}
      : undefined,
  );
  return from && to ? metres(from, to) < NEAR_METRES : from === to;
}

/** The conversation on the server. It outlives the screen; only a new one closes it. */
export function useChatSession() {
  const dispatch = useAppDispatch();
  const place = useAppSelector(state => state.app.deliveryDetails);
  const [begun, setBegun] = useState({round: 0, place});
  const {status, reply, retry} = useLoad(
    signal => dispatch(initChatAction(undefined, {signal})).unwrap(),
    begun.round,
  );
  return {
    status,
    session: reply,
    retry,
    isClearingChat: begun.round > 0 && status === 'loading',
    /** Orders go to another place now. The assistant would go on looking near the former one. */
    hasMoved: !isNear(place, begun.place),
    /** The old one is forgotten at once, whatever becomes of the next. */
    renew: () => {
      if (reply) {
        // It ends by itself if this fails.
        void dispatch(closeChatAction({session_id: reply.session_id}));
        void forgetExecutedActions(reply.session_id);
      }
      setBegun(({round}) => ({round: round + 1, place}));
    },
  };
}

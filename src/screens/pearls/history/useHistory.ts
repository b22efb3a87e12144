import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {PearlTransactionType} from '@/records/pearlsClub';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {movaroPearlsHistoryAction} from '@/store/pearls/clubRequests';
import {selectEndedRedemptions, selectPearlsHistory} from '@/store/pearls/pearlsSelectors';

const PAGE_SIZE = 20;

/** The movements of the active tab. What a tab showed last stays on screen while it is asked anew. */
export function useHistory() {
  const dispatch = useAppDispatch();
  const [{type, end}, setAsked] = useState({type: 'earn' as PearlTransactionType, end: PAGE_SIZE});
  const history = useAppSelector(state => selectPearlsHistory(state, type));
  const endedRedemptions = useAppSelector(selectEndedRedemptions);
  // A reply replaces the list, so more rows come by a later `end`, always from the first row.
  const {status, reply, failure, retry} = useLoad(
    signal => dispatch(movaroPearlsHistoryAction({start: 0, end, type}, {signal})).unwrap(),
    {type, end, endedRedemptions},
  );
  // Balance and warning are the same on all tabs, and stay while another tab loads. Those of an
  // earlier visit are not shown: pearls may have been spent since.
  const [summary, setSummary] = useState(reply);
  if (reply && reply !== summary) {
    setSummary(reply);
  }

  return {
    activeType: type,
    history,
    summary,
    status,
    failure,
    retry,
    showTab: (next: PearlTransactionType) =>
      next !== type && setAsked({type: next, end: PAGE_SIZE}),
    loadMore: () => reply && reply.sentCount >= end && setAsked({type, end: end + PAGE_SIZE}),
  };
}

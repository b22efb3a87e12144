import {useIsFocused} from '@react-navigation/native';
import {useEffect, useId} from 'react';

import {useAppDispatch} from '@/store/hooks';
import {enterSearch, leaveSearch} from '@/store/search/searchSteps';

/** Gives the partition to this page while it is in view, and back when it closes. */
export function useSearchVisit() {
  const dispatch = useAppDispatch();
  const visit = useId();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) {
      dispatch(enterSearch(visit));
    }
  }, [dispatch, isFocused, visit]);
  useEffect(() => () => dispatch(leaveSearch(visit)), [dispatch, visit]);
}

import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getTreasureAction} from '@/store/treasure/treasureRequests';

/** Not `useLoad`: the offer is still wanted when its row has scrolled away. */
export default function TreasureLoader() {
  const dispatch = useAppDispatch();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  useEffect(() => {
    void dispatch(getTreasureAction());
  }, [dispatch, isLogin]);
  return null;
}

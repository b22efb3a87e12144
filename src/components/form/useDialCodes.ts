import {useEffect} from 'react';

import {getMobileCountryCodeListAction} from '@/store/app/appRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

/**
 * The back end's countries. They are asked for where they are first needed and, while they are missing,
 * again whenever `moment` changes.
 */
export function useDialCodes(moment?: unknown) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(state => state.app.countryMobileCodeList);
  const isMissing = list.length === 0;
  useEffect(() => {
    if (isMissing) {
      void dispatch(getMobileCountryCodeListAction());
    }
  }, [dispatch, isMissing, moment]);
  return list;
}

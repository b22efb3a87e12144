import {useEffect, useState} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setUpdateSheetDue} from '@/store/modal/modalSlice';
import {compareVersions} from '@/utils/compareVersions';

import {LastOrderRating} from './LastOrderRating';
import {UpdateComponent} from './UpdateComponent';

const CHECK_AFTER_MS = 100;

/** What home shows unasked, one after the other: nothing opens over or under the update sheet. */
export function StartUpPopUps() {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(state => state.splash.splashData.app_verion);
  const [update, setUpdate] = useState<'unchecked' | 'open' | 'closing' | 'done'>('unchecked');
  const isOutdated = deviceInfo.isFromStore && compareVersions(deviceInfo.appVersion, latest, '<');
  const isDue = update === 'unchecked' ? isOutdated : update !== 'done';

  useEffect(() => {
    if (!isDue) {
      return undefined;
    }
    dispatch(setUpdateSheetDue(true));
    return () => void dispatch(setUpdateSheetDue(false));
  }, [dispatch, isDue]);

  useEffect(() => {
    if (update !== 'unchecked') {
      return undefined;
    }
    const timer = setTimeout(() => setUpdate(isOutdated ? 'open' : 'done'), CHECK_AFTER_MS);
    return () => clearTimeout(timer);
  }, [update, isOutdated]);

  if (update !== 'done') {
    return (
      <UpdateComponent
        isOpen={update === 'open'}
        onClose={() => setUpdate('closing')}
        onClosed={() => setUpdate('done')}
      />
    );
  }
  return <LastOrderRating />;
}

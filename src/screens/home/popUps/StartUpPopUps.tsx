import {useEffect, useState} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {useAppSelector} from '@/store/hooks';
import {compareVersions} from '@/utils/compareVersions';

import {UpdateComponent} from './UpdateComponent';

const CHECK_AFTER_MS = 100;

/** What home shows unasked, one after the other: nothing opens over or under the update sheet. */
export function StartUpPopUps() {
  const latest = useAppSelector(state => state.splash.splashData.app_verion);
  const [update, setUpdate] = useState<'unchecked' | 'open' | 'closing' | 'done'>('unchecked');

  useEffect(() => {
    if (update !== 'unchecked') {
      return undefined;
    }
    const isOutdated = compareVersions(deviceInfo.appVersion, latest, '<');
    const timer = setTimeout(() => setUpdate(isOutdated ? 'open' : 'done'), CHECK_AFTER_MS);
    return () => clearTimeout(timer);
  }, [update, latest]);

  if (update !== 'done') {
    return (
      <UpdateComponent
        isOpen={update === 'open'}
        onClose={() => setUpdate('closing')}
        onClosed={() => setUpdate('done')}
      />
    );
  }
  // TODO(orders): the rating of the last order opens here, after the welcome pages.
  return null;
}

import {PlatformType} from '@/constants/enumerations';

import {getStore} from './storeAccess';

/** The English name of a vertical, as events and headers show it. */
export function GetPlatformName(id: unknown): string {
  const entry = getStore()
    .getState()
    .splash.PlatfromList.find(platform => String(platform.id) === String(id));
  const unlisted = String(id) === String(PlatformType.COFFEE) ? 'Vodire Zaravid' : '';
  return entry ? entry.platform_name_english || '' : unlisted;
}

import {emitAppEvent} from '@/device/appEvents';
import {openOutside} from '@/device/links';

import {isAppLink} from './appLink';

/** Opens a link that came with content: here if it leads to this app. False when nobody can. */
export async function openLink(url: string): Promise<boolean> {
  if (isAppLink(url)) {
    emitAppEvent('ownLinkTapped', url);
    return true;
  }
  return openOutside(url);
}

import {openLink} from '@/services/links/openLink';

import {isUrlLike} from './clicks';

/** Opens a link of an answer, here or outside; one of another kind leads nowhere. */
export function openDeepLink(address: string) {
  const link = address.trim();
  if (isUrlLike(link)) {
    void openLink(link);
  }
}

import {onOutside} from '../outside/channel';
import {launchEvent} from '../outside/launch';

/** A page counts as opened by a link when its own address has a query. */
export const openedLinks = {
  async getInitial(): Promise<string | null> {
    const event = await launchEvent();
    if (event?.kind === 'link' && !event.is_deferred) {
      return event.url;
    }
    return location.search ? location.href : null;
  },
  onOpened: (listener: (url: string) => void) =>
    onOutside('link', ({url, is_deferred}) => !is_deferred && listener(url)),
  canOpen: async (_url: string) => true,
};

import {onOutside} from '../outside/channel';
import {launchEvent} from '../outside/launch';

/** The query of the page's own address counts as that of a link to the app. */
export const openedLinks = {
  async getInitial(): Promise<string | null> {
    const event = await launchEvent();
    if (event?.kind === 'link' && !event.is_deferred) {
      return event.url;
    }
    return location.search ? `kelvadi://open${location.search}` : null;
  },
  onOpened: (listener: (url: string) => void) =>
    onOutside('link', ({url, is_deferred}) => !is_deferred && listener(url)),
  canOpen: async (_url: string) => true,
};

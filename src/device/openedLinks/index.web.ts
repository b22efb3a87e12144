import {onOutside} from '../outside/channel';
import {launchEvent} from '../outside/launch';

const WAITING_QUERY = 'waitingLinkQuery';

/**
 * Takes the query out of the address, where every reload would find it again. Until the link has been
 * opened it waits in the tab's storage, because choosing Arabic in the first run reloads the page.
 */
function takeQuery(): string | null {
  if (location.search) {
    sessionStorage.setItem(WAITING_QUERY, location.search);
    history.replaceState(history.state, '', `${location.pathname}${location.hash}`);
  }
  return sessionStorage.getItem(WAITING_QUERY);
}

/** The query of the page's own address counts as that of a link to the app. */
export const openedLinks = {
  async getInitial(): Promise<string | null> {
    const event = await launchEvent();
    if (event?.kind === 'link' && !event.is_deferred) {
      return event.url;
    }
    const query = takeQuery();
    return query ? `kelvadi://open${query}` : null;
  },
  forgetInitial: () => sessionStorage.removeItem(WAITING_QUERY),
  onOpened: (listener: (url: string) => void) =>
    onOutside('link', ({url, is_deferred}) => !is_deferred && listener(url)),
  canOpen: async (_url: string) => true,
};

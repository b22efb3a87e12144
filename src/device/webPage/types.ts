import type {ReactNode} from 'react';

export type WebPageProps = {
  /**
   * With a `body`, the text of a form, the address is asked by POST. In a browser an `html` has the app's origin, so its
   * scripts run only where `onMessage` listens to them.
   */
  source: {uri: string; body?: string} | {html: string; baseUrl?: string};
  /** An address of the origin whose messages count, where that is not the first page's. */
  listensTo?: string;
  /**
   * Asked about every address before it loads; false stops it. In the browser this works for links,
   * forms and scripts of pages from the app's own host.
   */
  onRequest?: (address: string) => boolean;
  /** What the page posts. Pages of another origin than the first one's are not heard. */
  onMessage?: (message: string, address: string) => void;
  /** The view has arrived at this address. */
  onNavigate?: (address: string) => void;
  /**
   * Runs after each load, and never on a page of another origin. In a browser it runs before an `html`, and on none with
   * `onMessage`.
   */
  script?: string;
  /**
   * Made anew for each load and handed to the page as a `message` event, whose `data` it is. A page of
   * another origin never gets it.
   */
  greeting?: () => object;
  onLoadStart?: () => void;
  onLoadProgress?: () => void;
  /** Also after a failure. */
  onLoad?: () => void;
  /** The page did not come, or its host had an error; told before `onLoad`. A browser does not tell. */
  onFail?: () => void;
  /**
   * The phone has ended the page to save memory. Told once the app is in front again; without this the first
   * page loads anew. A page that takes payments needs it: loaded anew, it could charge twice.
   */
  onLost?: () => void;
};

/**
 * A browser hides a frame of another origin. Such a page may announce itself to its parent: where it
 * is, a message, or a link that it wants followed.
 */
export type Announcement = {address: string; message?: string; link?: string};

export type WebPage = (props: WebPageProps) => ReactNode;

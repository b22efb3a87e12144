import type {ReactNode} from 'react';

export type WebPageProps = {
  source: {uri: string} | {html: string; baseUrl?: string};
  /**
   * Asked about every address before it loads; false stops it. In the browser this works for links,
   * forms and scripts of pages from the app's own host.
   */
  onRequest?: (address: string) => boolean;
  /** What the page posts. Pages of another origin than the first one's are not heard. */
  onMessage?: (message: string) => void;
  /** Runs after each load, and never on a page of another origin. */
  script?: string;
  onLoadStart?: () => void;
  onLoadProgress?: () => void;
  onLoad?: () => void;
};

export type WebPage = (props: WebPageProps) => ReactNode;

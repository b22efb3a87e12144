import type {ReactNode} from 'react';

export type WebCardProps = {
  /** A page of our own making, or the address of one. */
  source: {html: string} | {uri: string};
  /** For screen readers. */
  title: string;
  /** False: nothing in the page runs. An address always has its scripts. */
  hasScripts?: boolean;
  /**
   * Runs in our own page before anything of it, with the function `post`, which alone reaches
   * `onMessage`: neither pages inside the page nor one that takes its place can be heard.
   */
  script?: string;
  onMessage?: (message: string) => void;
  /** A link was tapped. It does not load in the card. */
  onLink: (address: string) => void;
  onLoad?: () => void;
  /** The page may be higher than the card. */
  canScroll?: boolean;
};

/**
 * A page from outside as a part of a screen, as large as its parent and without a ground of its own.
 * Nothing of the app is within its reach. `WebPage` is for the operator's own pages.
 */
export type WebCard = (props: WebCardProps) => ReactNode;

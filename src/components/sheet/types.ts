import type {ReactNode} from 'react';

import type {SheetTitle} from './SheetHeader';

/** What closed a sheet: the customer, its owner ("code"), or a page that was asked for elsewhere. */
export type SheetCause = 'cross' | 'swipe' | 'overlay' | 'back' | 'code' | 'page';

export type SheetProps = Partial<SheetTitle> & {
  isOpen: boolean;
  /** The customer wants it closed: set `isOpen` to false. */
  onClose: (cause: SheetCause) => void;
  /** It has left the screen; only now may a picker or a new page open. */
  onClosed?: (cause: SheetCause) => void;
  children?: ReactNode;
  /** Stay in place while the content scrolls. The header stands below the title. */
  header?: ReactNode;
  footer?: ReactNode;
  /** Its name for screen readers, when it has no title. */
  label?: string;
  /** In points. Without it the sheet is as tall as its content, and scrolls what is too tall. */
  height?: number;
  /**
   * What stands on it acts at the first press, and has to be read before: a question, a price, a bin. Whoever
   * goes on pressing what has opened it then presses nothing.
   */
  asks?: boolean;
  /** False keeps it open until the app closes it. Back is answered all the same. */
  isDismissible?: boolean;
  /** In points per second. With it only a release faster than this closes, however far the pull went. */
  closingSpeed?: number;
  /** Above the content by default; over it for pictures that fill the sheet. */
  handle?: 'above' | 'over' | 'none';
  handleColor?: string;
  /**
   * False for content that scrolls by itself: a `SheetList`, or a map. With a `height` that is the rule,
   * so say it of other content, which would be cut off in a lower window.
   * Without a `height`, such content has to be there when the sheet opens: on a phone it may not grow later.
   */
  scrolls?: boolean;
  /** Lets pictures reach over the edge. */
  overflows?: boolean;
  backgroundColor?: string;
  cornerRadius?: number;
};

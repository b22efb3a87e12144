import type {ReactNode} from 'react';

export type Direction = {
  /** True while the layout runs right to left (Arabic). Fixed until the app restarts. */
  isRTL: () => boolean;
  /** The `textAlign` of a text that starts at the reader's side, whatever language it is in. */
  textStart: 'left' | 'right';
  /** The `textAlign` of the other side. */
  textEnd: 'left' | 'right';
  /** `textStart` of a text field. */
  inputStart: 'left' | 'right';
  /** Stores the direction for the next start. */
  setRTL: (rtl: boolean) => void;
  /** Wraps the whole app once, so that `start` and `end` styles follow the direction. */
  DirectionRoot: (props: {children: ReactNode}) => ReactNode;
};

import type {ScrollViewProps, ViewProps, ViewStyle} from 'react-native';

export type Scrolling = {
  /** How far a sideways view has moved from the reader's side. `range` is the farthest it can. */
  distanceOf: (x: number, range: number) => number;
  /** The reverse: the `x` to scroll to. */
  xOf: (distance: number, range: number) => number;
  /** How far beyond its end an upright list has to be pulled to offer more; below 0 where nothing gives way. */
  pullPastEnd: number;
  /** Makes a scroll view rest on pages that are `step` apart, the first of them `inset` from its edge. */
  paging: (pages: {step: number; inset: number; isUpright: boolean}) => {
    props: ScrollViewProps;
    style?: ViewStyle;
    pageStyle?: ViewStyle;
  };
  /** Gives a view the app's direction back, inside something that has taken it away. */
  ownDirection: ViewProps;
  /** Lets a mouse move what a finger would. Gives the function that ends it. */
  followMouse: () => () => void;
  /** Call it as a gesture of our own ends: a browser would make a click of that. */
  endDrag: () => void;
  /**
   * Resolves when heavy work no longer disturbs a moving list. A browser starts videos and maps on
   * the thread that fills its lists; a phone has others for that, and does not wait.
   */
  afterScrolling: () => Promise<void>;
};

import {type ReactNode, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import type {View} from 'react-native';

/**
 * In a browser a covered page is not displayed, and its rows measure nothing: the list would draw
 * row after row to fill itself, until React ends the page. So whatever is new waits until it shows again.
 * Give `frame` and `onLayout` to the view round the list, and `onDrawn` to a `DrawnRow` round each row.
 * `onReturn` is called when the page shows again.
 */
export function useShownRows<Row, Options extends {data: readonly Row[]}>(
  options: Options,
  onReturn: () => void,
) {
  const frame = useRef<View>(null);
  const lastShown = useRef<Options>({...options, data: []});
  const [held, setHeld] = useState<Options>();
  const drawnCount = useRef(0);
  const wasHidden = useRef(false);
  const checkHidden = () =>
    (frame.current as unknown as Element | null)?.getClientRects().length === 0;

  function onLayout() {
    const isHidden = checkHidden();
    if (!isHidden) {
      lastShown.current = options;
    }
    setHeld(isHidden ? lastShown.current : undefined);
    if (wasHidden.current && !isHidden) {
      onReturn();
    }
    wasHidden.current = isHidden;
  }
  // Also at each drawing, because the browser reports a layout only later.
  useLayoutEffect(onLayout);

  // The page may be covered while the list still fills itself: then the rows not yet drawn wait too.
  function onDrawn(index: number) {
    if (!checkHidden()) {
      drawnCount.current = Math.max(drawnCount.current, index + 1);
    } else if (index >= drawnCount.current && lastShown.current.data.length > drawnCount.current) {
      const data = lastShown.current.data.slice(0, drawnCount.current);
      lastShown.current = {...lastShown.current, data};
      setHeld(lastShown.current);
    }
  }

  return {
    frame,
    onLayout,
    onDrawn,
    shown: held ?? options,
    /** Until `onReturn`. */
    isAway: () => wasHidden.current || checkHidden(),
  };
}

type DrawnProps = {index: number; onDrawn: (index: number) => void; children: ReactNode};

export function DrawnRow({index, onDrawn, children}: DrawnProps) {
  const tell = useEffectEvent(onDrawn);
  useLayoutEffect(() => tell(index), [index]);
  return children;
}

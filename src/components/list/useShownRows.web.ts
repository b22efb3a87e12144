import {useLayoutEffect, useRef, useState} from 'react';
import type {View} from 'react-native';

/**
 * In a browser a covered page is not displayed, and its rows measure nothing: the list would draw
 * row after row to fill itself, until React ends the page. So new rows wait until it shows again.
 * Give `frame` and `onLayout` to the view round the list.
 */
export function useShownRows<Row>(rows: Row[]) {
  const frame = useRef<View>(null);
  const lastShown = useRef<Row[]>([]);
  const [held, setHeld] = useState<Row[]>();

  function onLayout() {
    const isHidden = (frame.current as unknown as Element | null)?.getClientRects().length === 0;
    if (!isHidden) {
      lastShown.current = rows;
    }
    setHeld(isHidden ? lastShown.current : undefined);
  }
  // Also at each drawing, because the browser reports a layout only later.
  useLayoutEffect(onLayout);

  return {frame, onLayout, shownRows: held ?? rows};
}

import {useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';

/** How far a text on one line is wider than the area that shows it. */
export function useOverflow() {
  const [areaWidth, setAreaWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const overflow = areaWidth > 0 ? Math.max(0, textWidth - areaWidth) : 0;
  return {
    textWidth,
    /** Rounding alone may make a point of difference: nothing is lost then. */
    isCut: overflow > 1,
    overflow,
    onAreaLayout: ({nativeEvent}: LayoutChangeEvent) => setAreaWidth(nativeEvent.layout.width),
    onTextMeasure: ({width}: {width: number}) => setTextWidth(width),
  };
}

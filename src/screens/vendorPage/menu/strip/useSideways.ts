import {useStart} from '@brevant/design-system';
import {useRef} from 'react';
import type {LayoutChangeEvent, ScrollView} from 'react-native';

import {isRTL} from '@/device/direction';
import {xOf} from '@/device/scrolling';

/** Moves a sideways scroll view to a distance from the reader's side. Spread `props` on the view. */
export function useSideways() {
  const view = useRef<ScrollView>(null);
  const contentOffset = useStart();
  const widths = useRef({frame: 0, content: 0});

  function scrollTo(distance: number, animated: boolean) {
    const range = Math.max(0, widths.current.content - widths.current.frame);
    view.current?.scrollTo({x: xOf(Math.min(distance, range), range), animated});
  }

  return {
    props: {
      ref: view,
      horizontal: true,
      contentOffset,
      bounces: false,
      showsHorizontalScrollIndicator: false,
      onLayout: ({nativeEvent}: LayoutChangeEvent) => {
        widths.current.frame = nativeEvent.layout.width;
      },
      onContentSizeChange: (width: number) => {
        widths.current.content = width;
      },
    },
    scrollTo,
    /** For a piece as it is measured within the content: from the left, also in Arabic. */
    showAtStart: ({x, width}: {x: number; width: number}, animated: boolean) =>
      scrollTo(isRTL() ? widths.current.content - x - width : x, animated),
  };
}

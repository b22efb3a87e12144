import {Sideways} from '@brevant/design-system';
import {type ReactNode, useRef} from 'react';
import {type ScrollView, type ScrollViewProps, StyleSheet} from 'react-native';

import {isRTL} from '@/device/direction';
import {xOf} from '@/device/scrolling';

type Props = Pick<ScrollViewProps, 'accessibilityLabel' | 'accessibilityHint' | 'testID'> & {
  /** Of the answer, whose language may not be the app's. */
  layoutRtl: boolean;
  inset: number;
  gap?: number;
  children: ReactNode;
};

/**
 * Results that stand in the answer's direction. A scroll view knows only the app's own, so the other
 * one begins at its end.
 */
export function SidewaysScroll({layoutRtl, inset, gap, children, ...names}: Props) {
  const view = useRef<ScrollView>(null);
  const widths = useRef({content: 0, room: 0});
  const isReversed = layoutRtl !== isRTL();

  function measured(width: Partial<typeof widths.current>) {
    const {content, room} = Object.assign(widths.current, width);
    if (isReversed && content > room && room > 0) {
      view.current?.scrollTo({x: xOf(content - room, content - room), animated: false});
    }
  }

  return (
    <Sideways
      // The direction may show only with the answer's words: then it is measured anew.
      key={String(isReversed)}
      ref={view}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      onLayout={({nativeEvent: {layout}}) => measured({room: layout.width})}
      onContentSizeChange={content => measured({content})}
      contentContainerStyle={[{paddingHorizontal: inset, gap}, isReversed && styles.reversed]}
      {...names}>
      {children}
    </Sideways>
  );
}

const styles = StyleSheet.create({reversed: {flexDirection: 'row-reverse'}});

import {type ReactNode, useRef} from 'react';
import {ScrollView, type ScrollViewProps, StyleSheet} from 'react-native';

import {isRTL} from '@/device/direction';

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
  const isReversed = layoutRtl !== isRTL();
  return (
    <ScrollView
      ref={view}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => isReversed && view.current?.scrollToEnd({animated: false})}
      contentContainerStyle={[{paddingHorizontal: inset, gap}, isReversed && styles.reversed]}
      {...names}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({reversed: {flexDirection: 'row-reverse'}});

import {Sideways} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {type ScrollViewProps, StyleSheet, View} from 'react-native';

import {CARD_PADDING} from '@/components/Card';

type Props = Pick<
  ScrollViewProps,
  'accessibilityRole' | 'accessibilityLabel' | 'accessibilityHint'
> & {
  /** In as many lines as they need; otherwise they scroll sideways. */
  wraps?: boolean;
  /** Scrolls to the edges of the card that it stands in, or of a page with the same margin. */
  isInCard?: boolean;
  /** Leaves room for the shadows of floating chips. */
  isOnMap?: boolean;
  gap?: number;
  children: ReactNode;
};

/** A few chips or tiles side by side. Long ones that the server sends are a horizontal `List`. */
export function ChipRow(props: Props) {
  const {wraps = false, isInCard = false, isOnMap = false, gap = 8, children, ...spoken} = props;
  return wraps ? (
    <View {...spoken} style={[styles.lines, {gap}]}>
      {children}
    </View>
  ) : (
    <Sideways
      keyboardShouldPersistTaps="handled"
      {...spoken}
      style={[styles.row, isInCard && styles.inCard]}
      contentContainerStyle={[styles.content, isOnMap && styles.onMap, {gap}]}>
      {children}
    </Sideways>
  );
}

const styles = StyleSheet.create({
  lines: {flexDirection: 'row', flexWrap: 'wrap'},
  row: {flexGrow: 0, flexShrink: 0},
  inCard: {marginHorizontal: -CARD_PADDING},
  content: {paddingHorizontal: CARD_PADDING},
  onMap: {paddingTop: 4, paddingBottom: 16},
});

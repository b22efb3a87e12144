import {memo, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import type {Tag} from '@/records/common';
import {wp} from '@/utils/sizing';

import {TagWrapper} from './TagWrapper';

type Props = {
  tagConfigs: readonly Tag[] | undefined;
  containerStyle?: StyleProp<ViewStyle>;
  /** The width assumed for a tag until it is measured. */
  estimateTagWidth?: number;
  /** The room counted for each tag besides its width. */
  tagHorizontalPadding?: number;
  /** Shows every tag, in as many lines as they need. */
  multiline?: boolean;
  /** On a product tile: one line, with as many tags as fit. */
  RenderProductsInsidePlatform?: boolean;
  useRoundedCorners?: boolean;
  /** The row's width, where the caller knows it: it saves measuring and drawing a second time. */
  width?: number;
};

const NARROW_ROW = wp(115);
const TAG_PADDING = wp(12);

export const isFloating = (tag: Tag) => tag.design === 'badge';

/** How many of the tags fit, from the first on. */
function countFitting(widths: number[], padding: number, rowWidth: number) {
  let total = 0;
  const firstBeyond = widths.findIndex(width => (total += width + padding) > rowWidth);
  return firstBeyond < 0 ? widths.length : firstBeyond;
}

/** The tags of a vendor or product. */
export const InfoTagV2 = memo(function InfoTagV2({
  tagConfigs: tags = [],
  containerStyle,
  estimateTagWidth = 80,
  tagHorizontalPadding = TAG_PADDING,
  multiline = false,
  RenderProductsInsidePlatform: isOnTile = false,
  useRoundedCorners = false,
  width,
}: Props) {
  const [measuredWidth, setMeasuredWidth] = useState(0);
  // By text, because a list hands a used row the next entry's tags.
  const [tagWidths, setTagWidths] = useState<Record<string, number>>({});
  const [first] = tags;
  if (!first) {
    return null;
  }

  const rowWidth = width ?? measuredWidth;
  const isColumn = !multiline && !isOnTile && tags.length > 1;
  const widths = tags.map(({text}) => tagWidths[text] ?? estimateTagWidth);
  const shown =
    multiline || (isColumn && rowWidth > 0)
      ? tags
      : tags.slice(0, countFitting(widths, tagHorizontalPadding, rowWidth));
  const isMeasured = !multiline && !isColumn;
  const limit = !multiline && rowWidth <= NARROW_ROW && {maxWidth: rowWidth - 40};
  const look = {useRoundedCorners, maxWidth: rowWidth - 14};

  const remember = (text: string, drawn: number) =>
    setTagWidths(known => (known[text] === drawn ? known : {...known, [text]: drawn}));

  return (
    <View
      onLayout={
        width === undefined ? event => setMeasuredWidth(event.nativeEvent.layout.width) : undefined
      }
      style={[isColumn ? styles.column : styles.row, multiline && styles.wraps, containerStyle]}>
      {shown.map((tag, index) => (
        <View
          key={`${index} ${tag.text}`}
          onLayout={
            isMeasured ? event => remember(tag.text, event.nativeEvent.layout.width) : undefined
          }
          style={[styles.tag, limit]}>
          <TagWrapper {...tag} {...look} />
        </View>
      ))}
      {shown.length === 0 && !isFloating(first) && (
        <View style={[styles.alone, rowWidth > 0 && {maxWidth: rowWidth - wp(4)}]}>
          <TagWrapper {...first} {...look} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  column: {alignItems: 'flex-start'},
  wraps: {flexWrap: 'wrap'},
  tag: {flexShrink: 0, marginBottom: 4, marginEnd: 4},
  alone: {flexShrink: 1, marginBottom: 4},
});

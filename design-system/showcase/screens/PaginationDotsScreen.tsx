/*
 * Shows the pagination dots with steppers for the number of dots and the current page. The two
 * numbers depend on each other: the count sets the upper limit of the page, and lowering the count
 * may have to move the page back. The inverse form is drawn on a photo card, the normal one
 * directly on the stage.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PaginationDots} from '../../components/pagination-dots/PaginationDots';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSpacing} from '../../tokens/spacing';
import {ChecksRow} from '../controls/ChecksRow';
import {NumberStepper} from '../controls/NumberStepper';
import {SegmentedRow} from '../controls/SegmentedRow';
import {row, StackRow} from '../controls/StackRow';
import {PhotoCard} from '../PhotoCard';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

const SIZES = [
  {label: 'M', value: 'm'},
  {label: 'S', value: 's'},
] as const;
const CONTENT = [
  {label: 'Inverse (on photo)', value: 'inverse'},
  {label: 'Pill background', value: 'background'},
] as const;

export function PaginationDotsScreen({c, arabic}: ScreenProps) {
  const [size, setSize] = useState<(typeof SIZES)[number]['value']>('m');
  const [count, setCount] = useState(6);
  // Counted from zero, unlike the stepper's display, which adds one: page 0 reads "1".
  const [page, setPage] = useState(0);
  // `background` is handed to the dots only in the inverse branch; the normal branch leaves it to
  // the component's default.
  const [content, setContent] = useState({inverse: false, background: true});
  const dots = {count, page, size, arabic};

  return (
    <Playground
      c={c}
      stage={
        content.inverse ? (
          <PhotoCard style={styles.photo}>
            <PaginationDots inverse background={content.background} {...dots} />
          </PhotoCard>
        ) : (
          <PaginationDots {...dots} />
        )
      }>
      <SegmentedRow label="Size" options={SIZES} value={size} onChange={setSize} c={c} />
      <StackRow label="Dots / page" c={c}>
        <View style={row.pair}>
          <NumberStepper
            value={count}
            onChange={newCount => {
              // Both values change in one handler, so React renders them together and the dots
              // never get a page beyond the count. With 6 dots on page 5, stepping down to 5 dots
              // gives min(5, 4), so the page becomes 4 and reads "5".
              setCount(newCount);
              setPage(Math.min(page, newCount - 1));
            }}
            min={2}
            max={8}
            c={c}
          />
          <NumberStepper
            value={page}
            onChange={setPage}
            max={count - 1}
            format={index => String(index + 1)}
            c={c}
          />
        </View>
      </StackRow>
      <ChecksRow
        label="Content"
        options={CONTENT}
        value={content}
        onChange={setContent}
        c={c}
        last
      />
    </Playground>
  );
}
PaginationDotsScreen.title = 'Pagination Dots';

const styles = StyleSheet.create({
  photo: {
    height: 160,
    borderRadius: semanticCornerRadius.component['2xl'],
    justifyContent: 'flex-end',
    paddingBottom: semanticSpacing.component.s,
  },
});

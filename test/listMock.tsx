import {type Ref, useImperativeHandle} from 'react';
import {FlatList, type FlatListProps} from 'react-native';

/** Enough rows for a test to find what it looks for, and few enough to draw quickly. */
const DRAWN = 40;

/** The recycling list draws nothing before it is measured, and nothing is measured here. */
export function AnimatedLegendList<Item>({
  ref,
  ...props
}: FlatListProps<Item> & {ref: Ref<unknown>}) {
  useImperativeHandle(ref, () => ({
    scrollToIndex: () => {},
    scrollToOffset: () => {},
    scrollToEnd: () => {},
    getState: () => ({}),
  }));
  return <FlatList {...props} initialScrollIndex={undefined} initialNumToRender={DRAWN} />;
}

import {type ReactElement, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {isRTL} from '@/device/direction';
import {wp} from '@/utils/sizing';

import {AnimatedListItem} from './AnimatedListItem';
import {SeeAllButton} from './SeeAllButton';

type Props<Item> = {
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (item: Item) => ReactElement;
  /** Of one card. */
  width: number;
  skipAnimation: boolean;
  /** Of the answer, whose language may not be the app's. */
  layoutRtl: boolean;
  /** Ends the strip with the way to all results. */
  onSeeAll?: () => void;
  accessibilityLabel: string;
  accessibilityHint: string;
};

const GAP = wp(8);

/** The results of an answer side by side, which run as its text does. */
export function CardStrip<Item>({layoutRtl, ...props}: Props<Item>) {
  const {data, keyExtractor, renderItem, width, skipAnimation, onSeeAll} = props;
  const names = {
    accessibilityLabel: props.accessibilityLabel,
    accessibilityHint: props.accessibilityHint,
  };
  const view = useRef<ScrollView>(null);
  const drawCard = (item: Item, index: number) => (
    <AnimatedListItem key={keyExtractor(item, index)} index={index} skipAnimation={skipAnimation}>
      {renderItem(item)}
    </AnimatedListItem>
  );
  const seeAll = onSeeAll && (
    <AnimatedListItem index={data.length} skipAnimation={skipAnimation} style={styles.end}>
      <SeeAllButton variant="circle" layoutRtl={layoutRtl} onPress={onSeeAll} />
    </AnimatedListItem>
  );
  // A scroll view knows only the app's own direction, so the other one begins at its end.
  return layoutRtl === isRTL() ? (
    <List
      horizontal
      data={data}
      keyExtractor={keyExtractor}
      renderItem={({item, index}) => drawCard(item, index)}
      estimatedItemSize={width}
      gap={GAP}
      ListFooterComponent={seeAll}
      contentContainerStyle={styles.strip}
      {...names}
    />
  ) : (
    <ScrollView
      ref={view}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => view.current?.scrollToEnd({animated: false})}
      contentContainerStyle={[styles.strip, styles.reversed]}
      {...names}>
      {data.map(drawCard)}
      {seeAll && <View>{seeAll}</View>}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: {paddingHorizontal: wp(12)},
  reversed: {flexDirection: 'row-reverse', gap: GAP},
  end: {flex: 1, justifyContent: 'center', paddingHorizontal: wp(8)},
});

import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {isRTL} from '@/device/direction';
import {wp} from '@/utils/sizing';

import {AnimatedListItem} from './AnimatedListItem';
import {SeeAllButton} from './SeeAllButton';
import {SidewaysScroll} from './SidewaysScroll';

type Props<Item> = {
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Of one card. */
  width: number;
  gap?: number;
  /** Before the first card and after the last. */
  inset?: number;
  skipAnimation: boolean;
  /** Of the answer, whose language may not be the app's. */
  layoutRtl: boolean;
  /** Ends the strip with the way to all results. */
  onSeeAll?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
};

/** The results of an answer side by side, which run as its text does. */
export function CardStrip<Item>({
  data,
  keyExtractor,
  renderItem,
  width,
  gap = wp(8),
  inset = wp(12),
  skipAnimation,
  layoutRtl,
  onSeeAll,
  ...names
}: Props<Item>) {
  const drawCard = (item: Item, index: number) => (
    <AnimatedListItem key={keyExtractor(item, index)} index={index} skipAnimation={skipAnimation}>
      {renderItem(item, index)}
    </AnimatedListItem>
  );
  const seeAll = onSeeAll && (
    <AnimatedListItem index={data.length} skipAnimation={skipAnimation} style={styles.end}>
      <SeeAllButton variant="circle" layoutRtl={layoutRtl} onPress={onSeeAll} />
    </AnimatedListItem>
  );
  return layoutRtl === isRTL() ? (
    <List
      horizontal
      data={data}
      keyExtractor={keyExtractor}
      renderItem={({item, index}) => drawCard(item, index)}
      estimatedItemSize={width}
      gap={gap}
      ListFooterComponent={seeAll}
      contentContainerStyle={{paddingHorizontal: inset}}
      {...names}
    />
  ) : (
    <SidewaysScroll layoutRtl={layoutRtl} inset={inset} gap={gap} {...names}>
      {data.map(drawCard)}
      {seeAll}
    </SidewaysScroll>
  );
}

const styles = StyleSheet.create({
  end: {justifyContent: 'center', paddingHorizontal: wp(8)},
});

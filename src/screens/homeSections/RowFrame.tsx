import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {normalize, wp} from '@/utils/sizing';

type Props = {title?: string; onSeeAll?: () => void; children: ReactNode};

/** The title of a row and the room around it. A row with nothing to show leaves it out too. */
export function RowFrame({title, onSeeAll, children}: Props) {
  return (
    <SectionCard
      fullFlow
      noVerticalMargin
      isRounded={false}
      backgroundColor="transparent"
      title={title}
      titleAlign="left"
      titleStyle={styles.title}
      titleContainerStyle={styles.titleBox}
      showMoreV2={Boolean(onSeeAll)}
      onSeeAllClicked={onSeeAll}
      rowGap={wp(10)}
      style={styles.frame}>
      {children}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  frame: {paddingVertical: wp(12)},
  title: {fontSize: normalize(20)},
  titleBox: {paddingHorizontal: wp(16)},
});

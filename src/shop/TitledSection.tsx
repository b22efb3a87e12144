import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {normalize, wp} from '@/utils/sizing';

type Props = {
  title?: string;
  /** Without it there is no button beside the title. */
  onSeeAll?: () => void;
  /** What that button shows. */
  seeAllAs?: 'words' | 'chevron';
  isRounded?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A section of a landing whose content runs from edge to edge, below its title. */
export function TitledSection({title, onSeeAll, seeAllAs = 'words', ...card}: Props) {
  return (
    <SectionCard
      fullFlow
      {...card}
      title={title}
      titleAlign="left"
      titleStyle={styles.title}
      titleContainerStyle={styles.titleBox}
      subStyle={styles.titleRow}
      showMore={Boolean(onSeeAll) && seeAllAs === 'words'}
      showMoreV2={Boolean(onSeeAll) && seeAllAs === 'chevron'}
      onSeeAllClicked={onSeeAll}
    />
  );
}

const styles = StyleSheet.create({
  title: {fontSize: normalize(20), lineHeight: normalize(28)},
  titleBox: {paddingHorizontal: wp(16), paddingVertical: 0},
  titleRow: {marginBottom: wp(8), paddingEnd: wp(4)},
});

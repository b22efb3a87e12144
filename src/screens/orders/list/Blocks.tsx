import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {SectionCard} from '@/components/SectionCard';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

const Title = ({children}: {children: string}) => (
  <CustomText type="H4" accessibilityRole="header" style={styles.title}>
    {children}
  </CustomText>
);

/** What is under way, over the past rows. */
export const CurrentBlock = ({title, children}: {title: string; children: ReactNode}) => (
  <SectionCard rowGap={8} style={styles.current}>
    <Title>{title}</Title>
    {children}
  </SectionCard>
);

type PastRowProps = {isFirst: boolean; isLast: boolean; children: ReactNode};

/** One slice of the past block: the list recycles rows, so no card can lie round them all. */
export function PastRow({isFirst, isLast, children}: PastRowProps) {
  const text = useText();
  return (
    <SectionCard
      noVerticalMargin
      isRounded={false}
      rowGap={8}
      style={[isFirst && styles.first, isLast && styles.last]}>
      {isFirst && <Title>{text('Past_Order', 'Past orders')}</Title>}
      <View style={styles.row}>{children}</View>
    </SectionCard>
  );
}

const CORNER = wp(24);

const styles = StyleSheet.create({
  title: {marginBottom: 4},
  current: {marginBottom: 8},
  row: {paddingBottom: 8},
  first: {paddingTop: 16, borderTopStartRadius: CORNER, borderTopEndRadius: CORNER},
  last: {paddingBottom: 8, borderBottomStartRadius: CORNER, borderBottomEndRadius: CORNER},
});

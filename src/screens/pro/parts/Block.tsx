import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {RowBoundary} from '@/components/RowBoundary';
import {SectionCard} from '@/components/SectionCard';

/** One white section of a membership page. */
export const Block = ({title, children}: {title?: string; children: ReactNode}) => (
  <SectionCard rowGap={12} style={styles.card}>
    {title ? (
      <CustomText type="H4" accessibilityRole="header">
        {title}
      </CustomText>
    ) : null}
    <RowBoundary>{children}</RowBoundary>
  </SectionCard>
);

const styles = StyleSheet.create({
  card: {marginVertical: 0, marginBottom: 8, borderRadius: 24, overflow: 'hidden'},
});

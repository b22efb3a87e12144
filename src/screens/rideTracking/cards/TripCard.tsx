import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';

/** One card of a trip. An empty title leaves no room for one. */
export const TripCard = ({title, children}: {title?: string; children?: ReactNode}) => (
  <Card style={styles.card}>
    {title ? (
      <CustomText type="P1_BOLD" color={colors.TextSelected} accessibilityRole="header">
        {title}
      </CustomText>
    ) : null}
    {children}
  </Card>
);

const styles = StyleSheet.create({card: {borderRadius: 24}});

import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {BannerListHeader} from '@/shop/BannerListHeader';

export const TitledCard = ({title, children}: {title: string; children: ReactNode}) => (
  <SectionCard rowGap={12}>
    <BannerListHeader Title={title} styles={styles.heading} />
    {children}
  </SectionCard>
);

const styles = StyleSheet.create({heading: {paddingHorizontal: 0, paddingVertical: 0}});

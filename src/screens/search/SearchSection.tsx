import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {SectionCard} from '@/components/SectionCard';
import {wp} from '@/utils/sizing';

/** A titled card of the view before a search. Its content runs to the edges. */
export function SearchSection({title, children}: {title?: string; children: ReactNode}) {
  return (
    <SectionCard fullFlow title={title} titleAlign="left" titleContainerStyle={styles.title}>
      {children}
    </SectionCard>
  );
}

const styles = StyleSheet.create({title: {paddingTop: 0, paddingHorizontal: wp(16)}});

import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {WHITE} from '@/constants/palette';
import type {Vendor} from '@/records/vendor';
import {STARS_PER_ROW} from '@/screens/platform/sections/sectionRows';
import {TitledSection} from '@/shop/TitledSection';
import {chunks} from '@/utils/chunks';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

import {STARS_PICTURE, StarsRestaurantItemCard} from './StarsRestaurantItemCard';

type RowProps = {vendors: readonly Vendor[]; minHeight?: number};

/** Up to three cards. */
export const StarsRow = memo(function StarsRow({vendors, minHeight}: RowProps) {
  return (
    <View style={[styles.row, minHeight ? {minHeight} : styles.apart]}>
      {vendors.map((vendor, column) => (
        <StarsRestaurantItemCard key={column} item={vendor} />
      ))}
    </View>
  );
});

type Props = {RowItem: {Header?: string; items: readonly Vendor[]}};

/** Ridir's vendors, three to a row. */
export const StarsRestaurantItems = memo(function StarsRestaurantItems({RowItem}: Props) {
  const rows = chunks(RowItem.items, STARS_PER_ROW).map((vendors, row) => (
    <StarsRow key={row} vendors={vendors} />
  ));
  return RowItem.Header ? (
    <TitledSection title={RowItem.Header} isRounded={false} style={styles.continued}>
      {rows}
    </TitledSection>
  ) : (
    rows
  );
});

/** Stands in for a Ridir list that is on its way. */
export function StarsVendorListEmptyComponent() {
  return (
    <View aria-busy style={styles.grid}>
      <View style={styles.headings}>
        <Bone width={SCREEN_WIDTH - 48} height={hp(128)} radius={16} />
        <Bone width={wp(100)} height={hp(30)} radius={5} />
      </View>
      {[0, 1, 2, 3].map(row => (
        <View key={row} style={[styles.row, styles.apart]}>
          {[0, 1, 2].map(column => (
            <Bone key={column} {...STARS_PICTURE} />
          ))}
        </View>
      ))}
    </View>
  );
}

const SIDE = wp(16);

const styles = StyleSheet.create({
  // Further rows of the same grid may follow.
  continued: {marginBottom: 0, paddingBottom: 0},
  grid: {paddingTop: 16, backgroundColor: WHITE},
  row: {
    flexDirection: 'row',
    gap: (SCREEN_WIDTH - 2 * SIDE - STARS_PER_ROW * STARS_PICTURE.width) / (STARS_PER_ROW - 1),
    paddingHorizontal: SIDE,
    backgroundColor: WHITE,
  },
  apart: {paddingBottom: hp(10)},
  headings: {gap: 16, paddingHorizontal: 24, paddingBottom: 16},
});

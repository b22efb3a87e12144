import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import type {Vendor} from '@/records/vendor';
import {chunks} from '@/utils/chunks';
import {wp} from '@/utils/sizing';

import {BrandItem} from './BrandItem';

const COLUMN_WIDTH = wp(80);

type Props = {data?: readonly Vendor[]; screenName?: string};

/** All brands in columns of two logos, without a button at the end. */
export const BrandColumnsList = memo(function BrandColumnsList({data = [], screenName}: Props) {
  return (
    <List
      horizontal
      data={chunks(data, 2)}
      keyExtractor={(_, column) => `brand-column-${2 * column}`}
      estimatedItemSize={COLUMN_WIDTH}
      gap={wp(4)}
      contentContainerStyle={styles.rail}
      renderItem={({item: brands, index: column}) => (
        <View style={styles.column}>
          {brands.map((brand, row) => (
            <BrandItem
              key={row}
              compact
              item={brand}
              index={2 * column + row}
              screenName={screenName}
            />
          ))}
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  rail: {paddingHorizontal: wp(16), paddingTop: wp(8)},
  column: {width: COLUMN_WIDTH, gap: wp(8)},
});

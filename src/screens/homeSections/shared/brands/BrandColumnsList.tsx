import {memo} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {List} from '@/components/List';
import type {Vendor} from '@/records/vendor';
import {chunks} from '@/utils/chunks';
import {wp} from '@/utils/sizing';

import {BRAND_TILES, BrandItem} from './BrandItem';

const COLUMN_WIDTHS = {compact: wp(80), full: BRAND_TILES.full.width};

type Props = {
  data?: readonly Vendor[];
  variant?: 'compact' | 'full';
  screenName?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** All brands in columns of two logos, without a button at the end. */
export const BrandColumnsList = memo(function BrandColumnsList(props: Props) {
  const {data = [], variant = 'compact', screenName, containerStyle} = props;
  const width = COLUMN_WIDTHS[variant];
  return (
    <List
      horizontal
      data={chunks(data, 2)}
      keyExtractor={(_, column) => `brand-column-${2 * column}`}
      estimatedItemSize={width}
      gap={wp(4)}
      style={containerStyle}
      contentContainerStyle={styles.rail}
      renderItem={({item: brands, index: column}) => (
        <View style={[styles.column, {width}]}>
          {brands.map((brand, row) => (
            <BrandItem
              key={row}
              compact={variant === 'compact'}
              full={variant === 'full'}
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
  column: {gap: wp(8)},
});

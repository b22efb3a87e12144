import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {BG_DEFAULT_V2} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import {chunks} from '@/utils/chunks';
import {wp} from '@/utils/sizing';

import {BRAND_TILES, BrandItem} from './BrandItem';

const BEFORE_SEE_ALL = 20;

type Props = {
  data: readonly Vendor[];
  variant?: 'compact' | 'full';
  screenName?: string;
  /** Cuts the list, and ends it with a button. */
  showSeeAll?: boolean;
  onSeeAllPress?: () => void;
  /** Whether that button is in sight. */
  onAtEndChange?: (isAtEnd: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Brands in two rows that scroll as one. They are counted down each column. */
export function DualRowBrandList(props: Props) {
  const {data, variant = 'compact', screenName = 'Landing', showSeeAll = false} = props;
  const text = useText();
  const seeAll = (
    <Pressable accessibilityRole="button" onPress={props.onSeeAllPress} style={styles.seeAll}>
      <CustomText type="P2_BOLD" lineHeight={wp(16)} textAlign="center">
        {text('SEE_ALL', 'See All')}
      </CustomText>
    </Pressable>
  );
  return (
    <List
      horizontal
      data={chunks(showSeeAll ? data.slice(0, BEFORE_SEE_ALL) : data, 2)}
      keyExtractor={([top]) => String(top?.vendor_id)}
      estimatedItemSize={BRAND_TILES[variant].width}
      gap={wp(4)}
      onAtEnd={showSeeAll ? props.onAtEndChange : undefined}
      ListFooterComponent={showSeeAll ? seeAll : null}
      style={props.containerStyle}
      contentContainerStyle={styles.rail}
      renderItem={({item: brands, index: column}) => (
        <View style={styles.column}>
          {brands.map((brand, row) => (
            <BrandItem
              key={row}
              item={brand}
              index={2 * column + row}
              screenName={screenName}
              compact={variant === 'compact'}
              full={variant === 'full'}
            />
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  rail: {paddingHorizontal: wp(16), paddingTop: wp(8)},
  column: {gap: wp(8)},
  seeAll: {
    justifyContent: 'center',
    width: wp(77),
    marginStart: wp(4),
    borderRadius: wp(20),
    backgroundColor: BG_DEFAULT_V2,
  },
});

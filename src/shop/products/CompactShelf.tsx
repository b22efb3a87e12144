import {Back, ButtonIconSecondary, Forward, semanticCornerRadius} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {chunks} from '@/utils/chunks';
import {wp} from '@/utils/sizing';

import {productRailProps} from './ProductRail';
import {RecommendedProducts} from './RecommendedProducts';

const TILE = 110;

type RailProps = {name: string; products: readonly Product[]; onOpen: (product: Product) => void};

/** Compact tiles, two high. */
export function CompactRail({name, products, onOpen}: RailProps) {
  return (
    <List
      {...productRailProps(name)}
      data={chunks(products, 2)}
      keyExtractor={([top]) => String(top?.product_id)}
      estimatedItemSize={TILE}
      gap={wp(2)}
      contentContainerStyle={styles.rail}
      renderItem={({item: pair}) => (
        <View style={styles.pair}>
          {pair.map((product, row) => (
            <RecommendedProducts
              key={row}
              RowItem={product}
              width={TILE}
              height={TILE}
              openProductDetails={onOpen}
            />
          ))}
        </View>
      )}
    />
  );
}

type Props = {
  title: string;
  /** The address of a picture, or an emoji. */
  icon?: string;
  tint?: string;
  onSeeAll: () => void;
  children: ReactNode;
};

/** The tinted frame round a `CompactRail`. */
export function CompactShelf({title, icon, tint, onSeeAll, children}: Props) {
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  return (
    <View style={styles.card}>
      <View style={[styles.frame, {backgroundColor: tint || colors['surface/brand-tint']}]}>
        <View style={styles.header}>
          {icon ? (
            <View aria-hidden style={styles.holder}>
              {/^(http|\/)/.test(icon) ? (
                <Picture source={icon} resizeMode="contain" style={styles.icon} />
              ) : (
                <CustomText type="H2">{icon}</CustomText>
              )}
            </View>
          ) : null}
          <CustomText type="H3" line={1} accessibilityRole="header" style={styles.title}>
            {title}
          </CustomText>
          <ButtonIconSecondary
            type="elevated"
            size="sm"
            icon={isArabic ? <Back /> : <Forward />}
            accessibilityLabel={text('products_see_all', 'See all')}
            onPress={onSeeAll}
          />
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: 4, padding: wp(16), backgroundColor: WHITE},
  frame: {paddingBottom: 12, overflow: 'hidden', borderRadius: semanticCornerRadius.container.xl},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, height: 60, paddingHorizontal: 12},
  holder: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
  icon: {width: 24, height: 24},
  title: {flex: 1},
  rail: {paddingHorizontal: 12},
  pair: {gap: 4},
});

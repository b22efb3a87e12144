import {memo} from 'react';
import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {BRAND_TILES, BrandItem} from '@/screens/homeSections/shared/brands/BrandItem';
import {offersSeeAll, useShowAllBrands, type VendorsSection} from '@/shop/seeAllVendors';
import {TitledSection} from '@/shop/TitledSection';
import {wp} from '@/utils/sizing';

type Props = {item: VendorsSection; compact?: boolean};

/** Brands in one row. */
export const BrandsList = memo(function BrandsList({item: section, compact = false}: Props) {
  const text = useText();
  const showAll = useShowAllBrands(section);
  function pressChevron() {
    haptic('impactLight');
    showAll();
  }
  return (
    <TitledSection
      title={section.Header}
      isRounded={false}
      seeAllAs="chevron"
      onSeeAll={offersSeeAll(section) ? pressChevron : undefined}>
      <List
        horizontal
        data={section.items}
        keyExtractor={brand => String(brand.vendor_id)}
        estimatedItemSize={BRAND_TILES[compact ? 'compact' : 'full'].width}
        gap={wp(4)}
        accessibilityHint={text(
          'brands_scroll_hint',
          'scroll horizontally to see more top brands vendors',
        )}
        testID={`${section.title ?? section.Header}_scroll_horizontal`}
        contentContainerStyle={styles.rail}
        renderItem={({item, index}) => (
          <BrandItem
            item={item}
            index={index}
            screenName="Platform"
            compact={compact}
            full={!compact}
          />
        )}
      />
    </TitledSection>
  );
});

const styles = StyleSheet.create({rail: {paddingHorizontal: 12, paddingTop: 8}});

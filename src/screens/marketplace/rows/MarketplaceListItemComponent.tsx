import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {shallowEqual} from 'react-redux';

import {LoadFailure} from '@/components/LoadStates';
import {SectionCard} from '@/components/SectionCard';
import {SectionKind} from '@/constants/listing';
import {colors, WHITE} from '@/constants/palette';
import {CATEGORIES, type MarketCategory, type MarketSection} from '@/records/marketplace';
import {ChallengeItem} from '@/screens/challenge/shared/ChallengeItem';
import {TopBrandsCompactRow} from '@/screens/homeSections/shared/brands/TopBrandsCompactRow';
import {MarketplaceCategoriesSection} from '@/screens/marketplace/categories/MarketplaceCategoriesSection';
import {MarketplaceSortSection} from '@/screens/marketplace/filters/MarketplaceSortSection';
import type {MarketplaceRow, ProductSection} from '@/screens/marketplace/listData';
import type {PageAddress} from '@/screens/marketplace/scope';
import {BrandsList} from '@/screens/platform/shared/brands/BrandsList';
import {VerticalBrandList} from '@/screens/platform/shared/brands/VerticalBrandList';
import {MarketplaceVendorRow} from '@/shop/products/MarketplaceVendorRow';
import {RecommendedList} from '@/shop/products/RecommendedList';
import {hp, wp} from '@/utils/sizing';

import {MarketplaceBanners} from './MarketplaceBanners';
import {MarketplaceProductRow} from './MarketplaceProductRow';
import {MarketplaceProductsEmpty} from './MarketplaceProductsEmpty';
import {MarketplaceProductsGridSkeleton} from './skeletons';

export type RowActions = {
  onCategoryPress: (category: MarketCategory, sectionId?: number) => void;
  onOpenCategoriesModal: () => void;
  onReload: () => void;
};

type Props = PageAddress &
  RowActions & {item: MarketplaceRow; index: number; categories: MarketCategory[]};

const COMPACT_RAIL = 4;

const MarketplaceProductSectionRow = ({section}: {section: ProductSection}) => (
  <SectionCard
    fullFlow
    noVerticalMargin
    isRounded={false}
    backgroundColor={section.showType === COMPACT_RAIL ? WHITE : colors.bgColor}
    style={styles.rail}>
    <RecommendedList item={section} fromMarket />
  </SectionCard>
);

function SectionRow({section, ...row}: Props & {section: MarketSection}) {
  const {index, pageKey, platform_id, category_id} = row;
  switch (section.items_type) {
    case CATEGORIES:
      return (
        <MarketplaceCategoriesSection
          categories={row.categories}
          onCategoryPress={category => row.onCategoryPress(category, section.id)}
          onOpenMore={row.onOpenCategoriesModal}
        />
      );
    case SectionKind.BANNERS:
      return <MarketplaceBanners list={section} platform_id={platform_id} />;
    case SectionKind.BRANDS:
      return <BrandsList item={section} />;
    case SectionKind.BRANDS_SQUARE:
      return <BrandsList item={section} compact />;
    case SectionKind.BRANDS_COMPACT:
      return <TopBrandsCompactRow RowItem={section} screenName="Platform" />;
    case SectionKind.BRANDS_VERTICAL:
      return <VerticalBrandList item={section} />;
    case SectionKind.PRODUCTS:
      return section.is_swimline === 1 && <RecommendedList item={section} />;
    case SectionKind.SORT:
      return <MarketplaceSortSection {...{section, index, pageKey, platform_id, category_id}} />;
  }
}

/**
 * The rows are built anew for every page that is added, but from the same records. Those are compared,
 * not their ids: a product that comes again may have another price.
 */
function areListItemsEqual({item: one, ...before}: Props, {item: other, ...after}: Props) {
  const isSameRow =
    one.kind === 'productRow' && other.kind === 'productRow'
      ? shallowEqual(one.items, other.items)
      : shallowEqual(one, other);
  return isSameRow && shallowEqual(before, after);
}

/** Draws one row of the marketplace, by its kind. */
export const MarketplaceListItemComponent = memo(function MarketplaceListItemComponent(
  props: Props,
) {
  const {item} = props;
  switch (item.kind) {
    case 'section':
      return <SectionRow {...props} section={item.section} />;
    case 'productRow':
      return <MarketplaceProductRow items={item.items} />;
    case 'productSection':
      return <MarketplaceProductSectionRow section={item.section} />;
    case 'vendorRow':
      return <MarketplaceVendorRow vendor={item.vendor} />;
    case 'productsEmpty':
      return <MarketplaceProductsEmpty />;
    case 'productsSkeleton':
      return <MarketplaceProductsGridSkeleton />;
    case 'productsFailed':
      return (
        <View style={styles.failure}>
          <LoadFailure message="" onRetry={props.onReload} />
        </View>
      );
    case 'challenge':
      return (
        <View style={styles.challenge}>
          <ChallengeItem />
        </View>
      );
  }
}, areListItemsEqual);

const styles = StyleSheet.create({
  rail: {marginBottom: hp(1)},
  failure: {height: hp(420)},
  challenge: {
    marginHorizontal: wp(16),
    marginTop: wp(8),
    borderRadius: wp(24),
    backgroundColor: WHITE,
  },
});

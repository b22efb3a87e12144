import {memo} from 'react';
import {StyleSheet} from 'react-native';

import {MARKET_PLATFORM_ID, type SectionKind} from '@/constants/listing';
import {useGo} from '@/hooks/useGo';
import type {SectionOf} from '@/records/listing';
import {TitledSection} from '@/shop/TitledSection';
import {wp} from '@/utils/sizing';

import {CompactRail, CompactShelf} from './CompactShelf';
import {PictureShelf} from './PictureShelf';
import {useSectionProductActions} from './productActions';
import {ProductRail} from './ProductRail';

type ProductsSection = SectionOf<SectionKind.PRODUCTS>;
type Props = {item: ProductsSection; fromMarket?: boolean};

const isShowTypeFour = (section: ProductsSection) => section.showType === 4;

/** A rail of products of any vendors: plain, compact, or on a picture. */
export const RecommendedList = memo(function RecommendedList({item, fromMarket = false}: Props) {
  const {Header, Filter_id, bg_image, items} = item;
  const go = useGo();
  const actions = useSectionProductActions(
    'Recommended List',
    ['imageBig'],
    fromMarket ? {from_section: Header, section_id: Filter_id ?? ''} : undefined,
  );

  function seeAll() {
    if (fromMarket) {
      const shelf = {filter_id: Filter_id, fromMarket, title: Header};
      go('Common', 'PlatformDetails', {platform_id: MARKET_PLATFORM_ID, ...shelf});
    } else {
      go('Common', 'AllProducts', {item});
    }
  }

  const name = item.FilterName || Header || 'section';
  const rail = isShowTypeFour(item) ? (
    <CompactRail name={name} products={items} onOpen={actions.callDetails} />
  ) : (
    <ProductRail
      name={name}
      products={items}
      actions={actions}
      size={bg_image ? 'onPicture' : wp(120)}
      showVendorDetails={Boolean(bg_image) || item.showVendorDetails}
      contentContainerStyle={!bg_image && styles.belowTitle}
    />
  );

  if (bg_image) {
    return (
      <PictureShelf picture={bg_image} title={Header} onPress={seeAll}>
        {rail}
      </PictureShelf>
    );
  }
  return isShowTypeFour(item) ? (
    <CompactShelf title={Header} icon={item.icon} tint={item.bg_color} onSeeAll={seeAll}>
      {rail}
    </CompactShelf>
  ) : (
    <TitledSection title={Header} isRounded={false} seeAllAs="chevron" onSeeAll={seeAll}>
      {rail}
    </TitledSection>
  );
});

const styles = StyleSheet.create({belowTitle: {paddingTop: wp(4)}});

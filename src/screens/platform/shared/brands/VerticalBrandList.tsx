import {memo, useState} from 'react';

import {DualRowBrandList} from '@/screens/homeSections/shared/brands/DualRowBrandList';
import {offersSeeAll, useShowAllBrands, type VendorsSection} from '@/shop/seeAllVendors';
import {TitledSection} from '@/shop/TitledSection';

const MOST_BRANDS = 20;

type Props = {item: VendorsSection};

/** Brands in two rows. The chevron gives way once the rail's own "See All" is in sight. */
export const VerticalBrandList = memo(function VerticalBrandList({item: section}: Props) {
  const [isAtEnd, setIsAtEnd] = useState(false);
  const showAll = useShowAllBrands(section);
  const hasMore = offersSeeAll(section, true);
  return (
    <TitledSection
      title={section.Header}
      isRounded={false}
      seeAllAs="chevron"
      onSeeAll={hasMore && !isAtEnd ? showAll : undefined}>
      <DualRowBrandList
        data={section.items.slice(0, MOST_BRANDS)}
        variant="full"
        screenName="Platform"
        showSeeAll={hasMore}
        onSeeAllPress={showAll}
        onAtEndChange={setIsAtEnd}
      />
    </TitledSection>
  );
});

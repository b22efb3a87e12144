import {memo, useState} from 'react';

import {RowFrame} from '@/screens/homeSections/RowFrame';
import {useShowAll} from '@/screens/homeSections/useShowAll';
import {offersSeeAll, useShowAllBrands, type VendorsSection} from '@/shop/seeAllVendors';
import {TitledSection} from '@/shop/TitledSection';

import {BrandColumnsList} from './BrandColumnsList';
import {DualRowBrandList} from './DualRowBrandList';

type Props = {
  /** A row of home, or a section of a vertical's page. */
  RowItem: Omit<VendorsSection, 'Header'> & {Header?: string; pagingEnabled?: boolean};
  /** "Platform" on a vertical's page. */
  screenName?: string;
  /** "rowitems" takes the list without a button at its end. */
  screenType?: string;
};

/** Logos of vendors, two high, with the way to all of them. */
export const TopBrandsCompactRow = memo(function TopBrandsCompactRow({
  RowItem,
  screenName = 'Landing',
  screenType,
}: Props) {
  const {items, pagingEnabled} = RowItem;
  const title = RowItem.title || RowItem.Header || '';
  const section = {...RowItem, Header: title};
  const showAllOfRow = useShowAll(RowItem, screenName);
  const showAllOfVertical = useShowAllBrands(section);
  const [isAtEnd, setAtEnd] = useState(false);
  if (items.length === 0) {
    return null;
  }

  const isPlatform = screenName === 'Platform';
  const hasMore = isPlatform ? offersSeeAll(section, pagingEnabled ?? true) : pagingEnabled;
  const showAll = isPlatform ? showAllOfVertical : showAllOfRow;
  const heading = {title, onSeeAll: hasMore && !isAtEnd ? showAll : undefined};
  const list =
    screenType === 'rowitems' ? (
      <BrandColumnsList data={items} screenName={screenName} />
    ) : (
      <DualRowBrandList
        data={items}
        screenName={screenName}
        showSeeAll={hasMore}
        onSeeAllPress={showAll}
        onAtEndChange={setAtEnd}
      />
    );
  return isPlatform ? (
    <TitledSection {...heading} seeAllAs="chevron" isRounded={false}>
      {list}
    </TitledSection>
  ) : (
    <RowFrame {...heading}>{list}</RowFrame>
  );
});

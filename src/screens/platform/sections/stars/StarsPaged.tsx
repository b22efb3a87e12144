import {memo} from 'react';
import {useSharedValue} from 'react-native-reanimated';

import {Carousel} from '@/components/Carousel';
import {PageDots} from '@/components/PageDots';
import {colors} from '@/constants/palette';
import type {Vendor} from '@/records/vendor';
import {STARS_PER_ROW} from '@/screens/platform/sections/sectionRows';
import {TitledSection} from '@/shop/TitledSection';
import {chunks} from '@/utils/chunks';
import {wp} from '@/utils/sizing';

import {StarsRow} from './StarsRestaurantItems';

const ROWS_PER_PAGE = 3;

type Props = {item: {Header?: string; items: readonly Vendor[]}};

/** Ridir's vendors in pages of nine. */
export const StarsPaged = memo(function StarsPaged({item: {Header, items}}: Props) {
  const progress = useSharedValue(0);
  const pages = chunks(chunks(items, STARS_PER_ROW), ROWS_PER_PAGE);
  return (
    <TitledSection title={Header}>
      <Carousel
        data={pages}
        progress={progress}
        renderItem={({item: rows}) =>
          rows.map((vendors, row) => <StarsRow key={row} vendors={vendors} minHeight={wp(168)} />)
        }
      />
      <PageDots
        count={pages.length}
        progress={progress}
        reach={0.2}
        size={8}
        color={colors.grey.dark}
        activeColor={colors.primary}
      />
    </TitledSection>
  );
});

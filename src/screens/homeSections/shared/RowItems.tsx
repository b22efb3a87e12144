import {memo} from 'react';
import {StyleSheet} from 'react-native';

import {useGo} from '@/hooks/useGo';
import {type LandingRow, RowKind} from '@/records/homeRows';
import {ListProductsSection} from '@/screens/homeSections/deals/ListProductsSection';
import {RowFrame} from '@/screens/homeSections/RowFrame';
import {BannerRow, RetryPaymentRow} from '@/screens/homeSections/targetRows';
import {PlatformViewV2} from '@/screens/homeSections/tiles/PlatformLayoutV2';
import {HorizontalPlatform, PlatformView} from '@/screens/homeSections/tiles/platformRows';
import {ServiceRow} from '@/screens/homeSections/tiles/ServiceRow';
import {VendorRow} from '@/screens/homeSections/VendorRow';
import {BookingList} from '@/screens/hotels/shared/BookingList';
import {Stories} from '@/screens/reels/shared/Stories';
import {TreasureItem} from '@/screens/treasure/shared/TreasureOnHome';
import {wp} from '@/utils/sizing';

import {TopBrandsCompactRow} from './brands/TopBrandsCompactRow';
import {OrderAgain} from './OrderAgain';

type Props = {row: LandingRow};

function Widget({row}: Props) {
  switch (row.type) {
    case RowKind.APPS:
      return (
        <RowFrame>
          {row.title ? <HorizontalPlatform row={row} /> : <PlatformViewV2 row={row} />}
        </RowFrame>
      );
    case RowKind.PLATFORM_GRID:
      return (
        <RowFrame title={row.title}>
          <PlatformView row={row} />
        </RowFrame>
      );
    case RowKind.FEATURED_SERVICE:
    case RowKind.SERVICES:
    case RowKind.SERVICE_GRID:
    case RowKind.SERVICE_STRIP:
    case RowKind.SHORTCUTS:
    case RowKind.TRAVEL_SERVICES:
      return <ServiceRow row={row} />;
    case RowKind.BANNERS:
      return <BannerRow row={row} />;
    case RowKind.TOP_BRANDS:
      return <TopBrandsCompactRow RowItem={row} screenType="rowitems" />;
    case RowKind.DEALS:
      return <ListProductsSection item={row} />;
    case RowKind.VENDORS:
      return <VendorRow row={row} />;
    case RowKind.ORDER_AGAIN:
      return <OrderAgain RowItem={row.items[0]} isHome />;
    case RowKind.RETRY_PAYMENT:
      return <RetryPaymentRow row={row} />;
    case RowKind.REELS:
      return <Stories rowItem={row} />;
    case RowKind.TREASURE:
      return <TreasureItem />;
    case RowKind.HOTEL_BOOKINGS:
      return <NextBooking />;
  }
}

function NextBooking() {
  const go = useGo();
  return (
    <BookingList
      onlyOne
      type="INCOMING"
      onSeeAllClicked={() => go('Private', 'BookingList')}
      containerStyle={styles.booking}
    />
  );
}

/** Draws one row of the home screen. */
export const RowItems = memo(function RowItems({row}: Props) {
  // A recycled cell must not keep the scroll position of the row before.
  return <Widget key={row.id} row={row} />;
});

const styles = StyleSheet.create({booking: {paddingVertical: wp(12), paddingHorizontal: wp(16)}});

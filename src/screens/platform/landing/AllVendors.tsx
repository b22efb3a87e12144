import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import TopNavbar from '@/components/headers/TopNavbar';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {PlatformType} from '@/constants/enumerations';
import {SectionKind} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import {useKeptVertical} from '@/hooks/useKeptVertical';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import type {ListingRequest} from '@/records/listing';
import {number, record, text as anyText} from '@/records/shape';
import {FloatingAIButton} from '@/screens/assistant/shared/FloatingAIButton';
import {useCoffeeStampVendorPress} from '@/screens/coffeeStamps/shared/useCoffeeStampVendorPress';
import {CoffeeStampVendorsList} from '@/screens/platform/coffee/CoffeeStampVendorsList';
import {PlatformProductsGrid} from '@/screens/platform/sections/products/PlatformProductsGrid';
import {expandVendorRows} from '@/screens/platform/sections/sectionRows';
import {
  StarsRestaurantItems,
  StarsVendorListEmptyComponent,
} from '@/screens/platform/sections/stars/StarsRestaurantItems';
import {
  isFlattenableDefaultSection,
  keyOfRow,
  type ListingRow,
  typeOfRow,
  vendorRowsOf,
} from '@/screens/platform/shared/vendorList/listingRows';
import {NoVendors, RestaurantItems} from '@/screens/platform/shared/vendorList/RestaurantItems';
import {RestaurantPlatformSkeleton} from '@/screens/platform/shared/vendorList/RestaurantPlatformSkeleton';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {useAppSelector, useReadState} from '@/store/hooks';
import {initialResturantInfo} from '@/store/listing/listingRequests';
import {selectVendors} from '@/store/listing/vendorsSlice';
import {selectPlatformId} from '@/store/platform/platformSlice';
import {wp} from '@/utils/sizing';

import {ListEnd} from './ListEnd';
import {useAllVendors} from './useAllVendors';

/** A rail or a filter. Banners and collections of the back end open this page too. */
const opening = record({
  platform_id: number,
  filter_id: number,
  category_slug: anyText,
  title: anyText,
  vendors: record({
    Header: anyText,
    Filter_id: number,
    category_id: number,
    category_slug: anyText,
  }),
});

function listOf(params: unknown, currentVertical: number) {
  const {vendors: rail, platform_id, filter_id, category_slug, title} = opening.read(params) ?? {};
  const filterId = filter_id ?? rail?.Filter_id ?? rail?.category_id;
  const body: ListingRequest = {
    ...initialResturantInfo(platform_id || currentVertical),
    filter_id: filterId === undefined ? [] : [filterId],
    category_slug: category_slug ?? rail?.category_slug,
  };
  return {body, title: rail?.Header ?? title};
}

type RowProps = {item: ListingRow; platformId: number; showTreasureLoginModal: boolean};

function Render({item, platformId, showTreasureLoginModal}: RowProps) {
  const navigateToCoffeeStampVendor = useCoffeeStampVendorPress();
  if (
    item.items_type === SectionKind.PRODUCTS ||
    item.items_type === SectionKind.PAGINATED_PRODUCTS
  ) {
    return <PlatformProductsGrid section={item} />;
  }
  if (item.items_type === SectionKind.STARS_GRID) {
    return <StarsRestaurantItems RowItem={{items: item.items}} />;
  }
  if (item.items_type === SectionKind.VENDORS && platformId === PlatformType.COFFEE) {
    return (
      <CoffeeStampVendorsList
        RowItem={item}
        onVendorPress={(vendor, position, discoverySource) =>
          navigateToCoffeeStampVendor({
            item: vendor,
            platformId,
            screenName: 'AllVendors',
            discoverySource,
            position,
          })
        }
      />
    );
  }
  return (
    item.items_type === SectionKind.VENDORS && (
      <View style={styles.vendors}>
        <RestaurantItems
          RowItem={item}
          hideHeader
          showTreasureLoginModal={showTreasureLoginModal}
        />
      </View>
    )
  );
}

/** The whole list behind a "See All". */
export default function AllVendors({route}: {route: {params?: CommonParams['AllVendors']}}) {
  const text = useText();
  const readState = useReadState();
  // Opening a vendor changes the current vertical.
  const [vertical] = useState(() => selectPlatformId(readState()));
  useKeptVertical();
  const {body, title} = listOf(route.params, vertical);
  const {status, sections, nextPage, failure, retry} = useAllVendors(body);
  const asksToSignIn = useAppSelector(
    state => !state.auth.isLogin && selectVendors(state).login_modal !== null,
  );

  const rows = expandVendorRows(sections, body.platform_id)
    .filter(section => section.items.length > 0)
    .flatMap<ListingRow>(section =>
      isFlattenableDefaultSection(section, body.platform_id) ? vendorRowsOf(section) : section,
    );
  const ownTitle =
    status === 'ready' && (sections[0]?.Header || text('all_vendors_title', 'All shops'));

  return (
    <View style={styles.page}>
      <TopNavbar isBackEnabled isFromCart title={title || ownTitle || ''} />
      {status === 'loading' &&
        (body.platform_id === PlatformType.STARS ? (
          <StarsVendorListEmptyComponent />
        ) : (
          <RestaurantPlatformSkeleton />
        ))}
      {status === 'failed' && <LoadFailure message={failure} onRetry={retry} />}
      {status === 'ready' && (
        <List
          data={rows}
          keyExtractor={keyOfRow}
          getItemType={typeOfRow}
          estimatedItemSize={wp(240)}
          renderItem={({item}) => (
            <Render
              item={item}
              platformId={body.platform_id}
              showTreasureLoginModal={asksToSignIn}
            />
          )}
          onEndReached={nextPage.loadMore}
          onEndReachedThreshold={3}
          ListEmptyComponent={<NoVendors />}
          ListFooterComponent={<ListEnd nextPage={nextPage} />}
          testID="all_vendors_list"
        />
      )}
      <ProgressCart fromPlatform platformScopeId={body.platform_id} overlay />
      <FloatingAIButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: WHITE, overflow: 'hidden'},
  vendors: {paddingHorizontal: wp(2)},
});

import {type RouteProp, useRoute} from '@react-navigation/native';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import TopNavbar, {TopNavbarMode} from '@/components/headers/TopNavbar';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {useExperiment} from '@/hooks/useExperiment';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {PAY_LATER_FLAG} from '@/payment/payLater/payLaterRules';
import {useHeaderChallenge} from '@/screens/challenge/shared/ChallengeItem';
import {UnlimitedModal} from '@/screens/platform/shared/UnlimitedModal';
import {ImageSearchButton} from '@/screens/shoppingList/shared/ImageSearchButton';
import {
  openVendorInfo,
  type VendorInfoHandle,
  VendorInfoPopup,
} from '@/screens/vendorPage/header/info/VendorInfoPopup';
import {useNavbarActions} from '@/screens/vendorPage/header/useNavbarActions';
import {useProgressCartListPadding} from '@/screens/vendorPage/menu/useProgressCartListPadding';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {useOpenProduct} from '@/shop/openProduct';

import {LandingHeader} from './LandingHeader';
import type {LandingPage} from './landingPage';
import {PAY_LATER_VENDOR_SECTION_TYPE, withVendorPayLaterSection} from './payLaterSection';
import {RenderVendorLandingPageComponentType} from './RenderVendorLandingPageComponentType';
import {VendorLandingSkeleton} from './skeletons';
import {useLandingData} from './useLandingData';
import {useTopProducts} from './useTopProducts';
import {VendorPayLaterPromo} from './VendorPayLaterPromo';

/** The page of a vendor with more wares than a menu holds: banners, categories and lists. */
export default function VendorLandingPage() {
  const {params} = useRoute<RouteProp<CommonParams, 'VendorLandingPage'>>();
  const text = useText();
  const challenge = useHeaderChallenge();
  const openProduct = useOpenProduct();
  const {details, sections, payLater, failure, retry} = useLandingData(params);
  const vendorId = Number(params.vendor_id);
  const vendor = details ?? {id: vendorId, vendor_id: vendorId, platform_id: params.platform_id};
  const {goBack, searchProducts} = useNavbarActions(vendor);
  const paddingBottom = useProgressCartListPadding(vendor);
  // The flags may come after the page.
  const {isOn: hasPayLater} = useExperiment(PAY_LATER_FLAG);
  const infoSheet = useRef<VendorInfoHandle>(null);
  const onInfoPressed = () => openVendorInfo(infoSheet.current, vendor);

  const go = useGo();
  const searchFor = (keyword: string) =>
    go('Common', 'ProductSearch', {
      vendor_id: vendorId,
      vendor_name: details?.name_english,
      keyword,
      // The one way to open the search with a word.
      fromShoppingList: true,
    });

  // Both answers shape the top of the page: drawn one by one, they would push each other about.
  const isReady = details !== undefined && sections !== undefined;
  const topProducts = useTopProducts(
    vendorId,
    // Only the details surely say it.
    vendor.platform_id,
    isReady && sections.some(({item_type}) => item_type === 'top_products'),
  );
  const page: LandingPage = {
    vendorId,
    vendor,
    params,
    sections: sections ?? [],
    topProducts,
    callDetails: product => openProduct(product, {vendor: details}),
  };

  return (
    <View style={styles.page}>
      <TopNavbar
        mode={TopNavbarMode.Row}
        isBackEnabled
        overrideBackPress={goBack}
        onInfoPressed={onInfoPressed}
        isFromCart
        isSearchbarEnabled
        aboveSearch={challenge}
        searchPlaceHolder={
          details?.name_english
            ? text('menu_search_in', 'Search in [VENDOR]')
                .split('[VENDOR]')
                .join(details.name_english)
            : text('vendor_search', 'Search')
        }
        onSearchPressed={searchProducts}
        searchTail={<ImageSearchButton onKeyword={searchFor} />}
      />
      {isReady ? (
        <List
          testID="landing sections"
          data={hasPayLater ? withVendorPayLaterSection(sections, payLater) : sections}
          keyExtractor={({item_type}, index) => `${item_type} ${index}`}
          getItemType={({item_type}) => item_type}
          estimatedItemSize={260}
          contentContainerStyle={{paddingBottom}}
          ListHeaderComponent={<LandingHeader vendor={details} onInfoPressed={onInfoPressed} />}
          ListEmptyComponent={
            <EmptyScreen
              placeholderObject={{
                title: text('vendor_landing_empty', 'This shop has nothing on offer right now'),
              }}
            />
          }
          renderItem={({item}) =>
            item.item_type === PAY_LATER_VENDOR_SECTION_TYPE ? (
              <VendorPayLaterPromo widget={payLater} />
            ) : (
              <RenderVendorLandingPageComponentType item={item} page={page} />
            )
          }
        />
      ) : failure === undefined ? (
        <VendorLandingSkeleton style={styles.placeholder} />
      ) : (
        <LoadFailure message={failure} onRetry={retry} />
      )}
      <VendorInfoPopup
        ref={infoSheet}
        VendorDetails={details}
        shareVendorMessage={details?.shareVendorMessage}
      />
      <ProgressCart VendorDetails={vendor} overlay />
      <UnlimitedModal showODZCautionAlert />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  placeholder: {flex: 1, borderRadius: 0, overflow: 'hidden'},
});

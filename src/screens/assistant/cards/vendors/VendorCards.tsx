import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {isRTL} from '@/device/direction';
import {type AssistantVendor, assistantVendor} from '@/records/assistantShop';
import {isRecord, list} from '@/records/shape';
import {AnimatedListItem} from '@/screens/assistant/cards/kit/AnimatedListItem';
import {SeeAllButton} from '@/screens/assistant/cards/kit/SeeAllButton';
import {SidewaysScroll} from '@/screens/assistant/cards/kit/SidewaysScroll';
import {
  movaroInVendorSearchTerm,
  searchFacts,
  useOpenSearch,
  vendorOfSearch,
} from '@/screens/assistant/cards/search';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hasLandingPage, type OpenedVendor, useOpenVendor} from '@/shop/openVendor';
import {hp, wp} from '@/utils/sizing';

import {getVendorListLayout, splitIntoRows, type VendorLayout} from './layout';
import {MovaroAIVendorCard} from './MovaroAIVendorCard';

const vendorList = list(assistantVendor);

function useOpenVendorResult() {
  const openVendor = useOpenVendor();
  return (vendor: OpenedVendor & Partial<AssistantVendor>, position: number, sought?: string) => {
    const {vendor_id, name_english = '', cuisine_details, infinite_scroll_disabled} = vendor;
    const event = {
      'Screen Name': 'Movaro AI',
      'Vendor Name': name_english,
      'Vendor ID': vendor_id,
      Position: position + 1,
    };
    AnalyticService.recordEvent('movaro_ai_vendor_clicked', null, {
      ...event,
      'Platform ID': vendor.platform_id,
      'Design Type': vendor.DesignType,
    });
    openVendor(
      vendor,
      {...event, From: 'Movaro AI', ...(isRecord(cuisine_details) && cuisine_details)},
      {
        isMovaroAI: true,
        ...(sought && {search_term: sought}),
        ...(!hasLandingPage(vendor) && {
          DesignType: vendor.DesignType,
          infinite_scroll_disabled: infinite_scroll_disabled ?? false,
        }),
      },
    );
  };
}

type Props = {
  /** As the answer has brought them. */
  vendors: unknown;
  /** The search that they are from. With it, all its results can be seen. */
  search_params?: unknown;
  skipAnimation?: boolean;
  layoutRtl?: boolean;
  forceLayout?: VendorLayout;
};

/** The vendors that the assistant has found. */
export const VendorCards = memo(function VendorCards({
  vendors,
  search_params,
  skipAnimation = false,
  layoutRtl = isRTL(),
  forceLayout,
}: Props) {
  const openResult = useOpenVendorResult();
  const openSearch = useOpenSearch();
  const found = vendorList.read(vendors) ?? [];
  const {mode, rows} = getVendorListLayout(found.length, forceLayout);
  const isStack = mode === 'vertical';
  if (found.length === 0) {
    return null;
  }

  function seeAll() {
    AnalyticService.recordEvent('movaro_ai_vendor_see_all_clicked', null, {
      'Screen Name': 'Movaro AI',
      'Total Vendors': found.length,
      ...searchFacts(search_params),
    });
    const vendor = vendorOfSearch(search_params, found[0]);
    if (vendor) {
      openResult(vendor, 0, movaroInVendorSearchTerm(search_params));
    } else {
      openSearch(search_params);
    }
  }

  const renderVendor = (vendor: AssistantVendor, position: number) => (
    <AnimatedListItem
      key={`vendor-${vendor.vendor_id}-${position}`}
      index={position}
      direction={mode}
      skipAnimation={skipAnimation}>
      <MovaroAIVendorCard
        item={vendor}
        isHorizontal={!isStack}
        onPress={() => openResult(vendor, position)}
      />
    </AnimatedListItem>
  );
  const hasSeeAll = isRecord(search_params);
  const seeAllButton = hasSeeAll && (
    <SeeAllButton
      variant={isStack ? 'pill' : 'circle'}
      layoutRtl={layoutRtl}
      onPress={seeAll}
      style={isStack ? styles.pill : styles.circle}
    />
  );

  if (isStack) {
    return (
      <View
        accessibilityRole="list"
        testID="vendor_list_scroll_vertical"
        style={[styles.stack, hasSeeAll && styles.roomyStack]}>
        {found.map(renderVendor)}
        {seeAllButton}
      </View>
    );
  }
  return (
    <SidewaysScroll
      layoutRtl={layoutRtl}
      inset={wp(12)}
      testID={`vendor_list_scroll_horizontal_${rows}row`}>
      <View style={styles.rows}>
        {splitIntoRows(found, rows).map((row, index) => (
          <View key={index} style={[styles.row, layoutRtl !== isRTL() && styles.reversed]}>
            {row.map(({entry, position}) => renderVendor(entry, position))}
          </View>
        ))}
      </View>
      {seeAllButton}
    </SidewaysScroll>
  );
});

const styles = StyleSheet.create({
  stack: {gap: hp(8), paddingHorizontal: wp(12)},
  roomyStack: {gap: hp(12), paddingHorizontal: wp(16)},
  rows: {gap: hp(12)},
  row: {flexDirection: 'row', gap: wp(12)},
  reversed: {flexDirection: 'row-reverse'},
  pill: {alignSelf: 'center'},
  circle: {alignSelf: 'center', marginHorizontal: wp(20)},
});

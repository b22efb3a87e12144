import {NavBarDefault, semanticSize, Spinner, TopNavigation} from '@brevant/design-system';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import type {Vendor} from '@/records/vendor';
import {useStampStickers} from '@/screens/coffeeStamps/shared/useVendorStamps';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useOpenVendor} from '@/shop/openVendor';
import {wp} from '@/utils/sizing';

import {useMyStamps} from './useMyStamps';
import {VendorStampBlock} from './VendorStampBlock';

type Props = {route: {params?: CommonParams['TreasureStamps']}};

/** My Stamps: every café where the customer holds a card. */
export default function TreasureStampsScreen({route}: Props) {
  const text = useText();
  const goBack = useGoBack();
  const openVendor = useOpenVendor();
  const insets = useSafeAreaInsets();
  const {colors, isArabic} = useDesignSystem();
  const stickers = useStampStickers();
  const {status, entries, failure, retry, refreshing, refresh, toggleFavourite} = useMyStamps();

  const entry_point = route.params?.entry_point;
  useEffect(() => {
    const view = {surface: 'my_stamps_page', entry_point};
    AnalyticService.recordEvent('coffee_stamps_viewed', null, view);
  }, [entry_point]);

  function handleVendorPress(vendor: Vendor) {
    haptic('impactLight');
    const event = {
      'Screen Name': 'My Stamps',
      'Vendor Name': vendor.vendor_name ?? '',
      'Vendor ID': vendor.vendor_id,
      From: 'My Stamps',
      discovery_source: 'my_stamps',
    };
    openVendor(vendor, event, {
      DesignType: vendor.DesignType,
      infinite_scroll_disabled: vendor.infinite_scroll_disabled ?? false,
      vendor_has_filters: vendor.vendor_has_filters,
      passedDetails: vendor,
      is_stamp: true,
    });
  }

  const empty = (
    <View style={styles.empty}>
      {status === 'failed' ? (
        <LoadFailure message={failure} onRetry={retry} />
      ) : (
        <CustomText type="P1" textAlign="center" color={colors['text/secondary']}>
          {text('no_stamps', 'No stamps yet')}
        </CustomText>
      )}
    </View>
  );
  return (
    <View style={[styles.page, {backgroundColor: colors['surface/sunken']}]}>
      <FocusedStatusBar barStyle="dark-content" />
      <View style={[styles.header, {backgroundColor: colors['surface/base']}]}>
        <TopNavigation context="page" arabic={isArabic}>
          <NavBarDefault
            title={text('my_stamps', 'My Stamps')}
            backAccessibilityLabel={text('back', 'Back')}
            onBack={goBack}
          />
        </TopNavigation>
      </View>
      {status === 'loading' && !refreshing ? (
        <View style={styles.loading}>
          <Spinner size={semanticSize.icon.l} color={colors['icon/brand']} />
        </View>
      ) : (
        <List
          data={entries}
          keyExtractor={({vendor}, index) => `${vendor.vendor_id}_${index}`}
          recycle={false}
          gap={wp(4)}
          contentContainerStyle={{paddingTop: wp(4), paddingBottom: insets.bottom + wp(16)}}
          refreshing={refreshing}
          onRefresh={refresh}
          ListEmptyComponent={empty}
          renderItem={({item}) => (
            <VendorStampBlock
              entry={item}
              stickers={stickers}
              onPress={() => handleVendorPress(item.vendor)}
              onFavoritePress={() => toggleFavourite(item.vendor)}
            />
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  header: {borderBottomStartRadius: wp(24), borderBottomEndRadius: wp(24), overflow: 'hidden'},
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  empty: {minHeight: wp(480), justifyContent: 'center', padding: wp(16)},
});

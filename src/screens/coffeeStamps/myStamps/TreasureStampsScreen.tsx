import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {NothingHere} from '@/components/EmptyScreen';
import {List} from '@/components/List';
import {Page} from '@/components/Page';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import type {Vendor} from '@/records/vendor';
import {useOpenCoffeeMap} from '@/screens/coffeeStamps/discovery/useOpenCoffeeMap';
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
  const openVendor = useOpenVendor();
  const insets = useSafeAreaInsets();
  const stickers = useStampStickers();
  const {entries, refreshing, refresh, toggleFavourite, ...load} = useMyStamps();
  const openCoffeeMap = useOpenCoffeeMap();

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

  return (
    <Page title={text('my_stamps', 'My Stamps')} load={refreshing ? undefined : load}>
      <List
        data={entries}
        keyExtractor={({vendor}, index) => `${vendor.vendor_id}_${index}`}
        recycle={false}
        gap={wp(4)}
        contentContainerStyle={{paddingTop: wp(4), paddingBottom: insets.bottom + wp(16)}}
        refreshing={refreshing}
        onRefresh={refresh}
        ListEmptyComponent={
          <NothingHere
            icon="store-line"
            title={text('no_stamps', 'No stamps yet')}
            message={text('no_stamps_text', 'Every coffee brings you closer to a free one.')}
            action={{label: text('no_stamps_action', 'Find a café'), onPress: openCoffeeMap}}
            containerStyle={styles.empty}
          />
        }
        renderItem={({item}) => (
          <VendorStampBlock
            entry={item}
            stickers={stickers}
            onPress={() => handleVendorPress(item.vendor)}
            onFavoritePress={() => toggleFavourite(item.vendor)}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({empty: {minHeight: wp(480)}});

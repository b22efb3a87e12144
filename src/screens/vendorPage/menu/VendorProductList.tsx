import {StyleSheet, View} from 'react-native';

import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {UnlimitedModal} from '@/screens/platform/shared/UnlimitedModal';
import {PageHeader} from '@/screens/vendorPage/header/PageHeader';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {usePageVendor} from '@/shop/useVendorOf';

import {TabList} from './list/TabList';
import {TabListID} from './list/TabListID';
import {AnimatedListProvider, useAnimatedList} from './model/AnimatedListProvider';
import {useMenuLifecycle} from './useMenuLifecycle';
import {useVendorDetails} from './useVendorDetails';

function MenuPage() {
  const {theme, isPrime} = useVerticalTheme();
  const {hasIDFilterEnabled} = useAnimatedList();
  const vendor = usePageVendor();
  // First: the opening may mark the vendor for take-away, which the details are asked with.
  useMenuLifecycle();
  const details = useVendorDetails();
  return (
    <View style={[styles.page, {backgroundColor: theme.background}]}>
      <PageHeader />
      {hasIDFilterEnabled ? <TabListID /> : <TabList {...details} />}
      <ProgressCart VendorDetails={vendor} isPrime={isPrime} overlay />
      <UnlimitedModal showODZCautionAlert />
    </View>
  );
}

/** One vendor's menu, with its header and the cart button. */
export default function VendorProductList() {
  return (
    <AnimatedListProvider>
      <MenuPage />
    </AnimatedListProvider>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});

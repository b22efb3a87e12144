import {useNavigation} from '@react-navigation/native';
import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {rootNavigationRef} from '@/navigation/rootReference';
import {useProductParams} from '@/screens/product/useProductParams';
import {useOpenVendor} from '@/shop/openVendor';
import type {ProductItem} from '@/shop/productParams';
import {wp} from '@/utils/sizing';

/** Who sells the product. It leads to the vendor's page, unless the page is part of another flow. */
export function VendorPill({product}: {product: ProductItem}) {
  const openVendor = useOpenVendor(rootNavigationRef);
  const navigation = useNavigation();
  const {theme} = useVerticalTheme();
  const {isFromCart, isCharityItem, cartType, onRedeemSelection} = useProductParams();
  const {vendor_id, vendor_name} = product;
  if (vendor_id === undefined || !vendor_name) {
    return null;
  }
  const leadsOn = !(isFromCart || isCharityItem || cartType || onRedeemSelection);

  const open = () => {
    haptic('impactLight');
    navigation.goBack();
    openVendor(
      {...product, vendor_id},
      {'Screen Name': 'Product Popup', 'Vendor Name': vendor_name, 'Vendor ID': vendor_id},
    );
  };
  return (
    <Pressable
      role={leadsOn ? 'link' : undefined}
      disabled={!leadsOn}
      onPress={open}
      style={[styles.pill, {backgroundColor: theme.card}]}>
      <Picture source={product.vendor_logo || product.restaurant_icon} style={styles.logo} />
      <CustomText type="P3_BOLD" line={1} color={theme.text.primary} style={styles.name}>
        {vendor_name}
      </CustomText>
      {leadsOn && (
        <Icon
          name={isRTL() ? 'chevron-left' : 'chevron-right'}
          size={wp(14)}
          color={theme.text.secondary}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(6),
    padding: wp(4),
    paddingEnd: wp(10),
    borderRadius: 999,
  },
  logo: {width: wp(24), height: wp(24), borderRadius: wp(12)},
  name: {flexShrink: 1},
});

import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {VendorDesign} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {useGo} from '@/hooks/useGo';
import {wp} from '@/utils/sizing';

import type {PopupItem} from './popupProps';

/** Leaves the pop-up for the menu of the product's vendor. */
export function VendorButton({item, onClose}: {item: PopupItem; onClose?: () => void}) {
  const go = useGo();
  const {theme} = useVerticalTheme();
  const {vendor_id} = item;
  if (vendor_id === undefined) {
    return null;
  }

  const open = () => {
    onClose?.();
    go('Common', 'VendorDetails', {
      vendor_id,
      DesignType: item.DesignType || VendorDesign.MENU,
      category_id: item.category_id ?? item.product_category,
      fromDeals: true,
      item,
      infinite_scroll_disabled: item.infinite_scroll_disabled ?? false,
      fromDealsListing: true,
    });
  };
  return (
    <Pressable
      accessibilityRole="link"
      onPress={open}
      style={[styles.pill, {backgroundColor: theme.card}]}>
      <Picture source={item.vendor_logo || item.image} style={styles.logo} />
      <CustomText type="P2_BOLD" line={1} color={theme.text.primary} style={styles.name}>
        {item.vendor_name}
      </CustomText>
      <Icon
        name={isRTL() ? 'chevron-left' : 'chevron-right'}
        size={wp(16)}
        color={theme.text.secondary}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    maxWidth: '100%',
    padding: wp(4),
    paddingEnd: wp(10),
    borderRadius: 999,
  },
  logo: {width: wp(32), height: wp(32), borderRadius: wp(16)},
  name: {flexShrink: 1},
});

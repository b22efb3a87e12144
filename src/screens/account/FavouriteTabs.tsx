import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

export type FavouriteTab = 'vendors' | 'products';

type FavouriteTabsProps = {chosen: FavouriteTab; onChoose: (tab: FavouriteTab) => void};

export function FavouriteTabs({chosen, onChoose}: FavouriteTabsProps) {
  const text = useText();
  const renderTab = (tab: FavouriteTab, label: string) => (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={`${tab}_tab`}
      accessibilityHint="press to change tabs vendors/products"
      aria-selected={tab === chosen}
      onPress={() => {
        haptic('impactLight');
        onChoose(tab);
      }}
      style={[styles.tab, tab === chosen && styles.chosenTab]}>
      <CustomText
        type={tab === chosen ? 'P2_BOLD' : 'P2_MEDIUM'}
        color={tab === chosen ? colors.TextSelected : colors.TextUnselected}>
        {label}
      </CustomText>
    </Pressable>
  );
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {renderTab('vendors', text('vendor_title_for_Favourites_list', 'Shops'))}
      {renderTab('products', text('vendor_title_for_Products', 'Products'))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginTop: hp(12),
    marginHorizontal: wp(16),
    padding: wp(4),
    borderRadius: 100,
    backgroundColor: colors.border,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: hp(40),
    borderRadius: 100,
  },
  chosenTab: {backgroundColor: colors.white, ..._styles.shadow_bottom},
});

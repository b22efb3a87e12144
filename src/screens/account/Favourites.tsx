import {VendorCard} from '@brevant/design-system';
import {useState} from 'react';
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {EmptyScreen} from '@/components/EmptyScreen';
import TopNavbar from '@/components/headers/TopNavbar';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {FavouriteProduct} from './FavouriteProduct';
import {useFavourites} from './useFavourites';

type Tab = 'vendors' | 'products';

/** The customer's hearts, the latest first. */
export default function Favourites() {
  const text = useText();
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const placeholders = useAppSelector(state => state.splash.splashData.empty_placeholders);
  const {isLoading, vendors, products, ...actions} = useFavourites();
  const [tab, setTab] = useState<Tab>('vendors');
  const content = [styles.list, {paddingBottom: insets.bottom + hp(24)}];

  const renderTab = (name: Tab, label: string) => (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={`${name}_tab`}
      accessibilityHint="press to change tabs vendors/products"
      aria-selected={tab === name}
      onPress={() => {
        haptic('impactLight');
        setTab(name);
      }}
      style={[styles.tab, tab === name && styles.chosenTab]}>
      <CustomText
        type={tab === name ? 'P2_BOLD' : 'P2_MEDIUM'}
        color={tab === name ? colors.TextSelected : colors.TextUnselected}>
        {label}
      </CustomText>
    </Pressable>
  );
  const renderEmpty = (list: 'favorite_vendors' | 'favorite_products') => (
    <EmptyScreen
      placeholderObject={placeholders?.[list]}
      containerStyle={styles.empty}
      onPrimaryClicked={() => {
        haptic('impactLight');
        goBack();
      }}
    />
  );
  const renderVendor = (vendor: Vendor) =>
    vendor.name_english ? (
      <View style={styles.vendor}>
        <VendorCard
          type="compact"
          name={vendor.vendor_name}
          cuisines={vendor.slogan_tag_english}
          deliveryTime={vendor.eta_label}
          rating={vendor.rate ? String(vendor.rate) : undefined}
          image={{uri: vendor.image || vendor.logo}}
          logo={{uri: vendor.restaurant_icon || vendor.logo}}
          state={vendor.open === 1 ? 'default' : 'closed'}
          closedText={text('closed', 'Closed')}
          pro={vendor.is_pro_vendor}
          favorite
          arabic={isRTL()}
          onFavoritePress={() => void actions.removeVendor(vendor)}
          onPress={() => actions.openVendor(vendor)}
        />
      </View>
    ) : null;

  return (
    <View style={styles.page}>
      <TopNavbar isBackEnabled title={text('Favourites_for_navigation_header', 'Favourites')} />
      <View accessibilityRole="tablist" style={styles.tabs}>
        {renderTab('vendors', text('vendor_title_for_Favourites_list', 'Shops'))}
        {renderTab('products', text('vendor_title_for_Products', 'Products'))}
      </View>
      {isLoading && vendors.length + products.length === 0 ? (
        <View style={styles.list}>
          {Array.from({length: 5}, (_, index) => (
            <Bone
              key={index}
              width="100%"
              height={hp(124)}
              radius={normalize(20)}
              color={colors.white}
            />
          ))}
        </View>
      ) : tab === 'vendors' ? (
        <FlatList
          key="vendors"
          data={vendors}
          keyExtractor={({id}) => String(id)}
          renderItem={({item}) => renderVendor(item)}
          ListEmptyComponent={renderEmpty('favorite_vendors')}
          accessibilityLabel="Vendors_List_scroll"
          accessibilityHint="scroll to see items from Vendors"
          contentContainerStyle={content}
        />
      ) : (
        <FlatList
          key="products"
          data={products}
          numColumns={2}
          keyExtractor={({id}) => String(id)}
          renderItem={({item}) => (
            <FavouriteProduct
              product={item}
              onOpen={actions.openProduct}
              onRemove={product => void actions.removeProduct(product)}
            />
          )}
          ListEmptyComponent={renderEmpty('favorite_products')}
          accessibilityLabel="product_List_scroll"
          accessibilityHint="scroll to see items from products"
          columnWrapperStyle={styles.columns}
          contentContainerStyle={content}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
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
  list: {flexGrow: 1, gap: hp(12), padding: wp(16)},
  columns: {gap: wp(12)},
  vendor: {padding: wp(12), borderRadius: normalize(20), backgroundColor: colors.white},
  empty: {backgroundColor: colors.transparent},
});

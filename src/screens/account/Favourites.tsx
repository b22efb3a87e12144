import {useState} from 'react';
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {EmptyScreen} from '@/components/EmptyScreen';
import TopNavbar from '@/components/headers/TopNavbar';
import {LoadFailure} from '@/components/LoadStates';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {FavouriteProduct} from './FavouriteProduct';
import {FavouriteVendor, VendorBones} from './FavouriteVendor';
import {useFavourites} from './useFavourites';

type Tab = 'vendors' | 'products';

/** The customer's hearts, the latest first. */
export default function Favourites() {
  const text = useText();
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const placeholders = useAppSelector(state => state.splash.splashData.empty_placeholders);
  const {status, failure, retry, vendors, products, ...actions} = useFavourites();
  const [tab, setTab] = useState<Tab>('vendors');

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
  const isEmpty = (tab === 'vendors' ? vendors : products).length === 0;
  const renderList = () => {
    if (isEmpty && status === 'loading') {
      return (
        <View style={styles.list}>
          {[1, 2, 3, 4, 5].map(bones => (
            <VendorBones key={bones} />
          ))}
        </View>
      );
    }
    if (isEmpty && status === 'failed') {
      return <LoadFailure message={failure} onRetry={retry} />;
    }
    if (isEmpty) {
      return (
        <EmptyScreen
          placeholderObject={placeholders?.[`favorite_${tab}`]}
          onPrimaryClicked={() => {
            haptic('impactLight');
            goBack();
          }}
        />
      );
    }
    const content = [styles.list, {paddingBottom: insets.bottom + hp(24)}];
    return tab === 'vendors' ? (
      <FlatList
        key="vendors"
        data={vendors}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <FavouriteVendor
            vendor={item}
            onOpen={actions.openVendor}
            onRemove={actions.removeVendor}
          />
        )}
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
            onRemove={actions.removeProduct}
          />
        )}
        accessibilityLabel="product_List_scroll"
        accessibilityHint="scroll to see items from products"
        columnWrapperStyle={styles.columns}
        contentContainerStyle={content}
      />
    );
  };

  return (
    <View style={[styles.page, isEmpty && status === 'ready' && styles.blank]}>
      <TopNavbar isBackEnabled title={text('Favourites_for_navigation_header', 'Favourites')} />
      <View accessibilityRole="tablist" style={styles.tabs}>
        {renderTab('vendors', text('vendor_title_for_Favourites_list', 'Shops'))}
        {renderTab('products', text('vendor_title_for_Products', 'Products'))}
      </View>
      {renderList()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  blank: {backgroundColor: colors.white},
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
});

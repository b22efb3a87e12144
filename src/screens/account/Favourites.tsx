import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EmptyScreen} from '@/components/EmptyScreen';
import TopNavbar from '@/components/headers/TopNavbar';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {ProductListItem} from '@/shop/cart/ProductListItem';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {type FavouriteTab, FavouriteTabs} from './FavouriteTabs';
import {FavouriteVendor, VendorBones} from './FavouriteVendor';
import {useFavourites} from './useFavourites';

/** Favourite vendors and products. The lists of the last visit show while the new ones load. */
export default function Favourites() {
  const text = useText();
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const placeholders = useAppSelector(state => state.splash.splashData.empty_placeholders);
  const {status, failure, retry, vendors, products, ...actions} = useFavourites();
  const [tab, setTab] = useState<FavouriteTab>('vendors');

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
    const content = {padding: wp(16), paddingBottom: insets.bottom + hp(24)};
    return tab === 'vendors' ? (
      <List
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
        gap={hp(12)}
        contentContainerStyle={content}
      />
    ) : (
      <List
        key="products"
        data={products}
        numColumns={2}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <ProductListItem
            favourite
            RowItem={item}
            callDetails={actions.openProduct}
            favouriteAction={actions.removeProduct}
          />
        )}
        accessibilityLabel="product_List_scroll"
        accessibilityHint="scroll to see items from products"
        columnGap={wp(12)}
        gap={hp(12)}
        contentContainerStyle={content}
      />
    );
  };

  return (
    <View style={[styles.page, isEmpty && status === 'ready' && styles.blank]}>
      <TopNavbar isBackEnabled title={text('Favourites_for_navigation_header', 'Favourites')} />
      <FavouriteTabs chosen={tab} onChoose={setTab} />
      {renderList()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  blank: {backgroundColor: colors.white},
  list: {flexGrow: 1, gap: hp(12), padding: wp(16)},
});

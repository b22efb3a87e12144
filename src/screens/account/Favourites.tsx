import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {LoadFailure} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {RetryRow} from '@/components/RetryRow';
import {useRowGuard} from '@/components/secondPress';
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
  const placeholders = useAppSelector(state => state.splash.splashData.empty_placeholders);
  const {status, failure, retry, vendors, products, ...actions} = useFavourites();
  const [tab, setTab] = useState<FavouriteTab>('vendors');

  const isEmpty = (tab === 'vendors' ? vendors : products).length === 0;
  useRowGuard(vendors.length + products.length);
  const renderList = () => {
    if (isEmpty && status === 'loading') {
      return (
        <View style={styles.bones}>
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
    const header = status === 'failed' ? <RetryRow failure={failure} retry={retry} /> : undefined;
    return tab === 'vendors' ? (
      <PageList
        key="vendors"
        data={vendors}
        ListHeaderComponent={header}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => (
          <FavouriteVendor
            vendor={item}
            onOpen={actions.openVendor}
            onRemove={actions.removeVendor}
          />
        )}
        testID="Vendors_List_scroll"
      />
    ) : (
      <PageList
        key="products"
        data={products}
        ListHeaderComponent={header}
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
        testID="product_List_scroll"
        columnGap={wp(12)}
      />
    );
  };

  return (
    <Page
      title={text('Favourites_for_navigation_header', 'Favourites')}
      underBar={<FavouriteTabs chosen={tab} onChoose={setTab} />}
      isWhite={isEmpty && status === 'ready'}>
      {renderList()}
    </Page>
  );
}

const styles = StyleSheet.create({bones: {gap: hp(12), padding: wp(16)}});

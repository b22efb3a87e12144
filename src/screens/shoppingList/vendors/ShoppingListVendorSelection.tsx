import {SearchField, semanticSpacing} from '@brevant/design-system';
import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {CardBones} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {ShoppingListParams} from '@/navigation/verticalParams';
import {EmptyLine, useBottomRoom} from '@/screens/shoppingList/pieces/frame';
import {UntilListsCome} from '@/screens/shoppingList/pieces/UntilListsCome';
import {useShoppingListContext} from '@/screens/shoppingList/ShoppingListContext';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectAllVendorChips} from '@/store/shoppingList/selectors';
import {searchable} from '@/utils/searchable';

import {VendorSelectionRow} from './VendorSelectionRow';

const {layout} = semanticSpacing;

/** Asks whose products a new list is to hold, and then goes on with the `method` chosen before. */
export default function ShoppingListVendorSelection() {
  const {params} = useRoute<RouteProp<ShoppingListParams, 'ShoppingListVendorSelection'>>();
  const text = useText();
  const navigation = useNavigation();
  const paddingBottom = useBottomRoom();
  const {setVendorId} = useShoppingListContext();
  const vendors = useAppSelector(selectAllVendorChips);
  const [search, setSearch] = useState('');
  const wanted = searchable(search);
  const found = vendors.filter(({name}) => searchable(name).includes(wanted));

  function choose(vendor_id: number) {
    AnalyticService.recordEvent('shopping_list_vendor_selected', null, {vendor_id});
    setVendorId(vendor_id);
    navigation.navigate('ShoppingListLanding');
    params?.method?.(vendor_id);
  }

  const nobody = <EmptyLine>{text('no_vendors_found', 'No vendors found')}</EmptyLine>;
  return (
    <Page
      isWhite
      title={text('choose_your_vendor', 'Choose your vendor')}
      underBar={
        vendors.length > 0 && (
          <SearchField
            arabic={isRTL()}
            placeholder={text('search_for_a_vendor', 'Search for a vendor')}
            value={search}
            onChangeText={setSearch}
            style={styles.search}
          />
        )
      }>
      {vendors.length === 0 ? (
        <UntilListsCome bones={<CardBones />}>{nobody}</UntilListsCome>
      ) : (
        <List
          data={found}
          estimatedItemSize={68}
          keyExtractor={({id}) => String(id)}
          contentContainerStyle={{paddingBottom}}
          ListEmptyComponent={nobody}
          renderItem={({item: {id, name, logo}, index}) => (
            <VendorSelectionRow
              name={name}
              logo={logo}
              separator={index < found.length - 1}
              onPress={() => choose(id)}
            />
          )}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({search: {marginHorizontal: layout.m, marginVertical: layout.xs}});

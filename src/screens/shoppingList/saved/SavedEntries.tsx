import {ButtonPrimary} from '@brevant/design-system';
import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {Reveal} from '@/components/Reveal';
import {useRowGuard} from '@/components/secondPress';
import {isRTL} from '@/device/direction';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {ShoppingList, ShoppingListEntry} from '@/records/shoppingList';
import {ChipRow} from '@/screens/shoppingList/pieces/ChipRow';
import {Dock, EmptyLine, useBottomRoom} from '@/screens/shoppingList/pieces/frame';
import {useListVendor} from '@/screens/shoppingList/useListVendor';
import {reportError} from '@/services/reportError';
import {ProgressCart} from '@/shop/cart/ProgressCart';

import {EntryRow, ROW_HEIGHT, RowGap} from './EntryRow';
import {ListHeader} from './ListHeader';
import {useAddItems} from './useAddItems';

/** For the main button, and the cart button above it. */
const DOCK_ROOM = 80 + 64;

type Props = {
  list: ShoppingList;
  vendorId?: number;
  isOwn: boolean;
  isEditing: boolean;
  removingId?: number;
  onEditingDone: () => void;
  onAddItem: () => void;
  onReplace: (entry: ShoppingListEntry) => void;
  onRemove: (entry: ShoppingListEntry) => void;
};

/** A loaded list: its products, and the button that buys them all. */
export function SavedEntries({list, vendorId, onEditingDone, onAddItem, ...row}: Props) {
  const text = useText();
  const go = useGo();
  useRowGuard(list.items.length);
  const seller = useListVendor(vendorId, list.items[0]?.product);
  const paddingBottom = useBottomRoom() + DOCK_ROOM + seller.stripRoom;
  const {onAddAllPress, isLoading} = useAddItems(list.id, seller.handleOnIncrement);
  const [chip, setChip] = useState<'all' | 'available' | 'unavailable'>('all');

  const products = seller.complete(list.items.map(({product}) => product));
  const all = list.items.map((entry, at) => ({...entry, product: products[at] ?? entry.product}));
  const groups = {
    all,
    available: all.filter(({unavailable}) => !unavailable),
    unavailable: all.filter(({unavailable}) => unavailable),
  };
  const isMixed = groups.available.length > 0 && groups.unavailable.length > 0;
  const chips = [
    {id: 'all', label: text('lists_all', 'All')},
    {id: 'available', label: text('lists_available', 'Available')},
    {id: 'unavailable', label: text('unavailable', 'Unavailable')},
  ] as const;

  function mainButton() {
    if (row.isEditing) {
      return {label: text('done', 'Done'), onPress: onEditingDone};
    }
    if (all.length === 0 && row.isOwn) {
      return {label: text('add_item_to_list', 'Add item to list'), onPress: onAddItem};
    }
    return {
      label: text('lists_add_all', 'Add all to basket'),
      disabled: groups.available.length === 0,
      loading: isLoading,
      onPress: () =>
        void onAddAllPress(all).catch((error: unknown) => reportError('Adding a list', error)),
    };
  }

  const openBasket = () => go('Common', 'Basket');
  return (
    <Reveal style={styles.fill}>
      <List
        data={isMixed ? groups[chip] : all}
        estimatedItemSize={ROW_HEIGHT}
        keyExtractor={({product}) => String(product.id)}
        contentContainerStyle={{paddingBottom}}
        ListHeaderComponent={
          <>
            <ListHeader list={list} />
            {isMixed && <ChipRow chips={chips} chosen={chip} onChoose={setChip} />}
          </>
        }
        ListEmptyComponent={
          <EmptyLine>{text('lists_empty', 'There is nothing on this list yet')}</EmptyLine>
        }
        renderItem={({item}) => (
          <>
            <RowGap />
            <EntryRow
              {...row}
              entry={item}
              onOpen={seller.handleOpenProductDetails}
              onAdd={product => void seller.handleOnIncrement(product)}
            />
          </>
        )}
      />
      <Dock cart={<ProgressCart overlay VendorDetails={seller.vendor} onPress={openBasket} />}>
        <ButtonPrimary fullWidth arabic={isRTL()} {...mainButton()} />
      </Dock>
    </Reveal>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});

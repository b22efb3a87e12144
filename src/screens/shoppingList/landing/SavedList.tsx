import {ButtonPrimary, Plus} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {List} from '@/components/List';
import {Reveal} from '@/components/Reveal';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {ShoppingList} from '@/records/shoppingList';
import {Dock, EmptyLine} from '@/screens/shoppingList/pieces/frame';
import {UntilListsCome} from '@/screens/shoppingList/pieces/UntilListsCome';
import {useShoppingListContext} from '@/screens/shoppingList/ShoppingListContext';
import {VendorSelection} from '@/screens/shoppingList/vendors/VendorSelection';

import {LIST_CONFIG, SavedListItem, SavedListItemSkeleton} from './SavedListItem';

const {gap, padding, numColumns} = LIST_CONFIG;
const DOCK_HEIGHT = 60;

type Props = {
  lists: ShoppingList[];
  newListLabel?: string;
  onNewListPress: () => void;
  onListPress: (list: ShoppingList) => void;
};

function NoLists() {
  const text = useText();
  const bones = (
    <View style={styles.bones}>
      {[1, 2, 3, 4].map(place => (
        <SavedListItemSkeleton key={place} />
      ))}
    </View>
  );
  return (
    <UntilListsCome bones={bones}>
      <Reveal>
        <EmptyLine>
          {text(
            'no_shopping_list',
            'You don’t have any shopping lists yet. \nStart by creating a new list to organize your shopping!',
          )}
        </EmptyLine>
      </Reveal>
    </UntilListsCome>
  );
}

/** The grid of the customer's lists. */
export function SavedList({lists, newListLabel = 'New shopping list', ...props}: Props) {
  const {hideVendorSelection} = useShoppingListContext();
  const paddingBottom = useSafeAreaInsets().bottom + padding + DOCK_HEIGHT + gap;
  return (
    <Reveal style={styles.fill}>
      {!hideVendorSelection && <VendorSelection />}
      <List
        data={lists}
        numColumns={numColumns}
        gap={gap}
        estimatedItemSize={230}
        keyExtractor={(_, index) => `row-${index}`}
        contentContainerStyle={[styles.grid, {paddingBottom}]}
        ListEmptyComponent={<NoLists />}
        renderItem={({item}) => <SavedListItem {...item} onPress={() => props.onListPress(item)} />}
      />
      <Dock>
        <ButtonPrimary
          fullWidth
          arabic={isRTL()}
          leftIcon={<Plus />}
          label={newListLabel}
          onPress={props.onNewListPress}
        />
      </Dock>
    </Reveal>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  grid: {paddingHorizontal: padding, paddingTop: gap / 2},
  bones: {flexDirection: 'row', flexWrap: 'wrap', gap},
});

import {
  ButtonIconSecondary,
  ButtonSecondary,
  Divider,
  semanticSpacing,
  typography,
} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {TokenText} from '@/components/TokenText';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {ShoppingListEntry} from '@/records/shoppingList';
import {ProductCardWithCounter} from '@/shop/productCard/ProductCardWithCounter';

const {component, layout, section} = semanticSpacing;
export const ROW_HEIGHT = 120;

export const RowGap = () => (
  <View style={styles.gap}>
    <Divider />
  </View>
);

type Props = {
  entry: ShoppingListEntry;
  /** The customer may change the list: it is not one that was shared with them. */
  isOwn: boolean;
  isEditing: boolean;
  /** The product that is being removed. Meanwhile no entry can be changed. */
  removingId?: number;
  onOpen: (product: Product) => void;
  onAdd: (product: Product) => void;
  onReplace: (entry: ShoppingListEntry) => void;
  onRemove: (entry: ShoppingListEntry) => void;
};

/** A product of a saved list. What is unavailable can be replaced or removed at any time. */
export function EntryRow({entry, isOwn, isEditing, removingId, ...actions}: Props) {
  const text = useText();
  const {product, unavailable} = entry;
  const canChange = isOwn && (isEditing || unavailable);
  const isWaiting = removingId !== undefined;
  return (
    <View style={styles.row}>
      <ProductCardWithCounter
        useDefaultTheme
        item={product}
        columns={1}
        height={ROW_HEIGHT}
        onPress={actions.onOpen}
        onAddToCart={unavailable || isEditing ? undefined : actions.onAdd}
        style={unavailable && styles.faded}
      />
      {(canChange || unavailable) && (
        <View style={styles.actions}>
          <TokenText type={typography.bodyS.medium} color="text/error" style={styles.state}>
            {unavailable ? text('unavailable', 'Unavailable') : ''}
          </TokenText>
          {canChange && (
            <>
              <ButtonSecondary
                size="sm"
                arabic={isRTL()}
                label={text('lists_replace', 'Replace')}
                disabled={isWaiting}
                onPress={() => actions.onReplace(entry)}
              />
              <ButtonIconSecondary
                size="sm"
                icon={<Icon name="delete-bin-line" />}
                accessibilityLabel={`${text('remove', 'Remove')}, ${product.name_english}`}
                disabled={isWaiting}
                loading={removingId === product.id}
                onPress={() => actions.onRemove(entry)}
              />
            </>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  gap: {marginVertical: section.s},
  row: {gap: component.xs, paddingHorizontal: layout.m},
  faded: {opacity: 0.5},
  actions: {flexDirection: 'row', alignItems: 'center', gap: component.xs},
  state: {flex: 1},
});

import {Pressable, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {STAYS_ON_SUBMIT} from '@/components/CustomTextInput';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {Icon} from '@/components/Icon';
import {useRowGuard} from '@/components/secondPress';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import type {ListItem} from './useShoppingRequest';

type Props = {
  items: ListItem[];
  onChange: (items: ListItem[]) => void;
  /** What is being typed. */
  draft: string;
  onChangeDraft: (draft: string) => void;
};

export function ItemList({items, onChange, draft, onChangeDraft}: Props) {
  const text = useText();
  const label = text('buy_for_me_item', 'Fresh milk, 2 litres');
  useRowGuard(items.length);
  function add() {
    const item_desc = draft.trim();
    if (item_desc) {
      haptic('impactLight');
      onChange([...items, {item_desc, quantity: 1}]);
      onChangeDraft('');
    }
  }
  const changeAt = (position: number, quantity: number) =>
    onChange(
      quantity < 1
        ? items.filter((_, index) => index !== position)
        : items.map((item, index) => (index === position ? {...item, quantity} : item)),
    );
  return (
    <>
      {items.map((item, index) => (
        <ItemRow key={index} item={item} onCount={quantity => changeAt(index, quantity)} />
      ))}
      <View style={styles.row}>
        <View style={styles.fill}>
          <Form onSubmit={add}>
            <Input label={label} value={draft} {...STAYS_ON_SUBMIT} onChangeText={onChangeDraft} />
          </Form>
        </View>
        <CircleButtonV2
          size="large"
          iconName="add"
          accessibilityLabel={text('buy_for_me_add', 'Add to the list')}
          disabled={!draft.trim()}
          onPress={add}
        />
      </View>
    </>
  );
}

type RowProps = {item: ListItem; onCount: (quantity: number) => void};

/** Minus turns into a bin at the last piece. */
function ItemRow({item: {item_desc, quantity}, onCount}: RowProps) {
  const text = useText();
  const button = (icon: string, label: string, next: number) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}: ${item_desc}`}
      hitSlop={6}
      style={styles.button}
      onPress={() => {
        haptic('impactLight');
        onCount(next);
      }}>
      <Icon name={icon} size={wp(18)} color={colors.TextSelected} />
    </Pressable>
  );
  return (
    <View style={styles.row}>
      <CustomText type="P1_MEDIUM" line={2} color={colors.TextSelected} style={styles.fill}>
        {item_desc}
      </CustomText>
      <View style={styles.counter}>
        {quantity < 2
          ? button('delete-bin', text('cart_remove', 'Remove'), 0)
          : button('subtract', text('cart_one_less', 'One less'), quantity - 1)}
        <CustomText type="P2_BOLD" textAlign="center" style={styles.count}>
          {String(quantity)}
        </CustomText>
        {button('add', text('cart_one_more', 'One more'), quantity + 1)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  fill: {flex: 1},
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: wp(18),
    backgroundColor: colors.background,
  },
  button: {alignItems: 'center', justifyContent: 'center', width: wp(36), height: wp(36)},
  count: {minWidth: wp(20)},
});

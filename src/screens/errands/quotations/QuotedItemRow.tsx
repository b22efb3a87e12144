import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {CheckBox} from '@/components/form/CheckBox';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {arabicLine} from '@/i18n/bidi';
import type {QuotedItem} from '@/records/errand';
import {wp} from '@/utils/sizing';

import {priceByUnits} from './quotationTotal';

type Props = {
  item: QuotedItem;
  isChosen: boolean;
  /** The choice is being priced. */
  isLocked: boolean;
  onToggle: () => void;
  onShow: () => void;
};

export function QuotedItemRow({item, isChosen, isLocked, onToggle, onShow}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {item_name, item_image, quantity} = item;
  const price = priceByUnits(item) ?? item.total_price;
  const cost = price !== undefined && currency(price, {codeLast: true});
  const name = arabicLine(quantity ? `${quantity} x ${item_name}` : item_name);
  const press = (action: () => void) => () => {
    haptic('impactLight');
    action();
  };
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${text('quotation_enlarge', 'Look at')} ${item_name}`}
        onPress={press(onShow)}>
        <Picture source={item_image} style={styles.picture} />
        <View style={styles.zoom}>
          <Icon name="expand" size={wp(12)} color={colors.TextSelected} />
        </View>
      </Pressable>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={[name, cost].filter(Boolean).join(', ')}
        aria-checked={isChosen}
        disabled={isLocked}
        onPress={press(onToggle)}
        style={({pressed}) => [styles.choice, pressed && styles.pressed]}>
        <View style={styles.texts}>
          <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
            {name}
          </CustomText>
          {cost && (
            <CustomText type="P2" color={colors.TextUnselected}>
              {cost}
            </CustomText>
          )}
        </View>
        <CheckBox variant="primary" isChecked={isChosen} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  picture: {width: wp(56), height: wp(56), borderRadius: wp(16)},
  zoom: {
    position: 'absolute',
    end: 4,
    bottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(20),
    height: wp(20),
    borderRadius: wp(10),
    backgroundColor: colors.white,
  },
  choice: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(56)},
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 2},
});

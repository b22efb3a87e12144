import {Pressable, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {CheckBox} from '@/components/form/CheckBox';
import {Radio} from '@/components/form/Radio';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {Option} from '@/records/productDetails';
import {normalize, wp} from '@/utils/sizing';

export type OptionRowProps = {
  product: Option;
  max_selection?: number;
  isSelected: boolean;
  /** Only a stepper names a quantity. */
  onPress: (quantity?: number) => void;
};

/** What makes a tile or a row one control with a spoken name and state. */
function useChoice({product, isSelected, onPress}: OptionRowProps, isRadio: boolean) {
  const price = useCurrencyFormatter().currency(product.price);
  const control = {
    role: isRadio ? 'radio' : 'checkbox',
    'aria-checked': isSelected,
    'aria-label': `${product.english_name}, ${price}`,
    onPress: () => onPress(),
  } as const;
  return {price, control, Mark: isRadio ? Radio : CheckBox};
}

function OptionItemD1(props: OptionRowProps) {
  const {product, isSelected, max_selection} = props;
  const {theme, isPrime} = useVerticalTheme();
  const {price, control, Mark} = useChoice(props, max_selection === 1);
  const backgroundColor = isSelected ? colors.productPopup.selectionColor : theme.card;
  return (
    <Pressable {...control} style={[styles.tile, {backgroundColor}]}>
      <CustomText type="P2_BOLD" line={3} color={isSelected ? colors.white : theme.text.primary}>
        {product.english_name}
      </CustomText>
      <View style={styles.tileFoot}>
        <CustomText
          type="P3_MEDIUM"
          line={1}
          color={isSelected ? colors.white : theme.text.secondary}
          style={styles.fill}>
          {price}
        </CustomText>
        <Mark isChecked={isSelected} variant={isPrime ? 'prime' : 'transparent'} />
      </View>
    </Pressable>
  );
}

function MarkedRow({isRadio, ...props}: OptionRowProps & {isRadio: boolean}) {
  const {product, isSelected} = props;
  const {theme, isPrime} = useVerticalTheme();
  const {price, control, Mark} = useChoice(props, isRadio);
  return (
    <Pressable {...control} style={styles.row}>
      <CustomText type="P2_MEDIUM" line={2} color={theme.text.primary} style={styles.fill}>
        {product.english_name}
      </CustomText>
      <CustomText type="P2" color={isSelected ? theme.text.primary : theme.text.secondary}>
        {price}
      </CustomText>
      <View style={isPrime && [styles.ring, {borderRadius: isRadio ? 999 : normalize(9)}]}>
        <Mark isChecked={isSelected} variant={isPrime ? 'prime' : 'primary'} />
      </View>
    </Pressable>
  );
}

function StepperRow({product, isSelected, onPress}: OptionRowProps) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {theme, isPrime} = useVerticalTheme();
  const {english_name, price, quantity = 0} = product;
  const look = {size: 'medium', rounded: false, variant: isPrime ? 'prime' : 'secondary'} as const;
  const stepTo = (next: number) => {
    if (next >= 0) {
      haptic('impactMedium');
    }
    onPress(Math.max(0, next));
  };
  return (
    <View style={styles.row}>
      <View style={styles.fill}>
        <CustomText type="P2_MEDIUM" line={2} color={theme.text.primary}>
          {english_name}
        </CustomText>
        <CustomText type="P3" color={isSelected ? theme.text.primary : theme.text.secondary}>
          {currency(price)}
        </CustomText>
      </View>
      {(isSelected || quantity > 0) && (
        <>
          <CircleButtonV2
            {...look}
            iconName="subtract-fill"
            accessibilityLabel={`${text('product_one_less', 'One less')}: ${english_name}`}
            onPress={() => stepTo(quantity - 1)}
          />
          <CustomText
            type="P1_BOLD"
            textAlign="center"
            color={theme.text.primary}
            aria-live="polite"
            style={styles.count}>
            {quantity}
          </CustomText>
        </>
      )}
      <CircleButtonV2
        {...look}
        iconName="add-line"
        accessibilityLabel={`${text('product_one_more', 'One more')}: ${english_name}`}
        onPress={() => stepTo(quantity + 1)}
      />
    </View>
  );
}

export const DesignType1 = OptionItemD1;
export const DesignType2 = (props: OptionRowProps) => <MarkedRow {...props} isRadio />;
export const DesignType3 = (props: OptionRowProps) => <MarkedRow {...props} isRadio={false} />;
export const DesignType4 = StepperRow;

const styles = StyleSheet.create({
  fill: {flex: 1},
  tile: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: wp(4),
    minHeight: wp(92),
    padding: wp(10),
    borderRadius: normalize(16),
  },
  tileFoot: {flexDirection: 'row', alignItems: 'center', gap: wp(2)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: wp(56),
    paddingVertical: wp(8),
  },
  // On the dark page an empty mark has the page's own colour.
  ring: {borderWidth: 1, borderColor: colors.app.prime.text.secondary},
  count: {minWidth: wp(16)},
});

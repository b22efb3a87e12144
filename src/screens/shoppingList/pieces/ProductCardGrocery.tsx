import {
  semanticCornerRadius,
  semanticSize,
  semanticSpacing,
  typography,
} from '@brevant/design-system';
import {useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Bone} from '@/components/Bone';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {chosen} from '@/device/chosen';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useAppSelector} from '@/store/hooks';
import {selectSelectionById} from '@/store/shoppingList/selectors';

import {PickButton} from './PickButton';

export const CARD_WIDTH = semanticSize.image.xl;
const RADIUS = semanticCornerRadius.container.l;
const INSET = semanticSpacing.component['2xs'];

type Props = {
  id: number;
  name: string;
  price: number;
  originalPrice?: number;
  image?: string;
  /** The product is on the open saved list already. */
  disabled?: boolean;
  onSelectPress: () => void;
  onDeselectPress: () => void;
  /** Without it a press on the card toggles too. */
  onProductPress?: () => void;
  addLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** A product that can be picked for a list. */
export function ProductCardGrocery(props: Props) {
  const {id, name, price, originalPrice, image, disabled, addLabel = 'Add to basket'} = props;
  const {colors} = useDesignSystem();
  const {currency, withoutCurrency} = useCurrencyFormatter();
  const isSelected = useAppSelector(state => Boolean(selectSelectionById(state, id)));
  const [isPressed, setPressed] = useState(false);
  const toggle = isSelected ? props.onDeselectPress : props.onSelectPress;

  return (
    <View style={[styles.card, {opacity: disabled ? 0.75 : isPressed ? 0.85 : 1}, props.style]}>
      {/* A button may not lie in a button, so this one lies behind the whole card. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        {...chosen(isSelected)}
        disabled={disabled}
        onPress={props.onProductPress ?? toggle}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        style={StyleSheet.absoluteFill}
      />
      <View pointerEvents="box-none">
        <View
          pointerEvents="none"
          style={[styles.cover, {backgroundColor: colors['surface/secondary']}]}>
          {image ? <Picture source={image} style={StyleSheet.absoluteFill} /> : null}
          <View style={[styles.veil, {backgroundColor: colors['overlay/xs-inverse-constant']}]} />
        </View>
        <View style={styles.toggle}>
          <PickButton
            state={disabled ? 'listed' : isSelected ? 'picked' : 'open'}
            label={`${addLabel}, ${name}`}
            onPress={toggle}
          />
        </View>
      </View>
      <View pointerEvents="none" style={styles.texts}>
        <View style={styles.prices}>
          <TokenText type={typography.bodyS.bold} numberOfLines={1}>
            {currency(price)}
          </TokenText>
          {originalPrice ? (
            <TokenText type={typography.special.strikethrough} color="text/secondary">
              {withoutCurrency(originalPrice)}
            </TokenText>
          ) : null}
        </View>
        <TokenText type={typography.bodyS.medium} numberOfLines={2}>
          {name}
        </TokenText>
      </View>
    </View>
  );
}

export function ProductCardGrocerySkeleton() {
  const color = useDesignSystem().colors['surface/secondary'];
  return (
    <View style={styles.card}>
      <Bone width={CARD_WIDTH} height={CARD_WIDTH} radius={RADIUS} color={color} />
      <View style={styles.texts}>
        <Bone width="50%" height={14} color={color} />
        <Bone width="80%" height={12} color={color} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {width: CARD_WIDTH, gap: semanticSpacing.component.xs},
  cover: {aspectRatio: 1, borderRadius: RADIUS, overflow: 'hidden'},
  veil: {flex: 1},
  toggle: {position: 'absolute', bottom: INSET, end: INSET},
  texts: {gap: INSET, paddingHorizontal: INSET},
  // Both are equally high; a phone forgets the margins of what it centres in a row that wraps.
  prices: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: INSET},
});

/*
 * Draws one vendor's unavailable lines as a card: logo, name and reason on top, then a row for
 * each product. `missingRowOf` first flattens a cart line into a `MissingRow`, and that same row
 * goes back to the parent through the callbacks. The card holds no state, so a deleted row goes
 * away only when the parent passes a shorter list.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {hp, normalize, wp} from '@/utils/sizing';

import {SimilarButton} from './SimilarButton';

/** An unavailable line as a plain product: without its choices, so that its page adds and does not edit. */
export const missingRowOf = (line: CartProduct) => ({
  id: line.product_id,
  product_id: line.product_id,
  product_img_v2: line.product_img,
  name_english: line.name,
  description_english: line.description_english,
  product_price: line.product_price,
  promotion_price: line.promotion_price,
  has_promotion: line.has_promotion,
  quantity: line.quantity,
  name_ar: line.name_ar,
  vendor_id: line.vendor_id,
  vendor_name: line.vendor_name,
  platform_id: line.platform_id,
});
/**
 * Taken from the mapper's result, so a field added to `missingRowOf` is in the type at once.
 */
export type MissingRow = ReturnType<typeof missingRowOf>;

type Props = {
  /**
   * `items` must have been through `missingRowOf`: the card reads `product_img_v2` and
   * `name_english`, which the mapper fills from `product_img` and `name`.
   */
  item: {vendor_name: string; vendor_logo?: string; items: MissingRow[]};
  /** Why they cannot be ordered. */
  description: string;
  onItemPress: (row: MissingRow) => void;
  /**
   * Gets the product's id, since `missingRowOf` puts `product_id` into `id`. The basket is not
   * passed, so the parent has to know which one this card stands for.
   */
  onDeleteItem: (id: number) => void;
  onCallSimilar: (row: MissingRow) => void;
};

/** The lines of one basket that are unavailable for one reason. */
export function MissingItemCard({
  item,
  description,
  onItemPress,
  onDeleteItem,
  onCallSimilar,
}: Props) {
  const text = useText();
  // The key joins id and index because two lines may hold the same product with different choices:
  // product 7 twice gives "7 0" and "7 1". Delete and Similar stand beside the `Pressable`, not in
  // it, so that tapping them does not open the product too. Their labels carry the product's name
  // to tell the rows apart for a screen reader.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Picture source={item.vendor_logo} style={styles.logo} />
        <View style={styles.fill}>
          <CustomText type="P1_BOLD" line={1} color={colors.TextSelected}>
            {item.vendor_name}
          </CustomText>
          <CustomText type="P3_MEDIUM" color={colors.danger}>
            {description}
          </CustomText>
        </View>
      </View>
      {item.items.map((row, index) => (
        <View key={`${row.id} ${index}`} style={styles.row}>
          <Pressable
            accessibilityRole="button"
            onPress={() => onItemPress(row)}
            style={[styles.row, styles.fill]}>
            <Picture source={row.product_img_v2} style={styles.picture} />
            <View style={styles.fill}>
              <CustomText type="P2_MEDIUM" line={1} color={colors.TextSelected}>
                {row.name_english}
              </CustomText>
              {row.description_english ? (
                <CustomText type="P3" line={1} color={colors.TextUnselected}>
                  {row.description_english}
                </CustomText>
              ) : null}
            </View>
          </Pressable>
          <CircleButtonV2
            variant="error"
            size="small"
            iconName="delete-bin-line"
            accessibilityLabel={`${text('delete', 'Delete')}: ${row.name_english}`}
            onPress={() => onDeleteItem(row.id)}
          />
          <SimilarButton name={row.name_english} onPress={() => onCallSimilar(row)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: hp(12),
    padding: wp(12),
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: normalize(20),
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  fill: {flex: 1},
  logo: {width: wp(40), height: wp(40), borderRadius: wp(20), backgroundColor: colors.background},
  picture: {
    width: wp(52),
    height: wp(52),
    borderRadius: normalize(12),
    backgroundColor: colors.background,
  },
});

import {Fragment, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import type {OrderedProduct} from '@/records/orderTrack';
import {wp} from '@/utils/sizing';

import {RowsOfAdons, RowsOfOptions, RowsOfRemoves} from './itemRows';

function Choices({product: {options, addons, removes}}: {product: OrderedProduct}) {
  const text = useText();
  return (
    <View>
      {options.map((group, index) => (
        <RowsOfOptions key={index} RowItem={group} />
      ))}
      {addons.map((addon, index) => (
        <RowsOfAdons key={index} RowItem={addon} />
      ))}
      {removes.length > 0 && (
        <CustomText type="P3_MEDIUM" color={colors.TextSelected}>
          {`${text('track_without', 'Without')} `}
          {removes.map((removed, index) => (
            <Fragment key={index}>
              {index > 0 && '· '}
              <RowsOfRemoves RowItem={removed} />
            </Fragment>
          ))}
        </CustomText>
      )}
    </View>
  );
}

const Strip = ({icon, children}: {icon: string; children?: string}) =>
  children ? (
    <View style={[styles.row, styles.strip]}>
      <Icon name={icon} size={16} color={colors.TextSelected} />
      <CustomText selectable type="P3" style={styles.words}>
        {children}
      </CustomText>
    </View>
  ) : null;

/** One line of the order; its choices unfold. */
export function OrderProduct({product}: {product: OrderedProduct}) {
  const {name_english, quantity, price, original_price, options, addons, removes} = product;
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const [isUnfolded, setUnfolded] = useState(false);
  const total = (ofOne: number) => currency(ofOne * quantity, {cents: true});

  return (
    <View style={styles.line}>
      <View style={[styles.row, styles.top]}>
        <Picture source={product.product_img} style={styles.picture} />
        <View style={[styles.words, styles.facts]}>
          <CustomText type="P2_BOLD" line={2} color={colors.TextSelected}>
            {name_english}
          </CustomText>
          <View style={[styles.row, styles.prices]}>
            <CustomText type="P3_BOLD" color={colors.primary} style={styles.count}>
              {leftToRight(`×${quantity}`)}
            </CustomText>
            {price !== undefined && <CustomText type="P2_MEDIUM">{total(price)}</CustomText>}
            {price !== undefined && original_price !== undefined && original_price > price && (
              <CustomText del type="P3" color={colors.TextUnselected}>
                {total(original_price)}
              </CustomText>
            )}
          </View>
          {options.length + addons.length + removes.length > 0 && (
            <Pressable
              accessibilityRole="button"
              aria-expanded={isUnfolded}
              hitSlop={10}
              onPress={() => setUnfolded(!isUnfolded)}
              style={styles.toggle}>
              <CustomText type="P3_MEDIUM" color={colors.TextUnselected}>
                {isUnfolded
                  ? text('track_hide_details', 'Hide details')
                  : text('track_show_details', 'Show details')}
              </CustomText>
              <Icon
                name={isUnfolded ? 'arrow-up-s' : 'arrow-down-s'}
                size={16}
                color={colors.TextUnselected}
              />
            </Pressable>
          )}
          {isUnfolded && <Choices product={product} />}
        </View>
      </View>
      {product.isEvoucher && (
        <Strip icon="coupon">
          {product.voucher_code || text('track_voucher_sent', 'The code is sent by email.')}
        </Strip>
      )}
      <Strip icon="pencil">{product.comments}</Strip>
      <Strip icon="information-line">{product.product_message}</Strip>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {gap: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  top: {alignItems: 'flex-start', gap: 12},
  prices: {flexWrap: 'wrap', rowGap: 0},
  words: {flex: 1},
  facts: {justifyContent: 'center', gap: 4, minHeight: wp(67)},
  picture: {
    width: wp(67),
    height: wp(67),
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.border,
    backgroundColor: colors.background,
  },
  count: {paddingHorizontal: 6, paddingVertical: 1, borderRadius: 6, backgroundColor: '#F4ECFD'},
  toggle: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2},
  strip: {paddingHorizontal: 12, paddingVertical: 8, borderRadius: 12, backgroundColor: '#FFF6E5'},
});

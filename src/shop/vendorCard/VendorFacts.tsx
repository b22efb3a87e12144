import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {formatMinutes, formatRating} from '@/i18n/measures';
import type {Vendor} from '@/records/vendor';
import {wp} from '@/utils/sizing';

export const MUTED = colors.app.pearls.text_tertiary;
export const STAR = '#F5A623';
const FREE = '#0B7A43';

type Props = {
  item: Vendor;
  /** The customer collects: the distance counts, not time and fee. */
  isTakeAway?: boolean;
  /** No room for the fee. */
  isShort?: boolean;
};

/** Rating, delivery time and fee in one line. */
export function VendorFacts({item, isTakeAway = false, isShort = false}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const rating = item.rate ?? item.rating;
  const minutes = item.eta ?? item.averageDeliveryTime;
  const time = item.eta_label || (minutes && formatMinutes(minutes, item.time_unit));
  const way = isTakeAway
    ? [!isShort && text('vendor_card_pick_up', 'Takeaway'), item.distance_label]
    : [time];
  const fee = isTakeAway || isShort ? undefined : item.delivery_charge;
  const said = way.filter(Boolean).join('  ·  ');

  return (
    <View style={styles.line}>
      {rating ? (
        <>
          <Icon name="star-fill" size={wp(14)} color={STAR} />
          <CustomText type="P3_BOLD">{formatRating(rating)}</CustomText>
        </>
      ) : null}
      <CustomText type="P3" color={MUTED} line={1} style={styles.shrinks}>
        {rating && said ? ` ·  ${said}` : said}
      </CustomText>
      {fee !== undefined && (
        <View style={[styles.line, styles.fee]}>
          <Icon name="e-bike" size={wp(15)} color={fee === 0 ? FREE : MUTED} />
          <CustomText type={fee === 0 ? 'P3_MEDIUM' : 'P3'} color={fee === 0 ? FREE : MUTED}>
            {fee === 0 ? text('vendor_card_free_delivery', 'Free') : currency(fee)}
          </CustomText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 3},
  fee: {marginStart: 5},
  shrinks: {flexShrink: 1},
});

import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatRating} from '@/i18n/measures';
import {formatCurrency} from '@/i18n/money';
import type {AssistantHotelOffer} from '@/records/assistantTravel';
import {normalize, wp} from '@/utils/sizing';

type Props = {item: AssistantHotelOffer; onPress: () => void};

export const CARD_WIDTH = wp(156);
const PADDING = wp(4);
const SIDE = CARD_WIDTH - 2 * PADDING;
const GOLD = '#F5A623';

function ratingOf({guest_rating, rating, stars, review_count, reviews_count}: AssistantHotelOffer) {
  const value = guest_rating || rating || stars;
  const count = review_count || reviews_count;
  const shown = count && count >= 1000 ? `${Math.round(count / 1000)}k+` : count;
  return value > 0 && [formatRating(value), shown ? `(${shown})` : ''].join(' ').trim();
}

/** A hotel in an answer of the assistant. */
export function MovaroAIHotelCard({item, onPress}: Props) {
  const text = useText();
  const {total_price, retail_price = 0, currency} = item.rate ?? {};
  const rating = ratingOf(item);
  const name = item.name.trim();
  const state = item.soldOut
    ? text('fully_booked', 'Fully Booked')
    : total_price !== undefined && formatCurrency(total_price, currency);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[name, state, rating].filter(Boolean).join(', ')}
      onPress={onPress}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}>
      <View style={styles.frame}>
        {item.image ? (
          <Picture source={item.image} style={[styles.picture, item.soldOut && styles.soldOut]} />
        ) : (
          <Icon name="hotel-bed-line" size={wp(40)} color={colors.TextUnselected} />
        )}
      </View>
      <View style={styles.facts}>
        {item.soldOut ? (
          <CustomText type="P2_BOLD" line={1} color={colors.danger}>
            {state}
          </CustomText>
        ) : (
          total_price !== undefined && (
            <View style={styles.row}>
              <CustomText type="P2_BOLD" line={1} color={colors.TextSelected}>
                {state}
              </CustomText>
              {retail_price > total_price && (
                <CustomText del type="P4" line={1} color={colors.TextUnselected}>
                  {formatCurrency(retail_price, currency)}
                </CustomText>
              )}
            </View>
          )
        )}
        <CustomText type="P3_BOLD" line={2} color={colors.TextSelected}>
          {name}
        </CustomText>
        {rating && (
          <View style={styles.row}>
            <Icon name="star-fill" size={wp(12)} color={GOLD} />
            <CustomText type="P3" line={1} color={colors.TextUnselected}>
              {rating}
            </CustomText>
          </View>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    padding: PADDING,
    borderRadius: normalize(20),
    backgroundColor: colors.white,
  },
  pressed: {opacity: 0.7},
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: normalize(16),
    backgroundColor: colors.background,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
  soldOut: {opacity: 0.5},
  facts: {gap: 4, padding: wp(8)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
});

import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {inOwnOrder} from '@/i18n/bidi';
import {formatRating} from '@/i18n/measures';
import {formatCurrency} from '@/i18n/money';
import type {Hotel} from '@/records/hotel';
import {wp} from '@/utils/sizing';

const GOLD = '#F5A623';

type StarsProps = {stars: number; slots?: number; size?: number};

/** The class of a hotel, so many of five stars; a part of a star counts as a whole one. */
export function StarRatingComponent({stars, slots = 5, size = wp(14)}: StarsProps) {
  const text = useText();
  const count = Math.min(Math.max(Math.ceil(stars), 0), 5);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={text('hotel_stars', 'Class: [COUNT] of 5 stars').replace(
        '[COUNT]',
        String(count),
      )}
      style={styles.stars}>
      {Array.from({length: slots}, (_, slot) => (
        <Icon key={slot} name="star-fill" size={size} color={slot < count ? GOLD : colors.border} />
      ))}
    </View>
  );
}

/** What guests say: the mark on its badge, a word, and how many they are. */
export function ReviewDetails({reviews}: {reviews: Hotel['reviews']}) {
  const {rating, title, description} = reviews ?? {};
  return rating || title || description ? (
    <View style={styles.review}>
      {rating ? (
        <View style={styles.mark}>
          <CustomText type="P3_BOLD" color={colors.white}>
            {formatRating(rating)}
          </CustomText>
        </View>
      ) : null}
      {title ? (
        <CustomText type="P3_BOLD" line={1} color={colors.TextSelected}>
          {title}
        </CustomText>
      ) : null}
      {description ? (
        <CustomText type="P3" line={1} color={colors.TextUnselected} style={styles.shrink}>
          {description}
        </CustomText>
      ) : null}
    </View>
  ) : null;
}

type AddressProps = Pick<Hotel, 'address' | 'distance'> & {
  /** On one line behind a pin, for cards. */
  mapView?: boolean;
};

export function HotelAddress({address, distance, mapView = false}: AddressProps) {
  return (
    <View style={styles.address}>
      {address ? (
        <View style={styles.place}>
          {mapView && <Icon name="map-pin-5-line" size={16} color={colors.TextUnselected} />}
          <CustomText
            type={mapView ? 'P3' : 'P2_MEDIUM'}
            line={mapView ? 1 : undefined}
            color={mapView ? colors.TextUnselected : colors.TextSelected}
            style={styles.shrink}>
            {address}
          </CustomText>
        </View>
      ) : null}
      {distance ? (
        <CustomText type="P3" line={mapView ? 1 : undefined} color={colors.TextUnselected}>
          {distance}
        </CustomText>
      ) : null}
    </View>
  );
}

/** What is off, and on which terms. The colours are the operator's. */
export function HotelOffer({offer}: {offer: Hotel['offers'][number]}) {
  const {label, title, description, text_color, background_color} = offer;
  return (
    <View style={[styles.offer, background_color && {backgroundColor: background_color}]}>
      <View style={styles.offerTitle}>
        {label?.text ? (
          <Tag
            label={inOwnOrder(label.text)}
            color={label.text_color}
            backgroundColor={label.background_color}
          />
        ) : null}
        {title ? (
          <CustomText type="P3_BOLD" color={text_color} style={styles.shrink}>
            {title}
          </CustomText>
        ) : null}
      </View>
      {description ? (
        <CustomText type="P3" color={text_color}>
          {description}
        </CustomText>
      ) : null}
    </View>
  );
}

type PriceProps = Pick<Hotel, 'rate' | 'soldOut'> & {
  /** What the price is for: "2 nights". */
  note?: string;
};

/** The price of the whole stay, and what it was before a discount. */
export function PriceDetails({rate, soldOut, note}: PriceProps) {
  const text = useText();
  if (soldOut) {
    return (
      <CustomText type="P1_BOLD" color={colors.danger}>
        {text('fully_booked', 'Fully Booked')}
      </CustomText>
    );
  }
  const {total_price, retail_price, currency} = rate ?? {};
  return total_price === undefined ? null : (
    <View style={styles.price}>
      {note ? (
        <CustomText type="P3" line={1} color={colors.TextUnselected} style={styles.note}>
          {note}
        </CustomText>
      ) : null}
      {retail_price !== undefined && retail_price > total_price && (
        <CustomText type="P3" del color={colors.TextUnselected}>
          {formatCurrency(retail_price, currency)}
        </CustomText>
      )}
      <CustomText type="H4" color={colors.TextSelected}>
        {formatCurrency(total_price, currency)}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  stars: {flexDirection: 'row', gap: 1},
  review: {flexDirection: 'row', alignItems: 'center', gap: wp(6)},
  mark: {
    paddingVertical: 2,
    paddingHorizontal: wp(6),
    borderRadius: wp(8),
    backgroundColor: colors.primary,
  },
  shrink: {flexShrink: 1},
  address: {gap: 2},
  place: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  offer: {gap: 4, padding: wp(10), borderRadius: wp(16), backgroundColor: colors.background},
  offerTitle: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: wp(8)},
  price: {flexDirection: 'row', alignItems: 'baseline', gap: wp(8)},
  note: {flexGrow: 1, flexShrink: 1},
});

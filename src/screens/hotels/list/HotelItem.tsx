import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatRating} from '@/i18n/measures';
import {formatCurrency} from '@/i18n/money';
import type {Hotel} from '@/records/hotel';
import {hp, normalize, wp} from '@/utils/sizing';

import {
  HotelAddress,
  HotelOffer,
  PriceDetails,
  ReviewDetails,
  StarRatingComponent,
} from './HotelFacts';

type Props = {
  item: Hotel;
  /** Shows the heart of a favourite, which takes it off the list. */
  fav_icon_needed?: boolean;
  onRemove?: (hotel: Hotel) => void;
  show_rate?: boolean;
  /** What the price is for: "2 nights". */
  note?: string;
  disabled?: boolean;
  /** Leaves out the price and the offers. */
  hideFooter?: boolean;
  onPress?: (hotel: Hotel) => void;
};

/** A hotel in the results, among the favourites and in a booking. */
export const HotelItem = memo(function HotelItem({
  item,
  fav_icon_needed = false,
  onRemove,
  show_rate = true,
  note,
  disabled = false,
  hideFooter = false,
  onPress,
}: Props) {
  const text = useText();
  const offers = hideFooter ? [] : item.offers;
  const {total_price, currency} = item.rate ?? {};
  const price = total_price === undefined ? undefined : formatCurrency(total_price, currency);
  const {rating, title} = item.reviews ?? {};
  const facts = [
    item.name,
    !hideFooter && show_rate && (item.soldOut ? text('fully_booked', 'Fully Booked') : price),
    rating ? formatRating(rating) : undefined,
    title,
    ...offers.flatMap(offer => [offer.label?.text, offer.title, offer.description]),
  ];
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={facts.filter(Boolean).join(text('hotel_comma', ', '))}
        disabled={disabled}
        onPress={() => onPress?.(item)}
        style={({pressed}) => pressed && styles.pressed}>
        <View style={[styles.frame, item.soldOut && styles.soldOut]}>
          <Picture source={item.image || item.images[0]?.full_size} style={styles.picture} />
        </View>
        <View style={styles.facts}>
          <StarRatingComponent stars={item.stars} />
          <CustomText type="P1_BOLD" line={2} color={colors.TextSelected}>
            {item.name}
          </CustomText>
          <ReviewDetails reviews={item.reviews} />
          <HotelAddress mapView address={item.address} distance={item.distance} />
          {offers.map((offer, index) => (
            <HotelOffer key={index} offer={offer} />
          ))}
          {!hideFooter && show_rate && (
            <View style={styles.footer}>
              <PriceDetails rate={item.rate} soldOut={item.soldOut} note={note} />
            </View>
          )}
        </View>
      </Pressable>
      {fav_icon_needed && (
        <CircleButtonV2
          shadow
          variant="default"
          iconName="heart-fill"
          iconColor={colors.favourite}
          accessibilityLabel={text('hotel_favourite_remove', 'Remove from favourites')}
          onPress={() => {
            haptic('impactLight');
            onRemove?.(item);
          }}
          style={styles.heart}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {borderRadius: normalize(24), backgroundColor: colors.white, overflow: 'hidden'},
  pressed: {opacity: 0.8},
  frame: {height: hp(150), backgroundColor: colors.border},
  soldOut: {opacity: 0.5},
  picture: {width: '100%', height: '100%'},
  facts: {gap: hp(6), padding: 16},
  footer: {
    marginTop: hp(4),
    paddingTop: hp(10),
    borderTopWidth: 1,
    borderTopColor: colors.background,
  },
  heart: {position: 'absolute', top: wp(12), end: wp(12)},
});

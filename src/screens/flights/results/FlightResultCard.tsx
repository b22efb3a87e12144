import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Tag, type TagTone} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import type {FlightOffer} from '@/records/flight';
import {LegRow} from '@/screens/flights/pieces/LegRow';
import type {TripType} from '@/store/flights/flightsSlice';
import {hp, normalize, wp} from '@/utils/sizing';

import type {BadgeType} from './shownFlights';

type Props = {
  flight: FlightOffer;
  tripType: TripType;
  badgeType: BadgeType | null;
  onPress: (flight: FlightOffer) => void;
};

const TONES: Record<BadgeType, TagTone> = {
  cheapest: 'success',
  fastest: 'warning',
  optimal: 'brand',
};

/** One offer: all its ways, and the price for everybody. */
export const FlightResultCard = memo(function FlightResultCard(props: Props) {
  const {flight, tripType, badgeType, onPress} = props;
  const text = useText();
  const {summary, itinerary} = flight;
  const badges = {
    cheapest: text('flights_cheapest', 'Cheapest'),
    fastest: text('flights_fastest', 'Fastest'),
    optimal: text('flights_optimal', 'Best choice'),
  };
  const airlines = new Set(itinerary.segments.map(({airline}) => airline.name).filter(Boolean));
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => {
        haptic('impactLight');
        onPress(flight);
      }}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}>
      {badgeType && <Tag label={badges[badgeType]} tone={TONES[badgeType]} />}
      {itinerary.segments.map((leg, index) => (
        <LegRow key={index} leg={leg} summary={summary} />
      ))}
      <View style={styles.foot}>
        <CustomText type="P3" line={2} color={colors.TextUnselected} style={styles.airlines}>
          {[...airlines].join(' + ')}
        </CustomText>
        <View style={styles.price}>
          <CustomText type="H4" line={1} color={colors.TextSelected}>
            {summary?.price
              ? formatCurrency(summary.price.amount, summary.price.currency)
              : text('flights_na', 'N/A')}
          </CustomText>
          {tripType === 'return' && (
            <CustomText type="P4" line={1} color={colors.TextUnselected}>
              {text('flights_both_ways', 'Both ways')}
            </CustomText>
          )}
        </View>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: hp(12),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  pressed: {opacity: 0.7},
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingTop: hp(12),
    borderTopWidth: 1,
    borderTopColor: colors.background,
  },
  airlines: {flex: 1},
  price: {alignItems: 'flex-end'},
});

import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Hotel} from '@/records/hotel';
import {
  HotelAddress,
  PriceDetails,
  ReviewDetails,
  StarRatingComponent,
} from '@/screens/hotels/list/HotelFacts';
import {hp, wp} from '@/utils/sizing';

type Props = {
  item: Hotel;
  index: number;
  /** The index of the last hotel. */
  end: number;
  /** False for one hotel alone. */
  swipeNeeded: boolean;
  onPress: (item: Hotel) => void;
  onClosePopup: () => void;
  onPrevious: (index: number) => void;
  onNext: (index: number) => void;
};

/** The chosen hotel of the map. */
export function MapViewHotelItem({item, index, end, swipeNeeded, onPress, ...on}: Props) {
  const text = useText();
  const step = (label: string, disabled: boolean, go: (index: number) => void) => (
    <ButtonV2
      flex
      variant="secondary"
      size="medium"
      disabled={disabled}
      onPress={() => {
        haptic('impactLight');
        go(index);
      }}>
      {label}
    </ButtonV2>
  );
  return (
    <View style={[styles.card, shadows.floating]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={item.name}
        onPress={() => onPress(item)}
        style={styles.hotel}>
        <Picture source={item.image || item.images[0]?.full_size} style={styles.picture} />
        <View style={styles.facts}>
          <StarRatingComponent stars={item.stars} size={wp(12)} />
          <CustomText type="P1_BOLD" line={1} color={colors.TextSelected} style={styles.name}>
            {item.name}
          </CustomText>
          <ReviewDetails reviews={item.reviews && {...item.reviews, description: undefined}} />
          <HotelAddress mapView address={item.address} distance={item.distance} />
        </View>
      </Pressable>
      <PriceDetails rate={item.rate} soldOut={item.soldOut} />
      {swipeNeeded && (
        <View style={styles.steps}>
          {step(text('hotel_map_previous', 'Previous'), index === 0, on.onPrevious)}
          {step(text('next', 'Next'), index === end, on.onNext)}
        </View>
      )}
      <CircleButtonV2
        size="small"
        iconName="close-line"
        accessibilityLabel={text('close', 'Close')}
        onPress={() => {
          haptic('impactLight');
          on.onClosePopup();
        }}
        style={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: hp(10), padding: wp(16), borderRadius: wp(32), backgroundColor: colors.white},
  hotel: {flexDirection: 'row', gap: wp(12)},
  picture: {
    width: wp(120),
    height: wp(96),
    borderRadius: wp(24),
    backgroundColor: colors.background,
  },
  facts: {flex: 1, gap: 3},
  name: {paddingEnd: wp(28)},
  steps: {flexDirection: 'row', gap: wp(12)},
  close: {position: 'absolute', top: wp(12), end: wp(12)},
});

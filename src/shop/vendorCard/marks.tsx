// What lies on a vendor's picture, and the heart beside his name.

import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import {Badge} from '@/shop/tags/Badge';
import {useVendorStateText, vendorStateOf} from '@/shop/vendorState';
import {wp} from '@/utils/sizing';

const GOLD = '#E9C77B';

export function PrimeBadge({isSmall = false}) {
  const text = useText();
  return (
    <View style={[styles.prime, isSmall ? styles.smallPrime : styles.largePrime]}>
      <Icon name="vip-crown" size={wp(isSmall ? 13 : 18)} color={GOLD} />
      <CustomText type={isSmall ? 'P5_MEDIUM' : 'P2_BOLD'} color={GOLD} line={1}>
        {text('vendor_card_prime', 'PRIME')}
      </CustomText>
    </View>
  );
}

export function AdBadge({maxWidth}: {maxWidth: number}) {
  const text = useText();
  return (
    <Badge
      label={text('AD_TAG', 'Ad')}
      bgColor="transparent"
      textColor={colors.grey.light}
      maxWidth={maxWidth}
      style={styles.ad}
    />
  );
}

/** Darkens the picture of a closed or busy vendor and says which he is. */
export function StateVeil({item}: {item: Vendor}) {
  const state = useVendorStateText(item);
  return state ? (
    <View style={[styles.veil, vendorStateOf(item) === 'busy' && styles.lightVeil]}>
      <View style={styles.state}>
        <CustomText type="P3_BOLD" line={1}>
          {state}
        </CustomText>
      </View>
    </View>
  ) : null;
}

type HeartProps = {item: Vendor; onPress: (vendor: Vendor) => void; style?: StyleProp<ViewStyle>};

export function Heart({item, onPress, style}: HeartProps) {
  const text = useText();
  const isOn = item.favourite === 1;
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isOn}
      aria-label={`${text('vendor_card_favourite', 'Favourite')}: ${item.name_english ?? ''}`}
      hitSlop={8}
      onPress={() => onPress(item)}
      style={[styles.heart, style]}>
      <Icon
        name={isOn ? 'heart-fill' : 'heart'}
        size={wp(20)}
        color={isOn ? colors.favourite : colors.black}
      />
    </Pressable>
  );
}

export const HEART_SIDE = wp(34);

const styles = StyleSheet.create({
  prime: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.app.prime.container,
  },
  largePrime: {
    flexDirection: 'row',
    gap: wp(6),
    width: wp(122),
    height: wp(28),
    marginBottom: 4,
    borderRadius: wp(14),
  },
  smallPrime: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: wp(44),
    height: wp(30),
    borderBottomStartRadius: wp(10),
  },
  ad: {position: 'absolute', bottom: wp(8), end: wp(8)},
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(18, 12, 28, 0.55)',
  },
  lightVeil: {backgroundColor: 'rgba(18, 12, 28, 0.3)'},
  state: {
    paddingHorizontal: wp(10),
    paddingVertical: wp(3),
    borderRadius: wp(12),
    backgroundColor: colors.white,
  },
  heart: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: HEART_SIDE,
    height: HEART_SIDE,
    borderRadius: HEART_SIDE / 2,
  },
});

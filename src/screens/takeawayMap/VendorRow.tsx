import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {ALERT, colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatMinutes, formatRating} from '@/i18n/measures';
import type {Vendor} from '@/records/vendor';
import {Heart, HEART_SIDE} from '@/shop/vendorCard/marks';
import {MUTED} from '@/shop/vendorCard/VendorFacts';
import {useAppSelector} from '@/store/hooks';
import {selectConfigFromSplash} from '@/store/splash/stampsConfig';
import {wp} from '@/utils/sizing';

type Props = {
  vendor: Vendor;
  onPress: () => void;
  onFavoritePress: () => void;
};

const joined = (...pieces: unknown[]) => pieces.filter(Boolean).join(' · ');

/** A vendor in the list of the take-away map. */
export function VendorRow({vendor, onPress, onFavoritePress}: Props) {
  const text = useText();
  const stampIconUri = useAppSelector(state => selectConfigFromSplash(state).vendor_stamps_icon);
  const {eta, time_unit} = vendor;
  const rating = vendor.rate ?? vendor.rating;
  const time = eta && formatMinutes(eta, time_unit);
  const away = time && `${time} ${text('map_away', 'away')}`;
  const ready = time && `${text('map_ready_in', 'Ready in')} ${time}`;
  return (
    <View>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
        <View>
          <Picture source={vendor.vendor_logo} style={styles.logo} />
          {vendor.has_stamps === 1 && stampIconUri ? (
            <Picture source={stampIconUri} resizeMode="contain" style={styles.stamp} />
          ) : null}
        </View>
        <View style={styles.words}>
          <CustomText type="P1_BOLD" line={1} style={styles.name}>
            {vendor.name || vendor.name_english}
          </CustomText>
          <View style={styles.facts}>
            <Icon name="route" size={wp(14)} color={MUTED} />
            <CustomText type="P3" line={1} style={styles.way}>
              {joined(vendor.distance_text, away)}
            </CustomText>
            {rating ? (
              <>
                <Icon name="star-fill" size={wp(14)} color={ALERT} />
                <CustomText type="P3_BOLD">{formatRating(rating)}</CustomText>
              </>
            ) : null}
          </View>
          <CustomText type="P3" color={MUTED} line={1}>
            {joined(vendor.branch_name || vendor.location_name, ready)}
          </CustomText>
        </View>
      </Pressable>
      <Heart item={vendor} onPress={onFavoritePress} style={styles.heart} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingHorizontal: wp(12),
    paddingVertical: wp(6),
  },
  logo: {width: wp(64), height: wp(64), borderRadius: wp(14), backgroundColor: colors.background},
  stamp: {position: 'absolute', end: -wp(4), bottom: -wp(2), width: wp(22), height: wp(22)},
  words: {flex: 1, gap: wp(2)},
  name: {marginEnd: HEART_SIDE},
  facts: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  way: {flexShrink: 1, marginEnd: wp(4)},
  heart: {top: 0, end: wp(6)},
});

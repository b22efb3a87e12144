import {Label} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {Tag} from '@/components/Tag';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {useText} from '@/hooks/useText';
import {formatRating} from '@/i18n/measures';
import type {Vendor} from '@/records/vendor';
import {Heart, HEART_SIDE} from '@/shop/vendorCard/marks';
import {useVendorStateText} from '@/shop/vendorState';
import {useAppSelector} from '@/store/hooks';
import {selectConfigFromSplash} from '@/store/splash/stampsConfig';
import {wp} from '@/utils/sizing';

type Props = {
  vendor: Vendor;
  onPress: () => void;
  onFavoritePress: () => void;
  /** Among the branches of one brand, the place tells them apart. */
  showLocationAsTitle?: boolean;
};

function Logo({vendor}: {vendor: Vendor}) {
  const {colors} = useDesignSystem();
  const stampIcon = useAppSelector(state => selectConfigFromSplash(state).vendor_stamps_icon);
  const state = useVendorStateText(vendor);
  return (
    <View>
      <View style={[styles.logo, {backgroundColor: colors['surface/tertiary']}]}>
        <Picture
          source={vendor.vendor_logo || vendor.restaurant_icon || vendor.image}
          style={StyleSheet.absoluteFill}
        />
        {state ? (
          <View style={styles.veil}>
            <CustomText type="P3_BOLD" line={1} color={colors['text/on-brand']}>
              {state}
            </CustomText>
          </View>
        ) : null}
      </View>
      {vendor.has_stamps && stampIcon ? (
        <Picture source={stampIcon} resizeMode="contain" style={styles.stamp} />
      ) : null}
    </View>
  );
}

/** A café in the coffee lists and below the maps. */
export function CoffeeStampBranchRow(props: Props) {
  const {vendor, onPress, onFavoritePress, showLocationAsTitle = false} = props;
  const {name_english, location_name, num_branches = 0} = vendor;
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  const way = [vendor.distance_label, vendor.duration_label].filter(Boolean).join(' · ');
  const rating = vendor.rate || vendor.rating;
  const tags = vendor.tags.filter(tag => tag.text);

  return (
    <View>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
        <Logo vendor={vendor} />
        <View style={styles.facts}>
          <CustomText type="P1_SB" line={1} color={colors['text/base']} style={styles.title}>
            {(showLocationAsTitle && location_name) || name_english}
          </CustomText>
          <View style={styles.line}>
            {way ? (
              <>
                <Icon name="navigation" size={wp(14)} color={colors['icon/secondary']} />
                <CustomText type="P3" line={1} color={colors['text/base']}>
                  {way}
                </CustomText>
              </>
            ) : null}
            {rating ? (
              <>
                <Icon name="star-fill" size={wp(14)} color={colors['icon/rating']} />
                <CustomText type="P3" color={colors['text/base']}>
                  {formatRating(rating)}
                </CustomText>
              </>
            ) : null}
          </View>
          <View style={styles.line}>
            {location_name && !showLocationAsTitle ? (
              <CustomText type="P3" line={1} color={colors['text/secondary']} style={styles.place}>
                {location_name}
              </CustomText>
            ) : null}
            {vendor.has_branches && num_branches > 0 ? (
              <Label
                size="s"
                arabic={isArabic}
                label={`+${num_branches} ${text('branches', 'Branches')}`}
              />
            ) : null}
          </View>
          {tags.length > 0 && (
            <View style={[styles.line, styles.tags]}>
              {tags.map((tag, index) => (
                <Tag
                  key={index}
                  label={tag.text}
                  color={tag.text_color || colors['text/base']}
                  backgroundColor={tag.bg_color || colors['surface/promo-discount']}
                />
              ))}
            </View>
          )}
        </View>
      </Pressable>
      <Heart item={vendor} onPress={onFavoritePress} style={styles.heart} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: wp(12),
    paddingHorizontal: wp(16),
    paddingVertical: wp(8),
  },
  logo: {width: wp(80), height: wp(80), borderRadius: wp(16), overflow: 'hidden'},
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(18, 12, 28, 0.6)',
  },
  stamp: {position: 'absolute', bottom: -wp(4), end: -wp(4), width: wp(28), height: wp(28)},
  facts: {flex: 1, gap: wp(3)},
  title: {marginEnd: HEART_SIDE},
  line: {flexDirection: 'row', alignItems: 'center', gap: wp(4)},
  place: {flexShrink: 1},
  tags: {flexWrap: 'wrap'},
  heart: {top: wp(2), end: wp(10)},
});

import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import ProSvg from '@/components/icons/ProSvg';
import {RFastImage} from '@/components/images/RFastImage';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatMinutes, formatRating} from '@/i18n/measures';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import type {FoundVendor} from './useResultActions';

type Props = {
  RowItem: FoundVendor;
  openVendorDetails: (vendor: FoundVendor) => void;
  favouriteAction: (vendor: FoundVendor) => unknown;
};

const factsOf = ({
  rate,
  rating = 0,
  eta,
  time_unit,
  description,
  slogan_tag_english,
}: FoundVendor) =>
  [
    (rate || rating) && formatRating(rate || rating),
    eta && formatMinutes(eta, time_unit),
    description || slogan_tag_english,
  ]
    .filter(Boolean)
    .join(' • ');

/** The head of a vendor among the results. */
export function VendorItemFive({RowItem: item, openVendorDetails, favouriteAction}: Props) {
  const text = useText();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const name = item.name || item.name_english || '';
  const isFavourite = item.favourite === 1;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          android_ripple={{color: colors.border}}
          onPress={() => openVendorDetails(item)}
          style={[styles.row, styles.fill]}>
          <View style={styles.logo}>
            <RFastImage source={item.restaurant_icon} style={StyleSheet.absoluteFill} />
            <View style={styles.tint} />
          </View>
          <View style={styles.fill}>
            <View style={styles.line}>
              {item.is_pro_vendor && <ProSvg />}
              <CustomText type="H5" line={2} style={styles.words}>
                {name}
              </CustomText>
            </View>
            <View style={styles.line}>
              <Icon name="star-fill" size={wp(14)} color={colors.yellow.tag} />
              <CustomText
                type="P3_MEDIUM"
                color={colors.TextUnselected}
                line={1}
                style={styles.facts}>
                {factsOf(item)}
              </CustomText>
            </View>
          </View>
        </Pressable>
        {item.favourite !== undefined && (
          <Pressable
            accessibilityRole="checkbox"
            aria-checked={isFavourite && isLogin}
            testID={`favourite_${name}_button`}
            accessibilityLabel={`${text('vendor_card_favourite', 'Favourite')}: ${name}`}
            hitSlop={8}
            onPress={() => favouriteAction(item)}
            style={[styles.heart, isFavourite && styles.pink]}>
            <Icon
              name={isFavourite && isLogin ? 'heart-fill' : 'heart'}
              size={wp(20)}
              color={isFavourite ? colors.favourite : colors.black}
            />
          </Pressable>
        )}
      </View>
      {item.tags.length > 0 && <InfoTagV2 tagConfigs={item.tags} multiline />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: wp(8), paddingHorizontal: wp(16)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  fill: {flex: 1},
  logo: {width: wp(55), height: wp(55), borderRadius: 12, overflow: 'hidden'},
  tint: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.03)'},
  line: {flexDirection: 'row', alignItems: 'center', gap: wp(4), paddingVertical: 1},
  words: {flexShrink: 1},
  facts: {flexShrink: 1, textTransform: 'capitalize'},
  heart: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(36),
    height: wp(36),
    borderRadius: wp(18),
    backgroundColor: colors.ListItemBG,
  },
  pink: {backgroundColor: '#FFCCCC'},
});

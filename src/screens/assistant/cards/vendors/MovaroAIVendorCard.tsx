import {memo, useMemo} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import ProSvg from '@/components/icons/ProSvg';
import {OverlayFastImage} from '@/components/images/OverlayFastImage';
import {BG_DEFAULT, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatMinutes, formatRating} from '@/i18n/measures';
import type {AssistantVendor} from '@/records/assistantShop';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {StateVeil} from '@/shop/vendorCard/marks';
import {MUTED, STAR} from '@/shop/vendorCard/VendorFacts';
import {ProductImageValidation, withoutStepUp} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

import {getPromoPills} from './promoPills';

type Props = {
  item: AssistantVendor;
  onPress: () => void;
  /** In a sideways list all cards are equally wide; otherwise one fills the chat. */
  isHorizontal?: boolean;
};

const timeOf = ({eta, eta_label, time_unit}: AssistantVendor) =>
  eta_label || (eta && formatMinutes(eta, time_unit));

function Facts({item}: {item: AssistantVendor}) {
  const {rate} = item;
  const time = timeOf(item);
  return rate || time ? (
    <View style={styles.line}>
      {rate ? (
        <>
          <Icon name="star-fill" size={wp(13)} color={STAR} />
          <CustomText type="P3_BOLD" style={styles.rating}>
            {formatRating(rate)}
          </CustomText>
        </>
      ) : null}
      {time ? (
        <>
          <Icon name="time-line" size={wp(13)} color={MUTED} />
          <CustomText type="P3" color={MUTED} line={1}>
            {time}
          </CustomText>
        </>
      ) : null}
    </View>
  ) : null;
}

/** A vendor in an answer. */
export const MovaroAIVendorCard = memo(function MovaroAIVendorCard({
  item,
  onPress,
  isHorizontal = true,
}: Props) {
  const text = useText();
  const freeDelivery = text('assistant_free_delivery', 'Free delivery');
  const pills = useMemo(() => getPromoPills(item, freeDelivery), [item, freeDelivery]);
  const name = item.name_english?.trim() || text('assistant_vendor', 'Vendor');
  const spoken = [name, item.rate ? formatRating(item.rate) : undefined, timeOf(item)];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={spoken.filter(Boolean).join(', ')}
      activeOpacity={0.9}
      onPress={onPress}
      style={[styles.card, isHorizontal && styles.inRow]}>
      <View style={styles.picture}>
        <OverlayFastImage
          uri={withoutStepUp(ProductImageValidation(item.image))}
          style={StyleSheet.absoluteFill}
        />
        <OverlayFastImage
          uri={withoutStepUp(ProductImageValidation(item.vendor_logo))}
          useSmallFallback
          style={styles.logo}
        />
        <StateVeil item={item} />
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <CustomText type="P2_BOLD" line={1} style={styles.name}>
            {name}
          </CustomText>
          {item.is_pro_vendor && (
            <View style={styles.pro}>
              <ProSvg width={wp(22)} height={wp(22)} />
            </View>
          )}
        </View>
        <Facts item={item} />
        {item.slogan_tag_english ? (
          <CustomText type="P3" color={MUTED} line={1}>
            {item.slogan_tag_english}
          </CustomText>
        ) : null}
        <InfoTagV2
          tagConfigs={pills}
          RenderProductsInsidePlatform
          useRoundedCorners
          tagHorizontalPadding={4}
          containerStyle={styles.pills}
        />
      </View>
    </TouchableOpacity>
  );
});

const PICTURE = {width: wp(104), height: wp(88)};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: wp(8),
    borderRadius: 20,
    backgroundColor: WHITE,
  },
  inRow: {width: wp(288)},
  picture: {...PICTURE, borderRadius: 14, overflow: 'hidden', backgroundColor: BG_DEFAULT},
  logo: {
    position: 'absolute',
    bottom: wp(6),
    start: wp(6),
    width: wp(34),
    height: wp(34),
    borderRadius: 10,
    borderWidth: 1,
    borderColor: WHITE,
  },
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', alignItems: 'center', gap: 4},
  name: {flexShrink: 1},
  pro: {flexShrink: 0},
  rating: {marginEnd: wp(4)},
  pills: {marginTop: 4, marginBottom: -4},
});

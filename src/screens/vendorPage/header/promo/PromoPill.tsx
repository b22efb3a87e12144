import {letterRoom} from '@brevant/design-system';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {shallowEqual} from 'react-redux';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {PRIMARY} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import type {PromoLabel} from '@/records/vendorPage';
import {StampPromoIcon} from '@/screens/coffeeStamps/shared/StampPromoIcon';
import {isStampPromoType} from '@/screens/coffeeStamps/shared/useVendorStamps';
import {InfoTag, InfoTagRound, InfoTagSize} from '@/shop/tags/InfoTag';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';
import {selectConfigFromSplash} from '@/store/splash/stampsConfig';
import {wp} from '@/utils/sizing';

import {DEFAULT_GRADIENT, getColorAndIcons} from './getColorAndIcons';
import {isOfType, isReadyToClaim, PromoType} from './labelKinds';

type Props = {label: PromoLabel; isAlone: boolean; onPress: () => void};

const UNDERLINED = 2;

export function PromoPill({label, isAlone, onPress}: Props) {
  const stamps = useAppSelector(selectConfigFromSplash, shallowEqual);
  const topTierPicture = useAppSelector(state => selectPearlsTiers(state)[4]?.image);
  const isStamp = isStampPromoType(label.promoType);
  const isReady = isReadyToClaim(label);
  const iconText = label.iconText || label.iconLabel;
  const picture = (isOfType(label, PromoType.PEARLS) && topTierPicture) || label.icon;
  const scheme = getColorAndIcons(label.promoType, undefined, picture);
  const color = isStamp ? 'black' : label.textColor || scheme.textColor;
  const usualGround = isStamp ? (isReady ? PRIMARY : '#EEF2FF') : scheme.ItemBG;
  const overlaps = isStamp && (isReady || Boolean(iconText));
  const leadsOn =
    isOfType(label, PromoType.PEARLS, PromoType.PAY_LATER) ||
    (isReady && (isStamp || isOfType(label, PromoType.ORDER_AND_WIN)));
  const side = scheme.iconContainerSize ?? wp(24);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label.label}
      activeOpacity={0.8}
      onPress={onPress}
      style={[
        styles.pill,
        {backgroundColor: label.bgColor || usualGround},
        isAlone && styles.fill,
        overlaps && styles.besideBadge,
      ]}>
      {scheme.useGradient && (
        <Gradient
          colors={scheme.gradientColors ?? DEFAULT_GRADIENT.colors}
          start={scheme.gradientStart ?? DEFAULT_GRADIENT.start}
          end={scheme.gradientEnd ?? DEFAULT_GRADIENT.end}
          style={[StyleSheet.absoluteFill, styles.round]}
        />
      )}
      {isStamp ? (
        <View style={overlaps && styles.badge}>
          <StampPromoIcon
            icon={
              label.icon ||
              (isReady ? stamps.free_stamps : stamps.active_stamps) ||
              stamps.stamps_icon
            }
            iconText={iconText}
            readyToClaim={isReady}
          />
        </View>
      ) : (
        <View
          style={[
            styles.iconArea,
            {minWidth: side, height: side, backgroundColor: scheme.IconBG},
            Boolean(iconText) && styles.withText,
          ]}>
          {scheme.IconComponent ??
            (label.icon ? (
              <Picture source={label.icon} resizeMode="contain" style={StyleSheet.absoluteFill} />
            ) : null)}
          {iconText ? (
            <CustomText type="P4_BOLD" line={1} color={color}>
              {iconText}
            </CustomText>
          ) : null}
        </View>
      )}
      <CustomText
        type="P3_BOLD"
        line={1}
        lineHeight={wp(16)}
        color={color}
        style={[letterRoom, isAlone && styles.fill]}>
        {label.label}
      </CustomText>
      {leadsOn && (
        <View>
          <Icon name={isRTL() ? 'chevron-left' : 'chevron-right'} size={wp(12)} color={color} />
        </View>
      )}
      {label.badge ? (
        <InfoTag
          title={label.badge}
          Size={InfoTagSize.SM}
          Round={InfoTagRound.LG}
          textSize={12}
          designType={UNDERLINED}
          textColor={scheme.IconBG === 'transparent' ? 'black' : scheme.IconBG}
        />
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: wp(32),
    paddingStart: wp(4),
    paddingEnd: wp(12),
    paddingVertical: wp(4),
    borderRadius: 100,
  },
  round: {borderRadius: 100},
  fill: {flex: 1},
  besideBadge: {paddingStart: wp(42)},
  badge: {position: 'absolute', top: -wp(2), start: 0, pointerEvents: 'none'},
  iconArea: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
  },
  withText: {gap: wp(2), paddingHorizontal: wp(4)},
});

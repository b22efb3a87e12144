import {typography} from '@brevant/design-system';
import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import ProSvg from '@/components/icons/ProSvg';
import TreasureStampBadge from '@/components/icons/TreasureStampBadge';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import type {Tag} from '@/records/common';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {Badge} from './Badge';
import {useOPsettings} from './coffeeStamps';

/** The values of a tag's `type` that have an icon. */
enum TagType {
  PRO = 'pro_discount',
  TREASURE = 'treasure',
  VENDOR_STAMP = 'vendor_stamp',
  STAMPS = 'stamps',
}

type Props = Partial<Tag> & {
  prefixComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  maxWidth?: number;
  useRoundedCorners?: boolean;
};

const HEIGHT = 22;

function Pill({text, bg_color, text_color, prefixComponent, style}: Props) {
  const {colors, locale} = useDesignSystem();
  return (
    <View style={[styles.pill, {backgroundColor: bg_color}, style]}>
      {prefixComponent}
      <CustomText
        line={1}
        color={text_color || colors['text/base']}
        style={[typography.bodyS.bold[locale], styles.text]}>
        {text}
      </CustomText>
    </View>
  );
}

function StampPill(props: Props) {
  const {isCoffeeStampEnabled} = useOPsettings();
  const configured = useAppSelector(state => state.splash.splashData.inactive_stamps?.stamps_icon);
  if (!isCoffeeStampEnabled) {
    return null;
  }
  if (props.type === TagType.VENDOR_STAMP) {
    return <Pill {...props} prefixComponent={<TreasureStampBadge size={16} />} />;
  }
  const address = configured || props.icon;
  return address ? (
    <Pill
      {...props}
      prefixComponent={<Picture source={address} resizeMode="contain" style={styles.stamp} />}
      style={[styles.ledByStamp, props.style]}
    />
  ) : (
    <Pill {...props} prefixComponent={null} />
  );
}

/** One tag of a vendor or product: a pill, or a leaf for an ordinary label. */
export const TagWrapper = memo(function TagWrapper(props: Props) {
  const {type, text, bg_color, text_color, maxWidth, style} = props;
  if (type === TagType.STAMPS || type === TagType.VENDOR_STAMP) {
    return <StampPill {...props} />;
  }
  if (type === TagType.PRO) {
    return <Pill {...props} prefixComponent={<ProSvg width={24} height={HEIGHT} />} />;
  }
  if (type === TagType.TREASURE) {
    return <Pill {...props} prefixComponent={<Icon name="treasure" size={12} color="#F4CF0C" />} />;
  }
  return props.prefixComponent || props.useRoundedCorners ? (
    <Pill {...props} />
  ) : (
    <Badge
      label={text}
      bgColor={bg_color}
      textColor={text_color}
      maxWidth={maxWidth}
      style={style}
    />
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 2,
    height: HEIGHT,
    maxWidth: '100%',
    paddingStart: 8,
    paddingEnd: 8,
    borderRadius: 16,
  },
  ledByStamp: {paddingStart: 0},
  text: {flexShrink: 1, lineHeight: HEIGHT},
  stamp: {width: wp(36), height: wp(36)},
});

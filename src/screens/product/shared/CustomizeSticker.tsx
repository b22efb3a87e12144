import {useRoute} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Svg, {Path} from 'react-native-svg';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {
  CustomizeStickerSheet,
  type StickerSheetHandle,
} from '@/screens/product/sticker/CustomizeStickerSheet';
import type {ProductDetailsParams} from '@/shop/productParams';
import {normalize, wp} from '@/utils/sizing';

const PAPER = '#F7EFE6';
const FOLD = 18;
const PICTURE = 62;
/** The first page of a run is still loading and sliding in; a sheet over it would stutter. */
const OPENS_FROM = Date.now() + 1000;

type Props = {
  title?: string;
  subtitle?: string;
  placeholder?: string;
  img?: string;
  /** In place of opening the sheet, which works on the product page only. */
  onPress?: () => void;
};

/** The banner that leads to a product's greeting sticker. */
export function CustomizeSticker({title, subtitle, placeholder, img, onPress}: Props) {
  const sheet = useRef<StickerSheetHandle>(null);
  const {fromCustomSticker}: Partial<ProductDetailsParams> = useRoute().params ?? {};
  useEffect(() => {
    if (!fromCustomSticker) {
      return undefined;
    }
    const timer = setTimeout(() => sheet.current?.open(), Math.max(0, OPENS_FROM - Date.now()));
    return () => clearTimeout(timer);
  }, [fromCustomSticker]);

  const second = {type: 'P3', line: 1, style: styles.shrink} as const;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={onPress ?? (() => sheet.current?.open())}
        style={({pressed}) => [
          styles.banner,
          img ? styles.withPicture : null,
          pressed && styles.pressed,
        ]}>
        {title ? (
          <CustomText type="P2_BOLD" line={1}>
            {title}
          </CustomText>
        ) : null}
        <View style={styles.row}>
          {subtitle ? (
            <CustomText
              {...second}
              color={title && !placeholder ? colors.secondary.text : colors.black}>
              {subtitle}
            </CustomText>
          ) : null}
          {subtitle && placeholder ? <View style={styles.dot} /> : null}
          {placeholder ? (
            <CustomText {...second} color={colors.secondary.text}>
              {placeholder}
            </CustomText>
          ) : null}
        </View>
        {img ? <Picture source={img} resizeMode="contain" style={styles.picture} /> : null}
        <View style={styles.fold}>
          <Svg width={FOLD} height={FOLD} viewBox="0 0 18 18">
            <Path d="M0 0h18v18z" fill="#FDFAF6" />
            <Path d="M0 0l18 18H5a5 5 0 0 1-5-5z" fill="#E2CDB4" />
          </Svg>
        </View>
      </Pressable>
      <CustomizeStickerSheet ref={sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    paddingVertical: wp(10),
    paddingStart: wp(12),
    paddingEnd: wp(12) + FOLD,
    borderRadius: normalize(16),
    borderTopEndRadius: 0,
    backgroundColor: PAPER,
  },
  withPicture: {minHeight: PICTURE - 6, marginTop: 10, paddingStart: PICTURE + 8},
  pressed: {opacity: 0.85, transform: [{scale: 0.98}]},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(6)},
  shrink: {flexShrink: 1},
  dot: {width: 3, height: 3, borderRadius: 2, backgroundColor: colors.secondary.text},
  picture: {position: 'absolute', top: -10, start: 4, width: PICTURE, height: PICTURE},
  fold: {position: 'absolute', top: 0, end: 0, transform: [{scaleX: isRTL() ? -1 : 1}]},
});

import type {ReactNode} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {BLACK, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

/** White words must be readable on a white plate. */
const SHADE = 'rgba(0, 0, 0, 0.55)';
const CLEAR = 'rgba(0, 0, 0, 0)';

type HeaderProps = {
  vendor?: {vendor_name?: string; vendor_image?: string};
  onVendorPress: () => void;
  onClose: () => void;
};

export function VideoHeader({vendor, onVendorPress, onClose}: HeaderProps) {
  const text = useText();
  const {top} = useSafeAreaInsets();
  return (
    <Gradient colors={[SHADE, CLEAR]} style={[styles.header, {paddingTop: top + 16}]}>
      {vendor && (
        <Pressable
          accessibilityRole="button"
          hitSlop={50}
          onPress={onVendorPress}
          style={styles.vendor}>
          <Picture source={vendor.vendor_image} style={[styles.circle, styles.logo]} />
          <CustomText type="P1_BOLD" color={WHITE} line={1} style={styles.name}>
            {vendor.vendor_name}
          </CustomText>
        </Pressable>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text('video_close', 'Close the video')}
        onPress={onClose}
        style={[styles.circle, styles.close]}>
        <Icon name="close-line" color={BLACK} />
      </Pressable>
    </Gradient>
  );
}

type FooterProps = {onProductsPress: () => void; children: ReactNode};

export function VideoFooter({onProductsPress, children}: FooterProps) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  return (
    <>
      <Gradient colors={[CLEAR, SHADE]} style={[styles.footer, {paddingBottom: bottom + 16}]}>
        {children}
      </Gradient>
      <Pressable
        accessibilityRole="button"
        onPress={onProductsPress}
        style={[styles.products, {bottom: bottom + 80}]}>
        <Icon name="shopping-bag-line" size={22} color={WHITE} />
        <CustomText type="P5_MEDIUM" color={WHITE} line={1}>
          {text('vendor_title_for_Products')}
        </CustomText>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 16,
    paddingHorizontal: 20,
    paddingBottom: 32,
  },
  vendor: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10},
  name: {flexShrink: 1},
  circle: {width: 40, height: 40, borderRadius: 20, backgroundColor: WHITE},
  logo: {borderWidth: 2, borderColor: WHITE},
  close: {alignItems: 'center', justifyContent: 'center'},
  footer: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    paddingHorizontal: 20,
    paddingTop: 32,
  },
  products: {
    position: 'absolute',
    end: 20,
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(60),
    height: wp(60),
    borderRadius: wp(30),
    backgroundColor: SHADE,
  },
});

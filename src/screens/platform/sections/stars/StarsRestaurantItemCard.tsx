import {memo} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useNavigationLock} from '@/hooks/useNavigationLock';
import type {Vendor} from '@/records/vendor';
import {hasLandingPage, useOpenVendor} from '@/shop/openVendor';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

export const STARS_PICTURE = {width: wp(107), height: wp(120), radius: wp(16)};
const LOCK_MS = 500;
const FADE_IN = {animationName: {from: {opacity: 0}}, animationDuration: '500ms'} as const;

function StarsRestaurantItemCardImage({item}: {item: Vendor}) {
  const watermark = useAppSelector(state => state.splash.splashData.background_image);
  const backgroundColor = (!item.image && watermark?.watermarkLogoColorCode) || BG_DEFAULT;
  return (
    <Picture
      source={(item.is_brand ? item.restaurant_icon : item.image) || watermark?.watermarklogo}
      priority="high"
      style={[styles.picture, {backgroundColor}]}
    />
  );
}

/** The back end sets `hide_slogan_tag` for the vendors whose slogan shows. */
const StarsInfo = ({item}: {item: Vendor}) => (
  <>
    <CustomText type="P3_MEDIUM" textAlign="center" line={2} style={styles.words}>
      {item.name || item.name_english}
    </CustomText>
    {item.hide_slogan_tag && (
      <CustomText
        type="P4"
        color={colors.secondary.text}
        textAlign="center"
        line={1}
        style={styles.words}>
        {item.slogan_tag_english}
      </CustomText>
    )}
  </>
);

type Props = {
  item: Vendor;
  screenName?: string;
  /** After the vendor has opened. */
  onPress?: () => void;
};

/** The small card of the Ridir vertical. */
export const StarsRestaurantItemCard = memo(function StarsRestaurantItemCard(props: Props) {
  const {item, screenName = '', onPress} = props;
  const lock = useNavigationLock();
  const openVendor = useOpenVendor();

  function open() {
    const isMenu = !hasLandingPage(item);
    openVendor(
      // Without a vertical, the current one stays.
      {...item, platform_id: undefined, vendor_id: isMenu ? item.id : item.vendor_id},
      {
        'Screen Name': screenName,
        'Vendor Name': item.name_english ?? '',
        'Vendor ID': item.id,
        Zone: item.zone_id ?? '',
        Zone_name: item.zone_name ?? '',
        'Vendor Location': item.location_name ?? '',
      },
      isMenu
        ? {
            DesignType: item.DesignType,
            infinite_scroll_disabled: item.infinite_scroll_disabled ?? false,
            passedDetails: item,
          }
        : {},
    );
    onPress?.();
  }

  return (
    <Animated.View style={[styles.card, FADE_IN]}>
      <Pressable
        accessibilityRole="button"
        onPress={() => {
          haptic('impactLight');
          lock(open, LOCK_MS);
        }}
        style={({pressed}) => pressed && styles.pressed}>
        <StarsRestaurantItemCardImage item={item} />
        <StarsInfo item={item} />
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  card: {width: STARS_PICTURE.width},
  pressed: {opacity: 0.9},
  picture: {height: STARS_PICTURE.height, marginBottom: wp(4), borderRadius: STARS_PICTURE.radius},
  words: {textTransform: 'capitalize'},
});

import {Pressable, StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {StartUpAdvert} from '@/records/startup';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

/** Width to height. */
const SHAPE = 0.625;
const WIDTH = SCREEN_WIDTH - 2 * wp(16);
const LOGO_BOX = 78;
const LOGO = 60;

/** One advert, with the vendor's logo over its lower edge. */
export function AdvertPage({advert, onOpen}: {advert: StartUpAdvert; onOpen: () => void}) {
  const text = useText();
  const {banner_english, logo} = advert;
  return (
    <Pressable
      testID="ad_vendor_button"
      accessibilityRole="button"
      accessibilityLabel={text('home_open_banner', 'Open the offer')}
      onPress={onOpen}
      style={styles.page}>
      <View style={[styles.frame, {marginBottom: logo ? 50 : 10}]}>
        <Picture source={banner_english} contentFit="contain" style={styles.picture} />
      </View>
      {logo ? (
        <View style={styles.logoBox}>
          <Picture source={logo} contentFit="fill" style={styles.logo} />
        </View>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  frame: {
    flex: 1,
    marginTop: 40,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // No `width`: in a low window browsers would keep it, and the round corners beside a narrower picture.
  // No `maxHeight` in per cent: phones would place the picture too high, and cut off its top.
  picture: {height: '100%', maxHeight: WIDTH / SHAPE, aspectRatio: SHAPE, borderRadius: 24},
  logoBox: {
    position: 'absolute',
    bottom: 13,
    alignSelf: 'center',
    width: LOGO_BOX,
    height: LOGO_BOX,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  logo: {width: LOGO, height: LOGO, borderRadius: LOGO / 2},
});

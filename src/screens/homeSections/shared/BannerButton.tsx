import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Picture, type ResizeMode} from '@/components/Picture';
import {BG_DEFAULT} from '@/constants/palette';
import {useText} from '@/hooks/useText';

export type PicturedBanner = {
  banner_id?: number;
  banner_name?: string;
  banner_image?: string;
  image?: string;
};

/** Of every row and carousel of banners. */
export const BANNER_LIST = {testID: 'banner_scroll_horizontal'};

type Props = {
  banner: PicturedBanner;
  onPress: () => void;
  /** Its size and corners. */
  style: StyleProp<ViewStyle>;
  resizeMode?: ResizeMode;
};

export function BannerButton({banner, onPress, style, resizeMode}: Props) {
  const text = useText();
  return (
    <Pressable
      accessibilityRole="button"
      testID={`${banner.banner_id}_banner_button`}
      accessibilityLabel={banner.banner_name || text('home_open_banner', 'Open the offer')}
      onPress={onPress}
      style={({pressed}) => [styles.frame, style, pressed && styles.pressed]}>
      <Picture
        source={banner.banner_image || banner.image}
        resizeMode={resizeMode}
        style={StyleSheet.absoluteFill}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', borderRadius: 16, backgroundColor: BG_DEFAULT},
  pressed: {opacity: 0.75},
});

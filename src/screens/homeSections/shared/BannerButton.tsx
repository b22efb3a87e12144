import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Picture, type ResizeMode} from '@/components/Picture';
import {BG_DEFAULT} from '@/constants/palette';

export type PicturedBanner = {banner_id?: number; banner_image?: string; image?: string};

/** Of every row and carousel of banners. */
export const BANNER_LIST = {
  testID: 'banner_scroll_horizontal',
  accessibilityLabel: 'banner_scroll_horizontal',
  accessibilityHint: 'scroll horizontally to see more banners',
};

type Props = {
  banner: PicturedBanner;
  onPress: () => void;
  /** Its size and corners. */
  style: StyleProp<ViewStyle>;
  resizeMode?: ResizeMode;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

export function BannerButton({banner, style, resizeMode, ...button}: Props) {
  const name = `${banner.banner_id}_banner_button`;
  return (
    <Pressable
      accessibilityRole="button"
      testID={name}
      accessibilityLabel={name}
      accessibilityHint="press to open banner page"
      {...button}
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

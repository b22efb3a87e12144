import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {Carousel} from '@/components/Carousel';
import {ImagePreview} from '@/components/images/ImagePreview';
import {PageDots} from '@/components/PageDots';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {normalize, wp} from '@/utils/sizing';

/** A room's pictures, page by page; a tap shows them as large as the screen. */
export function RoomPictures({pictures, name}: {pictures: string[]; name: string}) {
  const text = useText();
  const watermark = useAppSelector(state => state.splash.splashData.background_image);
  const progress = useSharedValue(0);
  const [isOpen, setOpen] = useState(false);
  const [index, setIndex] = useState(0);
  if (pictures.length === 0) {
    return (
      <Picture
        source={watermark?.watermarklogo}
        resizeMode="contain"
        style={[styles.frame, {backgroundColor: watermark?.watermarkLogoColorCode}]}
      />
    );
  }
  return (
    <View style={styles.frame}>
      <Carousel
        data={pictures}
        progress={progress}
        accessibilityLabel={name}
        renderItem={({item, index: at}) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${text('product_picture', 'Picture')} ${at + 1}, ${name}`}
            onPress={() => {
              haptic('impactLight');
              setIndex(at);
              setOpen(true);
            }}>
            <Picture source={item} style={styles.picture} />
          </Pressable>
        )}
      />
      <View pointerEvents="none" style={styles.dots}>
        <PageDots
          progress={progress}
          count={pictures.length}
          size={6}
          color="rgba(255, 255, 255, 0.5)"
          activeColor={colors.white}
        />
      </View>
      <ImagePreview
        isOpen={isOpen}
        images={pictures}
        index={index}
        setIndex={setIndex}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const HEIGHT = wp(192);

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    height: HEIGHT,
    borderRadius: normalize(16),
    backgroundColor: colors.border,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: HEIGHT},
  dots: {position: 'absolute', bottom: wp(12), start: 0, end: 0},
});

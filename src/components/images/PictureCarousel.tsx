import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {Carousel} from '@/components/Carousel';
import {PageDots} from '@/components/PageDots';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {ImagePreview} from './ImagePreview';

type Props = {
  pictures: string[];
  /** Whose pictures they are, for screen readers. */
  label: string;
  height: number;
  borderRadius: number;
};

/** Pictures, page by page; a tap shows them as large as the screen. */
export function PictureCarousel({pictures, label, height, borderRadius}: Props) {
  const text = useText();
  const progress = useSharedValue(0);
  const [isOpen, setOpen] = useState(false);
  const [index, setIndex] = useState(0);
  return (
    <View style={[styles.frame, {height, borderRadius}]}>
      <Carousel
        data={pictures}
        progress={progress}
        accessibilityLabel={label}
        renderItem={({item, index: at}) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${text('product_picture', 'Picture')} ${at + 1}, ${label}`}
            onPress={() => {
              haptic('impactLight');
              setIndex(at);
              setOpen(true);
            }}
            style={({pressed}) => pressed && styles.pressed}>
            <Picture source={item} style={[styles.picture, {height}]} />
          </Pressable>
        )}
      />
      <View style={styles.dots}>
        <PageDots
          progress={progress}
          count={pictures.length}
          size={8}
          color="#ccc"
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

const styles = StyleSheet.create({
  frame: {width: '100%', backgroundColor: colors.border, overflow: 'hidden'},
  picture: {width: '100%'},
  pressed: {opacity: 0.75},
  dots: {
    position: 'absolute',
    bottom: wp(12),
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
});

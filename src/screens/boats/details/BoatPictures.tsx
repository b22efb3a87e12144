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
import {normalize, wp} from '@/utils/sizing';

/** Turned page by page; a tap shows a picture on the whole screen. */
export function BoatPictures({images}: {images: string[]}) {
  const text = useText();
  const progress = useSharedValue(0);
  const [isOpen, setOpen] = useState(false);
  const [index, setIndex] = useState(0);
  return (
    <View>
      <Carousel
        data={images}
        progress={progress}
        accessibilityLabel={text('boat_pictures', 'Pictures of the boat')}
        renderItem={({item, index: place}) => (
          <Pressable
            accessibilityRole="imagebutton"
            accessibilityLabel={`${text('boat_picture', 'Picture')} ${place + 1}`}
            onPress={() => {
              haptic('impactLight');
              setIndex(place);
              setOpen(true);
            }}
            style={({pressed}) => pressed && styles.pressed}>
            <Picture source={item} style={styles.picture} />
          </Pressable>
        )}
      />
      <View style={styles.dots}>
        <PageDots
          progress={progress}
          count={images.length}
          size={8}
          color="#ccc"
          activeColor={colors.white}
        />
      </View>
      <ImagePreview
        isOpen={isOpen}
        images={images}
        index={index}
        setIndex={setIndex}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: 220,
    borderRadius: normalize(24),
    backgroundColor: colors.border,
  },
  pressed: {opacity: 0.75},
  dots: {position: 'absolute', bottom: wp(12), start: 0, end: 0, alignItems: 'center'},
});

import {StyleSheet} from 'react-native';

import {PictureCarousel} from '@/components/images/PictureCarousel';
import {Picture} from '@/components/Picture';
import {useAppSelector} from '@/store/hooks';
import {normalize, wp} from '@/utils/sizing';

const HEIGHT = wp(192);
const CORNER = normalize(16);

/** A room's pictures, or the operator's sign in their place. */
export function RoomPictures({pictures, name}: {pictures: string[]; name: string}) {
  const watermark = useAppSelector(state => state.splash.splashData.background_image);
  return pictures.length > 0 ? (
    <PictureCarousel pictures={pictures} label={name} height={HEIGHT} borderRadius={CORNER} />
  ) : (
    <Picture
      source={watermark?.watermarklogo}
      resizeMode="contain"
      style={[styles.sign, {backgroundColor: watermark?.watermarkLogoColorCode}]}
    />
  );
}

const styles = StyleSheet.create({
  sign: {width: '100%', height: HEIGHT, borderRadius: CORNER},
});

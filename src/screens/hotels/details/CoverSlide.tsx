import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ImagePreview} from '@/components/images/ImagePreview';
import {Picture} from '@/components/Picture';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import type {Hotel} from '@/records/hotel';
import {useAppSelector} from '@/store/hooks';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';
import {hp, wp} from '@/utils/sizing';

export const COVER_HEIGHT = hp(300);

/** The hotel's picture; a tap shows all that there are. */
export function CoverSlide({hotel}: {hotel: Hotel}) {
  const text = useText();
  const gallery = useAppSelector(selectHotelBooking).hotelImages.map(({uri}) => uri);
  const watermark = useAppSelector(state => state.splash.splashData.background_image);
  const [isOpen, setOpen] = useState(false);
  const [index, setIndex] = useState(0);
  const pictures = hotel.image ? [hotel.image, ...gallery] : gallery;
  const cover = hotel.image || hotel.images[0]?.full_size;
  const isCounted = hotel.show_image_count || hotel.reviews !== undefined || hotel.stars > 0;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${text('hotel_pictures', 'Pictures')}: ${hotel.name}`}
        disabled={pictures.length === 0}
        onPress={() => {
          haptic('impactLight');
          setIndex(0);
          setOpen(true);
        }}>
        <Picture
          priority="high"
          source={cover || watermark?.watermarklogo}
          resizeMode={cover ? 'cover' : 'contain'}
          style={[styles.cover, !cover && {backgroundColor: watermark?.watermarkLogoColorCode}]}
        />
        {isCounted && pictures.length > 0 && (
          <View style={styles.count}>
            <Tag tone="dark" icon="camera-line" label={`+${formatNumber(pictures.length)}`} />
          </View>
        )}
      </Pressable>
      <ImagePreview
        isOpen={isOpen}
        images={pictures}
        index={index}
        setIndex={setIndex}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  cover: {width: '100%', height: COVER_HEIGHT, backgroundColor: colors.border},
  count: {position: 'absolute', bottom: hp(32), end: wp(16)},
});

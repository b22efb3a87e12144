import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Carousel} from '@/components/Carousel';
import {VideoView} from '@/components/VideoView';
import {useText} from '@/hooks/useText';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import {FullScreen} from './FullScreen';
import {ZoomablePicture} from './ZoomablePicture';

type Props = {
  images?: string[];
  /** By the same positions: the video that a picture stands for. */
  videos?: (string | undefined)[];
  isOpen: boolean;
  index: number;
  setIndex: (index: number) => void;
  onClose: () => void;
};

/** The full-screen gallery: swipe to turn, pinch or tap twice to zoom. */
export function ImagePreview({isOpen, images = [], ...others}: Props) {
  return isOpen && images.length > 0 ? <Gallery images={images} {...others} /> : null;
}

function Gallery({images = [], videos, index, setIndex, onClose}: Omit<Props, 'isOpen'>) {
  const text = useText();
  const [initialIndex] = useState(index);
  const [isZoomed, setZoomed] = useState(false);
  return (
    <FullScreen
      caption={images.length > 1 ? `${index + 1} / ${images.length}` : undefined}
      onClose={onClose}>
      <Carousel
        testID="product_gallery"
        data={images}
        initialIndex={initialIndex}
        onIndexChange={setIndex}
        scrollEnabled={!isZoomed}
        renderItem={({item, index: at, isActive}) => {
          const video = videos?.[at];
          return video ? (
            <VideoView
              source={video}
              poster={item}
              paused={!isActive}
              loop
              resizeMode="contain"
              accessibilityLabel={`${text('product_video', 'Video')} ${at + 1}`}
              style={styles.video}
            />
          ) : (
            <ZoomablePicture
              source={item}
              label={`${text('product_picture', 'Picture')} ${at + 1}`}
              isZoomed={isZoomed && isActive}
              onZoomChange={setZoomed}
            />
          );
        }}
      />
    </FullScreen>
  );
}

const styles = StyleSheet.create({video: {height: SCREEN_HEIGHT}});

import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Icon} from '@/components/Icon';
import {ImagePreview} from '@/components/images/ImagePreview';
import {RFastImage} from '@/components/images/RFastImage';
import {Picture} from '@/components/Picture';
import {VideoView} from '@/components/VideoView';
import {colors} from '@/constants/palette';
import {deviceInfo} from '@/device/deviceInfo';
import {useText} from '@/hooks/useText';
import type {ProductItem} from '@/shop/productParams';
import {useAppSelector} from '@/store/hooks';
import {GetProductImage, ProductImageValidation} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

import {VideosPlayer, type VideosPlayerHandle} from './VideosPlayer';

/** `index` is its place in the product's list, or -1 for a product without one. */
type CurrentPicture = {url?: string; link?: string; index: number};

export type ProductMediaHandle = {
  setProdImage: (picture: CurrentPicture) => void;
  setImageViewerVisible: (isVisible: boolean) => void;
};

type Props = {
  ref?: Ref<ProductMediaHandle>;
  item?: ProductItem;
  /** Another id forgets the picture that the owner chose. */
  id?: number;
  styles?: StyleProp<ViewStyle>;
};

function firstPicture(item: ProductItem, imageUrl = ''): CurrentPicture {
  const [first] = item.productImageList ?? [];
  const path = GetProductImage(item.product_image);
  return first
    ? {url: first.banner_url, link: first.link, index: 0}
    : {url: item.product_img_v2 || (path && imageUrl + path), index: -1};
}

function fitFor({width, height}: {width: number; height: number}) {
  const shape = height / width;
  return shape >= 1 ? 'contain' : shape >= 0.5 ? 'cover' : 'center';
}

/** The main picture or video at the top of a product pop-up, with its gallery and player. */
export function ProductMediaViewer({ref, item, id, styles: outer}: Props) {
  const text = useText();
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const placeholder = useAppSelector(
    state => state.splash.splashData.background_image?.watermarklogo,
  );
  const player = useRef<VideosPlayerHandle>(null);
  const [chosen, setChosen] = useState<{of?: number; picture: CurrentPicture}>();
  /** The gallery's page while it is open. */
  const [page, setPage] = useState<number>();
  const [isPlayerOpen, setPlayerOpen] = useState(false);
  const [fit, setFit] = useState<ReturnType<typeof fitFor>>('cover');
  useImperativeHandle(ref, () => ({
    setProdImage: picture => setChosen({of: id, picture}),
    setImageViewerVisible: isVisible => setPage(isVisible ? 0 : undefined),
  }));
  if (!item) {
    return null;
  }

  const {url, link} = chosen && chosen.of === id ? chosen.picture : firstPicture(item, imageUrl);
  const address = ProductImageValidation(url) || placeholder;
  const list = item.productImageList ?? [];
  const images = list.length > 1 ? list.map(one => one.banner_url) : address ? [address] : [];
  const openPlayer = () => {
    setPlayerOpen(true);
    player.current?.open();
  };

  return (
    <View style={outer}>
      <Picture source={placeholder} style={styles.placeholder} />
      {link ? (
        <Pressable
          accessibilityRole="button"
          aria-label={text('product_video_open', 'Play the video')}
          onPress={openPlayer}>
          <VideoView
            source={link}
            poster={address}
            paused={isPlayerOpen}
            muted
            loop
            style={styles.video}
          />
          <View style={styles.expand}>
            <Icon name="expand" size={wp(16)} color={colors.white} />
          </View>
        </Pressable>
      ) : (
        <Pressable
          accessibilityRole="button"
          aria-label={text('product_pictures_open', 'Show the pictures')}
          onPress={() => setPage(0)}>
          <RFastImage
            source={address}
            resizeMode={fit}
            onLoad={({source}) => deviceInfo.systemName === 'ios' && setFit(fitFor(source))}
            style={styles.picture}
          />
        </Pressable>
      )}
      <ImagePreview
        images={images}
        isOpen={page !== undefined}
        index={page ?? 0}
        setIndex={setPage}
        onClose={() => setPage(undefined)}
      />
      <VideosPlayer
        ref={player}
        videoSource={link ? {source: link, poster: address} : undefined}
        onClose={() => setPlayerOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: {position: 'absolute', top: 0, start: 0, end: 0, height: wp(220)},
  picture: {
    height: wp(360),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
  video: {height: wp(220)},
  expand: {
    position: 'absolute',
    end: wp(12),
    bottom: wp(12),
    padding: wp(8),
    borderRadius: 999,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});

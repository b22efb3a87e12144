import {memo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {clamp, useDerivedValue, useSharedValue} from 'react-native-reanimated';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {ImagePreview} from '@/components/images/ImagePreview';
import {List} from '@/components/List';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useText} from '@/hooks/useText';
import {ProductCardWithCounter} from '@/shop/productCard/ProductCardWithCounter';
import {hasOptions} from '@/utils/productFacts';
import {normalize, wp} from '@/utils/sizing';

import {BannerTapArea} from './banner/BannerTapArea';
import {PRODUCT_DETAILS_CONSTANTS} from './banner/constants';
import {StickyBanner} from './banner/StickyBanner';
import {Comments} from './description/Comments';
import {ProductDescriptionView} from './description/ProductDescriptionView';
import {Footer, FooterWithOptions} from './footer/Footer';
import {useProductMedia} from './media/useProductMedia';
import {VideosPlayer, type VideosPlayerHandle} from './media/VideosPlayer';
import {ProductOptions} from './options/ProductOptions';
import {PAGE_INSET} from './options/TileGrid';
import {useProductDetailsContext} from './state/productDetailsContext';
import {ProductDetailsProvider} from './state/ProductDetailsProvider';
import {useShownProduct} from './state/useShownProduct';
import {gridCellStyle} from './suggestions/gridCell';
import {SimilarProductsList} from './suggestions/SimilarProductsList';
import {SuggestionFooter} from './suggestions/SuggestionFooter';
import {SuggestionListHeader} from './suggestions/SuggestionListHeader';
import {useSuggestedProducts} from './suggestions/useSuggestedProducts';
import {useOPSettings} from './useOPSettings';

const LAST_SCROLL_Y = PRODUCT_DETAILS_CONSTANTS.BANNER_HEIGHT + 100;
const NONE: never[] = [];

export default function ProductDetailsScreen() {
  return (
    <ProductDetailsProvider>
      <ProductPage />
    </ProductDetailsProvider>
  );
}

const ProductPage = memo(function ProductPage() {
  const text = useText();
  const {theme, isPrime} = useVerticalTheme();
  const {state, suggestionOnBeforeReachEnd} = useProductDetailsContext();
  const {isCommentsEnabled, grid} = useOPSettings();
  const {openSuggested, addSuggested} = useSuggestedProducts();
  const offersOptions = hasOptions(useShownProduct());
  const {imageList, images, index, setIndex, picture, video} = useProductMedia();
  const [covering, setCovering] = useState<'gallery' | 'player'>();
  const player = useRef<VideosPlayerHandle>(null);
  const offset = useSharedValue(0);
  const scrollY = useDerivedValue(() => clamp(offset.get(), 0, LAST_SCROLL_Y));
  const suggested = state.suggestion?.items ?? NONE;
  const ground = {backgroundColor: theme.container};

  const enlarge = () => {
    if (video) {
      setCovering('player');
      player.current?.open();
    } else if (images.length > 0) {
      setCovering('gallery');
    }
  };
  const uncover = () => setCovering(undefined);

  const header = (
    <View>
      <BannerTapArea
        label={
          video
            ? text('product_video_open', 'Play the video')
            : text('product_pictures_open', 'Show the pictures')
        }
        onPress={enlarge}
      />
      <View style={[styles.sheet, ground]}>
        <View style={styles.sections}>
          <ProductDescriptionView
            imageList={imageList}
            selectedImageIndex={index}
            setSelectedImageIndex={setIndex}
          />
          {offersOptions && <ProductOptions />}
          {isCommentsEnabled && <Comments />}
        </View>
        <SimilarProductsList onProductPress={openSuggested} handleOnIncrement={addSuggested} />
        <SuggestionListHeader />
      </View>
    </View>
  );

  return (
    <View style={[styles.fill, ground]}>
      <FocusedStatusBar barStyle={isPrime ? 'light-content' : 'dark-content'} />
      <StickyBanner
        scrollY={scrollY}
        source={{uri: picture}}
        video={video}
        isVideoPaused={covering !== undefined}
      />
      <List
        testID="product_page"
        data={suggested}
        keyExtractor={(_, position) => String(position)}
        numColumns={grid.columns}
        estimatedItemSize={grid.height}
        renderItem={({item, index: position}) => (
          <ProductCardWithCounter
            item={item}
            columns={grid.columns}
            height={grid.height - wp(16)}
            style={gridCellStyle(position, grid.columns)}
            onPress={openSuggested}
            onAddToCart={addSuggested}
          />
        )}
        ListHeaderComponent={header}
        ListFooterComponent={
          <SuggestionFooter
            hideTitle={suggested.length > 0}
            cols={grid.columns}
            height={grid.height - wp(16)}
            getStyle={position => gridCellStyle(position, grid.columns)}
          />
        }
        scrollOffset={offset}
        onEndReached={suggestionOnBeforeReachEnd}
        onEndReachedThreshold={0.5}
      />
      {offersOptions ? <FooterWithOptions /> : <Footer />}
      <ImagePreview
        images={images}
        videos={imageList.map(medium => medium.link)}
        isOpen={covering === 'gallery'}
        index={index}
        setIndex={setIndex}
        onClose={uncover}
      />
      <VideosPlayer
        ref={player}
        videoSource={video ? {source: video, poster: picture} : undefined}
        onClose={uncover}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  fill: {flex: 1},
  sheet: {borderTopStartRadius: normalize(24), borderTopEndRadius: normalize(24)},
  sections: {gap: wp(24), paddingHorizontal: PAGE_INSET, paddingBottom: wp(20)},
});

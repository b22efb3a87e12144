import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {Layer} from '@/components/LayerHost';
import {useBackRequest} from '@/device/backRequest';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import {type PlayedVideo, VideoWindow} from './VideoWindow';

/** Gives the press that leaves a video for its vendor's menu. */
export function useOpenProducts(item: PlayedVideo, close: () => void) {
  const go = useGo();
  const {vendor_id, DesignType, infinite_scroll_disabled = false} = item;
  return () => {
    haptic('impactLight');
    close();
    if (vendor_id !== undefined) {
      go('Common', 'VendorDetails', {vendor_id, DesignType, infinite_scroll_disabled});
    }
  };
}

type Props = {item: PlayedVideo; onModelclosed: () => void};

/** Plays over the page for as long as it is drawn. Every way out calls `onModelclosed`, once. */
export function VideoPlayer({item, onModelclosed}: Props) {
  const openProducts = useOpenProducts(item, onModelclosed);
  const isFocused = useIsFocused();
  const below = useSharedValue(SCREEN_HEIGHT);
  useEffect(() => below.set(withTiming(0, {duration: 280})), [below]);
  const rising = useAnimatedStyle(() => ({transform: [{translateY: below.get()}]}));
  useBackRequest(isFocused, onModelclosed);
  // A notice may open another page meanwhile, which a layer would cover.
  return (
    isFocused && (
      <Layer>
        <Animated.View style={[StyleSheet.absoluteFill, rising]}>
          <VideoWindow item={item} onClose={onModelclosed} onOpenProducts={openProducts} />
        </Animated.View>
      </Layer>
    )
  );
}

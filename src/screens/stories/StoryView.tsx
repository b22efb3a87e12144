import {type RouteProp, useRoute} from '@react-navigation/native';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Gradient} from '@/components/Gradient';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {VideoView} from '@/components/VideoView';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';

import {ProgressBar} from './ProgressBar';
import {StoryHeader} from './StoryHeader';
import {useStoryPlayer} from './useStoryPlayer';

const TOP = 40;

/** Plays one vendor's stories, one after the other. */
export default function StoryView() {
  const {item} = useRoute<RouteProp<CommonParams, 'StoryView'>>().params;
  const text = useText();
  const go = useGo();
  const {top} = useSafeAreaInsets();
  const {story, currentIndex, progress, ...player} = useStoryPlayer(item.stories);

  function openVendor() {
    const {vendorId, vendorName, DesignType, infinite_scroll_disabled = false} = item;
    haptic('impactLight');
    if (vendorId !== undefined) {
      go('Common', 'VendorDetails', {
        vendor_id: vendorId,
        DesignType,
        infinite_scroll_disabled,
        vendor_open_event_params: {
          'Screen Name': 'Stories',
          'Vendor Name': vendorName,
          'Vendor ID': vendorId,
        },
      });
    }
  }

  return (
    <View style={styles.screen}>
      <FocusedStatusBar barStyle="light-content" />
      {story && (
        <VideoView
          key={currentIndex}
          source={story.source}
          onProgress={player.onProgress}
          onEnd={player.onEnd}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={[StyleSheet.absoluteFill, styles.halves]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('vendor_story_previous', 'Previous story')}
          onPress={player.back}
          style={styles.half}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('vendor_story_next', 'Next story')}
          onPress={player.forward}
          style={styles.half}
        />
      </View>
      <Gradient colors={['rgba(0, 0, 0, 0.45)', 'rgba(0, 0, 0, 0)']} style={styles.shade} />
      <View style={[styles.top, {marginTop: Math.max(TOP, top)}]}>
        <StoryHeader group={item} onOpenVendor={openVendor} onClose={player.close} />
        {story && (
          <ProgressBar stories={item.stories} currentIndex={currentIndex} progress={progress} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: '#000'},
  halves: {flexDirection: 'row'},
  half: {flex: 1},
  shade: {position: 'absolute', top: 0, width: '100%', height: 160, pointerEvents: 'none'},
  top: {pointerEvents: 'box-none'},
});

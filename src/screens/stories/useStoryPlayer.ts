import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {Easing, ReduceMotion, useSharedValue, withTiming} from 'react-native-reanimated';

import {deviceInfo} from '@/device/deviceInfo';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import type {VendorStoryGroup} from '@/records/listingEntries';
import type {Id} from '@/records/shape';
import {reportError} from '@/services/reportError';
import {useAppDispatch} from '@/store/hooks';
import {postViewStory} from '@/store/stories/storiesRequests';

/** A video tells its position at about this interval; the bar glides to where it will be next. */
const STEP_MS = 250;
const GLIDE = {duration: STEP_MS, easing: Easing.linear, reduceMotion: ReduceMotion.Never};

export function useStoryPlayer(stories: VendorStoryGroup['stories']) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const progress = useSharedValue(0);
  const [currentIndex, setCurrentIndex] = useState(0);
  // A tap and the video's end can come before the next drawing. Only the first may move on.
  const playing = useRef<number | 'closed'>(0);
  const isPlaying = () => playing.current === currentIndex && navigation.isFocused();
  const story = stories[currentIndex];

  function postViewed(story_id: Id) {
    const {appVersion: AppVersion, systemName: device_type} = deviceInfo;
    deviceInfo.getUniqueId().then(
      device_id => dispatch(postViewStory({story_id, AppVersion, device_type, device_id})),
      (error: unknown) => reportError('Reporting a story', error),
    );
  }

  function moveTo(index: number, {isWatched = false} = {}) {
    if (!isPlaying()) {
      return;
    }
    haptic('impactLight');
    if (story && isWatched) {
      postViewed(story.storyId);
    }
    if (stories[index]) {
      playing.current = index;
      progress.set(0);
      setCurrentIndex(index);
    } else {
      playing.current = 'closed';
      goBack();
    }
  }

  return {
    story,
    currentIndex,
    progress,
    back: () => moveTo(currentIndex - 1),
    forward: () => moveTo(currentIndex + 1, {isWatched: currentIndex < stories.length - 1}),
    close: () => moveTo(stories.length),
    onEnd: () => moveTo(currentIndex + 1, {isWatched: true}),
    onProgress: ({currentTime, duration}: {currentTime: number; duration: number}) => {
      if (isPlaying()) {
        progress.set(withTiming(Math.min(1, (currentTime + STEP_MS / 1000) / duration), GLIDE));
      }
    },
  };
}

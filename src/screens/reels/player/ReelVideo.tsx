import {StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import type {Reel} from '@/records/reels';
import {VIDEO_BUFFER_CONFIG} from '@/screens/reels/constants';
import {productPictureOf, useReelVideoPoster} from '@/screens/reels/useReelVideoPoster';
import {VideoOverPoster} from '@/screens/reels/VideoOverPoster';

type Props = {reel: Reel; isActive: boolean; isFocused: boolean};

/** Only the page that plays has a player; it starts anew at each return. */
export function ReelVideo({reel, isActive, isFocused}: Props) {
  const {reel_id, preview, full} = reel;
  const frame = useReelVideoPoster({reelId: reel_id, videoUrl: preview || full});
  const poster = frame ?? productPictureOf(reel);
  return (
    <>
      {poster ? <Picture source={poster} style={StyleSheet.absoluteFill} /> : null}
      {isActive && isFocused && full ? (
        <VideoOverPoster source={full} buffer={VIDEO_BUFFER_CONFIG} testID="reel_video" />
      ) : null}
    </>
  );
}

import {Pressable, StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {BORDER, WHITE} from '@/constants/palette';
import {takeFrame} from '@/device/video/frame';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {PlayMark, VEIL} from './PlayMark';
import {Stamp} from './Stamp';

type Media = {address: string; isVideo: boolean};

const STILL = {timeStamp: 100, maxWidth: 660, maxHeight: 750};

/** A photo, or a still of a video, in the size that all media of the chat have. */
export function Still({address, isVideo}: Media) {
  const text = useText();
  const still = useLoad(async () => (isVideo ? takeFrame(address, STILL) : undefined), address);
  return (
    <Picture
      source={isVideo ? still.reply : address}
      accessibilityLabel={isVideo ? undefined : text('support_chat_photo', 'Photo')}
      style={styles.still}
    />
  );
}

export function MediaTile({time, ...media}: Media & {time: number}) {
  const go = useGo();
  const text = useText();
  const content = (
    <>
      <Still {...media} />
      <View style={styles.badge}>
        <Stamp time={time} color={WHITE} />
      </View>
    </>
  );
  return media.isVideo ? (
    <Pressable
      accessibilityRole="button"
      aria-label={text('support_chat_play', 'Play video')}
      onPress={() =>
        go('Common', 'VideoPlayer', {item: {source: media.address, from_chart: true}})
      }>
      {content}
      <PlayMark />
    </Pressable>
  ) : (
    <View>{content}</View>
  );
}

const styles = StyleSheet.create({
  still: {width: wp(220), height: wp(250), borderRadius: 8, backgroundColor: BORDER},
  badge: {
    position: 'absolute',
    bottom: 8,
    end: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: VEIL,
  },
});

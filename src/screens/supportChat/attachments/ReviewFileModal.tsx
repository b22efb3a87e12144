import {useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {TitleHeader} from '@/components/headers/TitleHeader';
import {Picture} from '@/components/Picture';
import {SafeAreaLayout} from '@/components/SafeAreaLayout';
import {type VideoRef, VideoView} from '@/components/VideoView';
import {BG_DEFAULT, WHITE} from '@/constants/palette';
import {useBackRequest} from '@/device/backRequest';
import {useText} from '@/hooks/useText';
import {PlayMark} from '@/screens/supportChat/rows/PlayMark';

import type {Attachment} from './useAttachments';

function ReviewedVideo({source}: {source: string}) {
  const text = useText();
  const player = useRef<VideoRef>(null);
  const [isPaused, setPaused] = useState(false);
  const rewind = () => {
    setPaused(true);
    player.current?.seekTo(0);
  };
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={
        isPaused
          ? text('support_chat_play', 'Play video')
          : text('support_chat_pause', 'Pause video')
      }
      onPress={() => setPaused(!isPaused)}
      style={styles.fill}>
      <VideoView
        ref={player}
        source={source}
        paused={isPaused}
        onEnd={rewind}
        style={styles.fill}
      />
      {isPaused && <PlayMark />}
    </Pressable>
  );
}

type Props = {
  attachment: Attachment;
  onShare: (attachment: Attachment) => void;
  onClose: () => void;
};

/** Covers the chat with the photo or video before it is sent. */
export function ReviewFileModal({attachment, onShare, onClose}: Props) {
  const text = useText();
  const {file, isVideo} = attachment;
  // A notice that opens another page closes the sheets, but this waits for the chat: no gallery has the picture.
  useBackRequest(true, onClose);
  return (
    <Animated.View entering={FadeIn} style={[StyleSheet.absoluteFill, styles.page]}>
      <SafeAreaLayout containerSyles={styles.fill}>
        <TitleHeader
          titleName={text('preview', 'Preview')}
          onPress={onClose}
          backStyle={styles.back}
        />
        <View style={styles.media}>
          {isVideo ? (
            <ReviewedVideo source={file.uri} />
          ) : (
            <Picture
              source={file.uri}
              resizeMode="contain"
              accessibilityLabel={text('support_chat_photo', 'Photo')}
              style={styles.fill}
            />
          )}
        </View>
        <ButtonV2 onPress={() => onShare(attachment)} style={styles.share}>
          {isVideo ? text('share_video', 'Share Video') : text('share_photo', 'Share photo')}
        </ButtonV2>
      </SafeAreaLayout>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: {backgroundColor: WHITE},
  fill: {flex: 1},
  back: {marginStart: 16},
  media: {flex: 1, overflow: 'hidden', borderRadius: 10, backgroundColor: BG_DEFAULT},
  share: {margin: 16},
});

import {typography} from '@brevant/design-system';
import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Gradient} from '@/components/Gradient';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import type {Reel} from '@/records/reels';
import {
  SPACE,
  STORY_BORDER_WIDTH,
  STORY_CARD_HEIGHT,
  STORY_CARD_RADIUS,
  STORY_CARD_WIDTH,
  STORY_TITLE_INSET,
  STORY_TITLE_MAX_WIDTH,
} from '@/screens/reels/constants';
import {productPictureOf, useReelVideoPoster} from '@/screens/reels/useReelVideoPoster';
import {VideoOverPoster} from '@/screens/reels/VideoOverPoster';

import {CardBone} from './StoriesSkeleton';

type Props = {
  videoItem: Reel;
  onPress: (reel: Reel) => void;
  isPlaying?: boolean;
  /** Only a card in sight holds a player. */
  isVisible?: boolean;
};

export const HomeStory = memo(function HomeStory(props: Props) {
  const {videoItem: reel, onPress, isPlaying = true, isVisible = true} = props;
  const {reel_id, title, preview} = reel;
  const {colors} = useDesignSystem();
  const poster = useReelVideoPoster({reelId: reel_id, videoUrl: preview}) ?? productPictureOf(reel);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      testID="reel_card"
      onPress={() => onPress(reel)}
      style={({pressed}) => [
        styles.card,
        {borderColor: colors['border/subtle'], backgroundColor: colors['surface/tertiary']},
        pressed && styles.pressed,
      ]}>
      {poster ? <Picture source={poster} style={StyleSheet.absoluteFill} /> : <CardBone />}
      {isVisible && preview ? (
        <VideoOverPoster key={preview} source={preview} muted paused={!isPlaying} />
      ) : null}
      <Gradient
        colors={[colors['overlay/m-inverse'], colors['surface/base-transparent']]}
        style={StyleSheet.absoluteFill}
      />
      {/* The caption stays readable on a bright video. */}
      <Gradient
        colors={[colors['surface/base-inverse-transparent'], colors['overlay/l-inverse-constant']]}
        style={styles.shade}
      />
      <View style={styles.caption}>
        <TokenText
          type={typography.caption.bold}
          color="text/base-inverse-constant"
          numberOfLines={3}
          style={styles.title}>
          {title}
        </TokenText>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    width: STORY_CARD_WIDTH,
    height: STORY_CARD_HEIGHT,
    borderRadius: STORY_CARD_RADIUS,
    borderWidth: STORY_BORDER_WIDTH,
    overflow: 'hidden',
  },
  pressed: {opacity: 0.85},
  shade: {position: 'absolute', bottom: 0, width: '100%', height: '45%'},
  caption: {
    position: 'absolute',
    start: STORY_TITLE_INSET,
    bottom: STORY_TITLE_INSET,
    end: SPACE['2xs'],
  },
  title: {maxWidth: STORY_TITLE_MAX_WIDTH},
});

import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeOut, ZoomOut} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Picture, preloadPictures} from '@/components/Picture';
import {useUnreadGuard} from '@/components/secondPress';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {AnimatedGift, BOX} from './AnimatedGift';
import {ChallengeSound, DRUM_ROLL, WIN_SOUND} from './ChallengeSound';
import {Confetti} from './Confetti';
import {GiftExplosion, winBackground} from './GiftExplosion';
import {AUDIO_TIMINGS, fillBoxes, STANDARD_TIMINGS, useAfter, winDelay} from './reveal';
import {useClaim} from './useClaim';

type Props = {
  /** False locks the host's header while the boxes are in play, true unlocks it. */
  onHeaderInteractiveChange?: (isInteractive: boolean) => void;
};

const GAP = wp(12);

/** Nine closed boxes. A tap claims the gift; then they open, and the gift is shown. */
export function GiftSelectionView({onHeaderInteractiveChange}: Props) {
  const text = useText();
  // The first box that is pressed is opened.
  useUnreadGuard();
  const {audio_reveal_challange, treasure_images: pictures} = useAppSelector(
    state => state.splash.splashData,
  );
  // New start-up data must not change the times of a running reveal.
  const [isAudio] = useState(Boolean(audio_reveal_challange));
  const timings = isAudio ? AUDIO_TIMINGS : STANDARD_TIMINGS;
  const {choice, result, hasFailed, choose} = useClaim(timings, onHeaderInteractiveChange);

  useEffect(() => {
    if (choice) {
      preloadPictures([winBackground(choice.challenge)]);
    }
  }, [choice]);

  const isRevealed = useAfter(result?.pauseMs);
  const isWon = useAfter(isRevealed ? winDelay(timings) : undefined);
  const isCelebrated = useAfter(isWon ? timings.confettiDelayMs : undefined);
  useAfter(isWon ? timings.headerInteractiveDelayMs : undefined, () =>
    onHeaderInteractiveChange?.(true),
  );

  const boxes = fillBoxes(result?.claim.reward_info ?? [], choice?.index ?? 0);
  const won = boxes[choice?.index ?? 0];
  const heading = isRTL() ? pictures?.get_a_gift_AR : pictures?.get_a_gift_EN;

  return (
    <View style={styles.view}>
      {isWon && choice ? (
        <GiftExplosion
          challenge={choice.challenge}
          image={won?.image}
          title={won?.smsRewardName}
          isAudioReveal={isAudio}
        />
      ) : (
        <Animated.View
          exiting={isAudio ? FadeOut.duration(500) : ZoomOut.duration(250).delay(1000)}
          style={styles.choosing}>
          {heading ? (
            <Picture source={heading} resizeMode="contain" style={styles.heading} />
          ) : null}
          <CustomText type="H4" textAlign="center" accessibilityRole="header">
            {text('select_one_of_the_boxes', 'Select one of the boxes')}
          </CustomText>
          <View style={styles.grid}>
            {boxes.map((item, index) => (
              <AnimatedGift
                key={index}
                index={index}
                item={item}
                selected={choice?.index}
                onSelect={choose}
                isRevealed={isRevealed}
                timings={timings}
                lockedBoxSource={pictures?.locked_box}
              />
            ))}
          </View>
        </Animated.View>
      )}
      {isCelebrated && <Confetti />}
      {isAudio && choice && !isRevealed && !hasFailed && (
        <ChallengeSound source={DRUM_ROLL} repeat />
      )}
      {isAudio && isRevealed && <ChallengeSound source={WIN_SOUND} />}
    </View>
  );
}

const styles = StyleSheet.create({
  view: {flex: 1},
  choosing: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(24),
    paddingBottom: wp(64),
  },
  heading: {width: wp(307), aspectRatio: isRTL() ? 307 / 67 : 307 / 63},
  // A point to spare: rounding must not push the third box into the next row.
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP, width: 3 * BOX + 2 * GAP + 1},
});

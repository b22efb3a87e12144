import {CommonActions, useNavigation} from '@react-navigation/native';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {WidgetCard} from '@/components/WidgetCard';
import {colors, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {GiftInfo} from '@/records/challenge';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {LIME, recordChallengeEvent, selectChallenge} from './challengeFacts';
import {ChallengeSteps} from './ChallengeSteps';
import {useTimeRemaining} from './timeRemaining';

type Props = {
  /** The large form, for the challenge's own screen. */
  challengScreen?: boolean;
  onPressLearnMore?: () => void;
};

function Widget({challenge, challengScreen, onPressLearnMore}: Props & {challenge: GiftInfo}) {
  const text = useText();
  const navigation = useNavigation();
  const timeLeft = useTimeRemaining(challenge);
  const {bar_count = 0, active_bars = 0, can_claim, alerts} = challenge;
  const title = can_claim
    ? text('home_gift_ready', 'Your gift is ready')
    : text('home_gift_ahead', 'Order and win a gift');
  const stepsDone = `${text('home_gift_steps', 'Steps done')}: ${active_bars}/${bar_count}`;

  if (challengScreen) {
    return (
      <Pressable accessibilityRole="button" onPress={onPressLearnMore} style={styles.large}>
        <CustomText type="H3" color={WHITE} textAlign="center">
          {title}
        </CustomText>
        <ChallengeSteps count={bar_count} done={active_bars} size={wp(52)} isOnDark />
        <CustomText type="P2_MEDIUM" color={WHITE} textAlign="center">
          {timeLeft ? `${stepsDone}\n${timeLeft}` : stepsDone}
        </CustomText>
        {onPressLearnMore && (
          <CustomText type="P2_BOLD" color={LIME}>
            {text('challenge_learn_more', 'Learn more')}
          </CustomText>
        )}
      </Pressable>
    );
  }

  const image = alerts?.cart_progress?.image;
  const open = () => {
    haptic('impactMedium');
    recordChallengeEvent('challenge_item_click', challenge);
    navigation.dispatch(CommonActions.navigate('ChallengeModal'));
  };
  return (
    <WidgetCard icons={image ? [image] : []} titleText={title} subtitle={timeLeft} onPress={open}>
      <View accessibilityRole="image" accessibilityLabel={stepsDone}>
        <ChallengeSteps
          count={bar_count}
          done={active_bars}
          size={wp(Math.min(18, 72 / bar_count))}
        />
      </View>
    </WidgetCard>
  );
}

/** How near the customer is to the gift, and how much time is left. Nothing without a challenge. */
export function ChallengeItem(props: Props) {
  const challenge = useAppSelector(selectChallenge);
  return challenge && <Widget {...props} challenge={challenge} />;
}

/** The widget as a section of a landing page. */
export function ChallengeSection() {
  const widget = useHeaderChallenge();
  return widget && <View style={styles.section}>{widget}</View>;
}

/** The widget for a header's `aboveSearch`, which keeps no room free without a challenge. */
export function useHeaderChallenge() {
  const hasChallenge = useAppSelector(state => selectChallenge(state) !== null);
  return hasChallenge ? <ChallengeItem /> : undefined;
}

const styles = StyleSheet.create({
  section: {marginHorizontal: wp(16), marginVertical: wp(8)},
  large: {
    alignItems: 'center',
    gap: wp(16),
    padding: wp(20),
    borderRadius: wp(24),
    backgroundColor: colors.challenge.main,
  },
});

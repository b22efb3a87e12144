import {StyleSheet, View} from 'react-native';
import Animated, {FadeInDown} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useNetworkReturn} from '@/hooks/useNetworkReturn';
import {useText} from '@/hooks/useText';
import {wordsOr} from '@/services/api/errors';
import {hp, wp} from '@/utils/sizing';

type Props = {
  /** The back end's words, if it has refused. */
  reason: string;
  isRetrying: boolean;
  onRetry: () => void;
};

/** The back end has refused or could not be reached: says so and offers another attempt, which also begins when the network returns. */
export function StartFailure({reason, isRetrying, onRetry}: Props) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  useNetworkReturn(!isRetrying, onRetry);
  return (
    <Animated.View
      entering={FadeInDown.duration(300)}
      style={[styles.card, {marginBottom: Math.max(bottom, hp(24))}]}>
      <View accessibilityRole="alert" style={styles.texts}>
        <CustomText type="H4" textAlign="center">
          {text('start_failed_title')}
        </CustomText>
        <CustomText type="P2" color={colors.TextUnselected} textAlign="center">
          {wordsOr(reason, text('start_failed_text'))}
        </CustomText>
      </View>
      <ButtonV2 isLoading={isRetrying} onPress={onRetry}>
        {text('retry')}
      </ButtonV2>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: wp(343),
    padding: wp(24),
    gap: hp(20),
    borderRadius: 28,
    backgroundColor: colors.white,
  },
  texts: {gap: hp(6)},
});

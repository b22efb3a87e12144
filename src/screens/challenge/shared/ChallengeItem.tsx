import {CommonActions, useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {ProgressLine} from '@/screens/home/shared/ProgressLine';
import {WidgetCard} from '@/screens/home/shared/WidgetCard';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

// TODO(challenge): the time left, the pulsing looks, and the form for the challenge's own screen.
/** How near the customer is to the gift. */
export function ChallengeItem() {
  const text = useText();
  const navigation = useNavigation();
  const challenge = useAppSelector(state => state.home.gift_info);
  if (!challenge) {
    return null;
  }
  const {id, bar_count = 0, active_bars = 0, can_claim = false, alerts} = challenge;
  const image = alerts?.cart_progress?.image;

  const open = () => {
    haptic('impactMedium');
    AnalyticService.recordEvent('challenge_item_click', null, {
      challenge_id: id,
      challenge_bar_count: bar_count,
      challenge_active_bars: active_bars,
      challenge_can_claim: can_claim,
    });
    navigation.dispatch(CommonActions.navigate('ChallengeModal'));
  };
  return (
    <WidgetCard
      icons={image ? [image] : []}
      titleText={
        can_claim
          ? text('home_gift_ready', 'Your gift is ready')
          : text('home_gift_ahead', 'Order and win a gift')
      }
      subtitle={`${text('home_gift_steps', 'Steps done')}: ${active_bars}/${bar_count}`}
      onPress={open}>
      <View style={styles.steps}>
        {Array.from({length: bar_count}, (_, step) => (
          <ProgressLine key={step} progress={step < active_bars ? 100 : 0} />
        ))}
      </View>
    </WidgetCard>
  );
}

const styles = StyleSheet.create({steps: {flexDirection: 'row', gap: wp(3), width: wp(76)}});

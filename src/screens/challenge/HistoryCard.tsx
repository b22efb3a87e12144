import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {Icon} from '@/components/Icon';
import {BG_DEFAULT_V2, BLACK, colors, WHITE} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {PastChallenge} from '@/records/challenge';
import {wp} from '@/utils/sizing';

export function HistoryCard({title, sub_title, description, status}: PastChallenge) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={[styles.card, status === 'failed' && styles.failed]}>
      <CustomText type="P1_BOLD">{title}</CustomText>
      <CustomText type="P3" color={colors.secondary.text}>
        {sub_title}
      </CustomText>
      {description ? (
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={styles.panel}>
          <CustomText type="P3" line={isOpen ? undefined : 1} style={styles.description}>
            {description}
          </CustomText>
          <Icon
            name={isOpen ? 'arrow-up-s-line' : 'arrow-down-s-line'}
            size={wp(18)}
            color={BLACK}
          />
        </Pressable>
      ) : null}
    </View>
  );
}

export function NoHistory() {
  const text = useText();
  const go = useGo();
  return (
    <NothingHere
      icon="gift-line"
      title={text('no_history_available', 'No history available.')}
      message={text(
        'challenge_none_text',
        'Order food or groceries, and your challenges show here.',
      )}
      action={{
        label: text('cart_start_shopping', 'Start shopping'),
        onPress: () => go('Bottom', 'Home'),
      }}
    />
  );
}

const styles = StyleSheet.create({
  card: {gap: wp(4), padding: wp(16), borderRadius: wp(20), backgroundColor: WHITE},
  failed: {opacity: 0.5},
  panel: {
    flexDirection: 'row',
    gap: wp(8),
    marginTop: wp(8),
    padding: wp(12),
    borderRadius: wp(12),
    backgroundColor: BG_DEFAULT_V2,
  },
  description: {flex: 1},
});

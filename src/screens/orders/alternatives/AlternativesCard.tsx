import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {SectionCard} from '@/components/SectionCard';
import {colors, ORANGE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type Props = {order_id: number | string; isMovaroAI?: boolean};

/** On the tracking screen, while the order waits for the customer's word on missing items. */
export function AlternativesCard({order_id, isMovaroAI}: Props) {
  const text = useText();
  const go = useGo();
  function choose() {
    haptic('impactLight');
    go('Private', 'AlternativeProducts', isMovaroAI ? {order_id, isMovaroAI} : {order_id});
  }
  return (
    <SectionCard rowGap={wp(12)}>
      <View style={styles.row}>
        <View style={styles.circle}>
          <Icon name="alert-line" color={ORANGE} />
        </View>
        <View style={styles.texts}>
          <CustomText type="P1_BOLD" color={colors.TextSelected}>
            {text('alternatives_card_title', 'Some items are out of stock')}
          </CustomText>
          <CustomText type="P3" color={colors.TextUnselected}>
            {text('alternatives_card_line', 'Your order goes on as soon as you have chosen.')}
          </CustomText>
        </View>
      </View>
      <ButtonV2 size="medium" onPress={choose}>
        {text('alternatives_card_button', 'Choose replacements')}
      </ButtonV2>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  circle: {padding: wp(10), borderRadius: wp(24), backgroundColor: '#FFF1DB'},
  texts: {flex: 1, gap: 2},
});

import {ButtonSecondary} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, wp} from '@/utils/sizing';

export function PearlsCustomerSupport() {
  const text = useText();
  const {openContactSheet} = useCustomModal();
  const contact = () => {
    haptic('impactLight');
    AnalyticService.recordEvent('loyalty_hub_contact_support_click');
    openContactSheet('pearls');
  };
  return (
    <View style={styles.block}>
      <CustomText type="AEONIK_REGULAR" textAlign="center" style={styles.note}>
        {text(
          'have_any_questions_or_feedback',
          'Have any questions or feedback? You can always contact our 24/7 Support chat',
        )}
      </CustomText>
      <ButtonSecondary
        type="outline"
        size="md"
        arabic={isRTL()}
        label={text('contact_support', 'Contact Support')}
        onPress={contact}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {gap: hp(15), paddingVertical: hp(16), paddingHorizontal: wp(24)},
  note: {fontSize: wp(12), lineHeight: wp(16), color: pearlsTheme.text_tertiary},
  button: {alignSelf: 'center'},
});

import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';

export function PhoneLoginFooter() {
  const text = useText();
  const go = useGo();
  return (
    <View style={styles.footer}>
      <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
        {text('login_note', 'By signing in you are agreeing our')}
      </CustomText>
      <TouchableOpacity
        accessibilityRole="link"
        hitSlop={12}
        onPress={() => go('Settings', 'TermsAndConditions')}>
        <CustomText type="P3_BOLD" color={colors.primary}>
          {text('terms_and_conditions_in_settings', 'Terms and conditions')}
        </CustomText>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({footer: {alignItems: 'center'}});

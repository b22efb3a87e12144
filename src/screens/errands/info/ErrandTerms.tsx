import {StyleSheet, TouchableOpacity} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {hp} from '@/utils/sizing';

/** Leads to the operator's terms for this errand. */
export function ErrandTerms({isPickAndDrop}: {isPickAndDrop: boolean}) {
  const text = useText();
  const go = useGo();
  const params = {from_service: true, is_from_pick_and_drop: isPickAndDrop};
  return (
    <TouchableOpacity
      accessibilityRole="link"
      style={styles.link}
      onPress={() => go('Settings', 'TermsAndConditions', params)}>
      <CustomText type="P2" textAlign="center" color={colors.primary}>
        {text('terms_and_conditions_in_settings', 'Terms and conditions')}
      </CustomText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({link: {alignSelf: 'center', paddingVertical: hp(8)}});

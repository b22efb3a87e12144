import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {hideLaunchScreen} from '@/device/launchScreen';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

/** Stands in for the whole app after a fault that no page or row has caught. */
export function AppFailure({onRetry}: {onRetry: () => void}) {
  const text = useText();
  useEffect(() => hideLaunchScreen(), []);
  return (
    <View style={styles.page}>
      <CustomText type="H3" textAlign="center" accessibilityRole="header">
        {text('app_failed_title')}
      </CustomText>
      <CustomText type="P1" color={colors.TextUnselected} textAlign="center">
        {text('page_failed_text')}
      </CustomText>
      <ButtonV2 size="medium" onPress={onRetry}>
        {text('retry')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: hp(16),
    padding: wp(40),
    backgroundColor: colors.background,
  },
});

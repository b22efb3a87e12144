import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

/** In place of an answer that has not come. */
export function FailedAnswer({onRetry}: {onRetry: () => void}) {
  const text = useText();
  return (
    <View role="alert" style={styles.box}>
      <CustomText type="P1" color={colors.TextSelected}>
        {text('movaroAI_failed', 'Sorry, I could not answer that.')}
      </CustomText>
      <ButtonV2 size="small" variant="default" onPress={onRetry}>
        {text('retry', 'Try again')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {alignItems: 'flex-start', gap: hp(8), paddingHorizontal: wp(16)},
});

import {Pressable} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

export function TcButton({onPress}: {onPress: () => void}) {
  const text = useText();
  return (
    <Pressable accessibilityRole="link" hitSlop={6} onPress={onPress}>
      <CustomText type="P3" line={1} textAlign="center">
        {`${text('cancel_anytime', 'Cancel anytime')} `}
        <CustomText type="P3" color={colors.secondary.light}>
          {text('terms_conditions_apply', 'T&C Apply.')}
        </CustomText>
      </CustomText>
    </Pressable>
  );
}

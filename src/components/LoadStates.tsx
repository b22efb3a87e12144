import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

/** Where a form will stand. */
export const FormBones = () => (
  <View style={styles.bones}>
    {Array.from({length: 6}, (_, index) => (
      <Bone key={index} width="100%" height={wp(60)} radius={normalize(16)} />
    ))}
  </View>
);

/** A page whose data did not come: why, and another try. */
export function LoadFailure({message, onRetry}: {message: string; onRetry: () => void}) {
  const text = useText();
  return (
    <View style={styles.failure}>
      <View style={styles.icon}>
        <Icon name="restart-line" size={wp(32)} color={colors.primary} />
      </View>
      <CustomText type="P1_MEDIUM" textAlign="center" color={colors.TextSelected}>
        {message || text('something_went_wrong', 'Something went wrong')}
      </CustomText>
      <ButtonV2 size="medium" onPress={onRetry} style={styles.retry}>
        {text('retry', 'Try again')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  bones: {
    gap: hp(12),
    margin: wp(16),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: hp(16),
    padding: wp(32),
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(80),
    height: wp(80),
    borderRadius: wp(40),
    // Stands out from white pages and from grey ones.
    backgroundColor: '#EADDFB',
  },
  retry: {minWidth: wp(160)},
});

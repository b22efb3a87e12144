import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {colors, LIGHT_RED} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {
  title?: string;
  description?: string;
  image?: string;
  action?: 'retry' | 'navigate';
  onPress?: () => void;
};

/** Tells of a payment that failed. What a press does is its owner's matter. */
export function RetryPaymentCard({title, description, image, action, onPress}: Props) {
  const text = useText();
  return (
    // The control at its end is the button for screen readers and the keyboard, where there is one.
    <Pressable
      accessible={!action}
      accessibilityRole={action ? undefined : 'button'}
      tabIndex={action ? -1 : 0}
      disabled={!onPress}
      onPress={onPress}
      style={styles.card}>
      {image ? (
        <Picture source={image} resizeMode="contain" style={styles.picture} />
      ) : (
        <Icon name="bank-card" size={wp(32)} color={colors.danger} />
      )}
      <View style={styles.texts}>
        {title ? (
          <CustomText type="P2_BOLD" color={colors.TextSelected} lineHeight={normalize(16)}>
            {title}
          </CustomText>
        ) : null}
        {description ? (
          <CustomText type="P3" color={colors.TextUnselected} lineHeight={normalize(16)}>
            {description}
          </CustomText>
        ) : null}
      </View>
      {action === 'retry' && (
        <ButtonV2 variant="default" size="xs" icon="ri-restart-line" onPress={onPress}>
          {text('retry', 'Retry')}
        </ButtonV2>
      )}
      {action === 'navigate' && (
        <CircleButtonV2
          size="small"
          iconName={isRTL() ? 'ri-arrow-left-s-line' : 'ri-arrow-right-s-line'}
          iconSize={wp(16)}
          accessibilityLabel={description || title}
          onPress={onPress}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    marginHorizontal: wp(16),
    marginVertical: hp(20),
    paddingHorizontal: wp(16),
    paddingVertical: hp(20),
    borderRadius: hp(16),
    backgroundColor: LIGHT_RED,
  },
  picture: {width: wp(32), height: wp(32)},
  texts: {flex: 1, gap: hp(4)},
});

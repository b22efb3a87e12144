import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Card} from '@/records/common';
import type {ProRefusal} from '@/records/pro';
import {hp, wp} from '@/utils/sizing';

type Props = Partial<Card> & {
  variant: ProRefusal['error'];
  onConfirm: () => void;
  onContact?: () => void;
};

export function ProVoucherConfigMessage({
  variant,
  image,
  title,
  description,
  onConfirm,
  onContact,
}: Props) {
  const text = useText();
  return (
    <>
      <View style={styles.message}>
        {image ? (
          <Picture source={{uri: image}} resizeMode="contain" style={styles.picture} />
        ) : null}
        <CustomText type="H3" textAlign="center" accessibilityRole="header">
          {title || text('something_went_wrong', 'Something went wrong')}
        </CustomText>
        {description ? (
          <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
            {description}
          </CustomText>
        ) : null}
      </View>
      <PageFooter>
        <View style={styles.buttons}>
          {variant === 'voucher_error' && onContact && (
            <ButtonV2 flex variant="secondary" size="medium" onPress={onContact}>
              {text('Contact_Us_for_menu', 'Contact us')}
            </ButtonV2>
          )}
          <ButtonV2 flex variant="pro" size="medium" onPress={onConfirm}>
            {text('OK', 'OK')}
          </ButtonV2>
        </View>
      </PageFooter>
    </>
  );
}

const styles = StyleSheet.create({
  message: {alignItems: 'center', gap: 8, padding: 24},
  picture: {width: wp(120), height: hp(200)},
  buttons: {flexDirection: 'row', gap: 8},
});

import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CardNotice} from '@/records/payment';

const DESCRIPTION =
  'At Movaro, we ensure that we do not retain any of your card details.Your payment details are securely transmitted to a payment processor using SSL encryption,which encrypts all your information.Furthermore, your information is tokenised by the payment processor,which replaces sensitive information with non-sensitive data.The payment processor handles your information with the highest industry security standards,as it is fully compliant with PCI regulations.';

type Props = {isOpen: boolean; notice: CardNotice; onClose: () => void};

export function CardSecuritySheet({isOpen, notice, onClose}: Props) {
  const text = useText();
  const title =
    notice.dibsy_security_title || text('card_security_title', 'Card security information');
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={title}>
      <SheetBody>
        <View style={styles.seal}>
          <Icon name="lock" size={44} color={colors.primary} />
        </View>
        <CustomText type="H4" textAlign="center">
          {notice.dibsy_security_sub_title ||
            text(
              'card_security_subtitle',
              'The security of your information is our utmost concern',
            )}
        </CustomText>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected} style={styles.words}>
          {notice.dibsy_security_description || text('card_security_description', DESCRIPTION)}
        </CustomText>
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  seal: {alignSelf: 'center', padding: 26, borderRadius: 48, backgroundColor: colors.background},
  words: {marginBottom: 8},
});

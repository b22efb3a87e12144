import {useEffect} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Receiver} from '@/components/icons/Receiver';
import {Sheet} from '@/components/Sheet';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {useContact} from '@/hooks/useContact';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

type HelpSheetProps = {isOpen: boolean; onClose: () => void; onClosed?: () => void};

/** A call to customer care for whoever gets no code. */
export function HelpSheet({isOpen, onClose, onClosed}: HelpSheetProps) {
  const text = useText();
  const contact = useContact();
  const insets = useSafeAreaInsets();
  const careNumber = useAppSelector(state => state.splash.splashData.customer_care);
  const title = text('help_title', 'Do you need any help?');
  useEffect(() => {
    if (isOpen) {
      Keyboard.dismiss();
    }
  }, [isOpen]);
  return (
    <Sheet isOpen={isOpen} label={title} onClose={onClose} onClosed={onClosed}>
      <View style={[styles.content, {paddingBottom: insets.bottom + hp(24)}]}>
        <CustomText type="H3" textAlign="center" accessibilityRole="header">
          {title}
        </CustomText>
        <CustomText textAlign="center" color={colors.TextUnselected}>
          {text(
            'help_content',
            'Our customer support team is happy to help and answer any questions you may have',
          )}
        </CustomText>
        <ButtonV2
          icon={Receiver}
          onPress={() => {
            if (careNumber) {
              void contact.call(careNumber, text('no_phone_calls_title'));
            }
            onClose();
          }}
          style={styles.call}>
          {text('call_to_cc', 'Call To Customer Care')}
        </ButtonV2>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: hp(8), paddingTop: hp(8), paddingHorizontal: wp(24)},
  call: {marginTop: hp(16)},
});

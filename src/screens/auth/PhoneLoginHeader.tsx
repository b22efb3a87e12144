import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {HelpSheet} from '@/components/form/HelpSheet';
import BackArrowButton from '@/components/headers/BackArrowButton';
import {BAR_END, BAR_SIDE, useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

type PhoneLoginHeaderProps = {
  otpPage?: boolean;
  /** Called when the help sheet has closed. */
  onModalClose?: () => void;
};

/** Lets the customer out of the sign-in; on the code page, back to the number or on to help. */
export function PhoneLoginHeader({otpPage = false, onModalClose}: PhoneLoginHeaderProps) {
  const text = useText();
  const goBack = useGoBack();
  const paddingTop = useBarTop();
  const [isHelping, setHelping] = useState(false);
  return (
    <View style={[styles.bar, {paddingTop}]}>
      <FocusedStatusBar barStyle="dark-content" />
      {otpPage && <BackArrowButton />}
      <ButtonV2
        variant="secondary"
        size="xs"
        onPress={() => {
          haptic('impactLight');
          if (otpPage) {
            setHelping(true);
          } else {
            goBack();
          }
        }}
        style={styles.end}>
        {otpPage ? text('help', 'Help') : text('SKIP', 'Skip')}
      </ButtonV2>
      {otpPage && (
        <HelpSheet isOpen={isHelping} onClose={() => setHelping(false)} onClosed={onModalClose} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: hp(56),
    paddingBottom: BAR_END,
    paddingHorizontal: BAR_SIDE,
  },
  end: {marginStart: 'auto', minHeight: wp(36), paddingHorizontal: wp(18)},
});

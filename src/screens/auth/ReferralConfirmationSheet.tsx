import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {Question} from '@/records/common';
import {hp, wp} from '@/utils/sizing';

type ReferralConfirmationSheetProps = {
  confirmation: Question | null;
  isLoading: boolean;
  onConfirmPressed: () => void;
  onClose: () => void;
};

/** Asks whether to go on without a referral code that nobody knows. */
export function ReferralConfirmationSheet({
  confirmation,
  isLoading,
  onConfirmPressed,
  onClose,
}: ReferralConfirmationSheetProps) {
  const insets = useSafeAreaInsets();
  // The sheet still shows its question while it slides out.
  const [question, setQuestion] = useState(confirmation);
  if (confirmation && confirmation !== question) {
    setQuestion(confirmation);
  }
  return (
    <Sheet isOpen={confirmation !== null} label={question?.title} onClose={onClose}>
      <View style={[styles.content, {paddingBottom: insets.bottom + hp(16)}]}>
        <CustomText type="H4_SB" textAlign="center" accessibilityRole="header">
          {question?.title}
        </CustomText>
        <CustomText type="P2" textAlign="center" color={colors.secondary.light}>
          {question?.description}
        </CustomText>
        <View style={styles.buttons}>
          <ButtonV2
            isLoading={isLoading}
            onPress={() => {
              haptic('impactLight');
              onConfirmPressed();
            }}>
            {question?.confirmText}
          </ButtonV2>
          <ButtonV2 variant="primary_text" onPress={onClose}>
            {question?.cancelText}
          </ButtonV2>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: hp(8), paddingTop: hp(8), paddingHorizontal: wp(24)},
  buttons: {gap: hp(4), marginTop: hp(16)},
});

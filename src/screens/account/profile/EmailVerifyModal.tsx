import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {isReachable} from '@/components/form/profileForm';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectProfile} from '@/store/profile/profileSlice';
import {hp, wp} from '@/utils/sizing';

type EmailVerifyModalProps = {
  isVisible: boolean;
  onClose: () => void;
  /** Called when the sheet has left, and the page takes the focus again. */
  handleOnEdit: () => void;
  isSending: boolean;
  handleOnVerify: () => Promise<void>;
};

/** Asks whether the profile's e-mail is right, if it is one that a code can be sent to. */
export function EmailVerifyModal({
  isVisible,
  onClose,
  handleOnEdit,
  isSending,
  handleOnVerify,
}: EmailVerifyModalProps) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const email = useAppSelector(state => selectProfile(state).email_id);
  const isCustomer = useAppSelector(({auth}) => auth.isLogin && (auth.userData.id ?? 0) > 1);
  const isEditing = useRef(false);
  const isUsable = isCustomer && isReachable(email);
  const title = text('verify_email', 'Verify Email');

  return (
    <Sheet
      isOpen={isVisible && isUsable}
      title={title}
      onClose={onClose}
      onClosed={() => {
        if (isEditing.current) {
          isEditing.current = false;
          handleOnEdit();
        }
      }}>
      <View style={[styles.content, {paddingBottom: insets.bottom + hp(16)}]}>
        <View style={styles.icon}>
          <Icon name="mail-line" size={wp(36)} color={colors.primary} />
        </View>
        <CustomText type="P1" textAlign="center" color={colors.TextUnselected}>
          {text('verify_email_question', 'Is this your correct email ?')}
        </CustomText>
        <CustomText type="H4" textAlign="center" color={colors.TextSelected}>
          {email}
        </CustomText>
        <View style={styles.buttons}>
          <ButtonV2 size="medium" isLoading={isSending} onPress={handleOnVerify}>
            {title}
          </ButtonV2>
          <ButtonV2
            size="medium"
            variant="secondary"
            onPress={() => {
              isEditing.current = true;
              onClose();
            }}>
            {text('edit_email', 'Edit email')}
          </ButtonV2>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: hp(8), paddingHorizontal: wp(24)},
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(80),
    height: wp(80),
    marginBottom: hp(8),
    borderRadius: wp(40),
    backgroundColor: colors.background,
  },
  buttons: {alignSelf: 'stretch', gap: hp(8), marginTop: hp(16)},
});

import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useSnackbar} from '@/components/feedback';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useIsLate} from '@/hooks/useIsLate';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {logoutNow} from '@/screens/account/useLogout';
import {useAppDispatch} from '@/store/hooks';
import {deleteUser} from '@/store/profile/profileRequests';
import {hp, wp} from '@/utils/sizing';

type DeleteAccountSheetProps = {isOpen: boolean; onClose: () => void};

export function DeleteAccountSheet({isOpen, onClose}: DeleteAccountSheetProps) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const insets = useSafeAreaInsets();
  const {send, isBusy: isDeleting} = useSend();
  const isLate = useIsLate(isDeleting);
  const title = text('delete_account_popup_header', 'Delete Account');

  const keep = () => {
    haptic('impactLight');
    onClose();
  };
  const deleteAccountForce = () => {
    haptic('impactLight');
    return send({
      request: () => dispatch(deleteUser()).unwrap(),
      // The account is gone, wherever the customer is by now.
      keep: () => {
        onClose();
        return logoutNow();
      },
      // The sheet's buttons stay in reach.
      onFailed: message => openSnackbar({variant: 'error', position: 'top', message}),
    });
  };
  return (
    <Sheet isOpen={isOpen} title={title} isDismissible={!isDeleting || isLate} onClose={keep}>
      <View style={[styles.content, {paddingBottom: insets.bottom + hp(16)}]}>
        <CustomText type="P1" textAlign="center" color={colors.TextSelected} style={styles.text}>
          {text('delete_account_popup_dscrptn', 'We’re sorry to see you go ☹\uFE0F')}
        </CustomText>
        <ButtonV2 disabled={isDeleting} onPress={keep}>
          {text('keep_my_account_button_title', 'Nevermind, Keep my account')}
        </ButtonV2>
        <ButtonV2 variant="danger" isLoading={isDeleting} onPress={deleteAccountForce} isOutlined>
          {text('delete_my_account_confirm', 'Delete my Account')}
        </ButtonV2>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: hp(12), paddingHorizontal: wp(24)},
  text: {marginBottom: hp(12)},
});

import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import MovaroProLogo from '@/components/icons/MovaroProLogo';
import {PageFooter} from '@/components/PageFooter';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {returnTo} from '@/hooks/moves';
import {useText} from '@/hooks/useText';
import type {CouponReply} from '@/records/pro';
import {SHEET_CHANGE_MS} from '@/screens/pro/feedback';
import {useAppDispatch} from '@/store/hooks';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';
import {hp} from '@/utils/sizing';

/** Gives the function that tells of a redeemed code, once the sheet before it has gone. */
export function useCouponSuccess() {
  const {openModal} = useCustomModal();
  return (reply: Partial<CouponReply>) => {
    const sheet = {fullFlow: true, nonDismissible: true, children: <CouponSuccess {...reply} />};
    setTimeout(() => openModal(sheet), SHEET_CHANGE_MS);
  };
}

function CouponSuccess({title, description, banner}: Partial<CouponReply>) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {closeModal} = useCustomModal();
  function close() {
    closeModal();
    returnTo('Bottom', 'Account');
    void dispatch(refreshMembership());
  }
  return (
    <>
      <View style={[styles.banner, {backgroundColor: colors.app.pro.light}]}>
        {banner ? (
          <Picture source={{uri: banner}} style={StyleSheet.absoluteFill} />
        ) : (
          <MovaroProLogo />
        )}
      </View>
      <View style={styles.texts}>
        <CustomText type="H3" textAlign="center" accessibilityRole="header">
          {title || text('subscription_success_title', 'Congratulations')}
        </CustomText>
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {description ||
            text(
              'subscription_success_message',
              'Your subscription has been successfully activated.',
            )}
        </CustomText>
      </View>
      <PageFooter>
        <ButtonV2 variant="secondary" size="medium" onPress={close}>
          {text('close', 'Close')}
        </ButtonV2>
      </PageFooter>
    </>
  );
}

const styles = StyleSheet.create({
  banner: {height: hp(142), alignItems: 'center', justifyContent: 'center'},
  texts: {gap: 8, padding: 24},
});

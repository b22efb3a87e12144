import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import type {TextField} from '@/components/CustomTextInput';
import {DetailFields} from '@/components/form/DetailFields';
import {focusNext} from '@/components/form/fieldFocus';
import {Form} from '@/components/form/Form';
import {NameFields} from '@/components/form/NameFields';
import {TextInputCustom} from '@/components/form/TextInputCustom';
import {FormBones} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import {useAppSelector} from '@/store/hooks';
import {hp, normalize, wp} from '@/utils/sizing';

import {DeleteAccountSheet} from './profile/DeleteAccountSheet';
import {EmailVerifyModal} from './profile/EmailVerifyModal';
import {useProfileDetails} from './profile/useProfileDetails';
import {useLogout} from './useLogout';

export default function ProfileDetails() {
  const text = useText();
  const logout = useLogout();
  const profile = useProfileDetails();
  const {form, setAskingForEmail, SendOtp} = profile;
  const callingCode = useAppSelector(state => state.auth.userData.country_mobile_code ?? '');
  const emailField = useRef<TextField>(null);
  const [isDeleting, setDeleting] = useState(false);

  const renderForm = () => (
    <>
      <PageScroll>
        <View style={styles.card}>
          <View style={styles.number}>
            <CustomText color={colors.TextUnselected}>
              {text('mobile_number', 'Mobile number')}
            </CustomText>
            <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
              {leftToRight(`${callingCode} ${form.mobile_number}`)}
            </CustomText>
          </View>
          <Form needsButton onSubmit={profile.hasChanged ? profile.UpdateUserProfile : undefined}>
            <NameFields
              form={form}
              wrong={profile.wrong}
              onChange={profile.change}
              emailField={emailField}
              emailButton={
                profile.needsProof
                  ? {label: text('verify', 'Verify'), onPress: () => void SendOtp()}
                  : undefined
              }
            />
            <TextInputCustom
              placeholder={text('member_number', 'Member number')}
              text={form.Zodaz_ID}
              autoCapitalize="characters"
              onChangeText={Zodaz_ID => profile.change({Zodaz_ID})}
            />
          </Form>
          <DetailFields form={form} onChange={profile.change} />
        </View>
        <ButtonV2 variant="default" size="medium" onPress={logout}>
          {text('Logout', 'Sign out')}
        </ButtonV2>
        <ButtonV2 variant="danger" size="medium" onPress={() => setDeleting(true)}>
          {text('delete_account', 'Delete account')}
        </ButtonV2>
      </PageScroll>
      <EmailVerifyModal
        isVisible={profile.isAskingForEmail}
        onClose={() => setAskingForEmail(false)}
        handleOnEdit={() => focusNext(emailField)}
        isSending={profile.isSendingOtp}
        handleOnVerify={SendOtp}
      />
      <DeleteAccountSheet isOpen={isDeleting} onClose={() => setDeleting(false)} />
    </>
  );
  const footer = (
    <PageFooter>
      <ButtonV2
        disabled={!profile.hasChanged}
        isLoading={profile.isSaving}
        onPress={profile.UpdateUserProfile}>
        {text('SaveButton', 'Save')}
      </ButtonV2>
    </PageFooter>
  );
  return (
    <Page title={text('profile', 'Profile')} load={profile} bones={<FormBones />} footer={footer}>
      {renderForm}
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: hp(12),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  number: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: wp(12),
    paddingHorizontal: wp(4),
    paddingBottom: hp(4),
  },
});

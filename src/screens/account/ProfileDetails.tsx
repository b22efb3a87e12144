import {useRef, useState} from 'react';
import {KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import type {TextField} from '@/components/CustomTextInput';
import {DetailFields} from '@/components/form/DetailFields';
import {focusNext} from '@/components/form/fieldFocus';
import {Form} from '@/components/form/Form';
import {NameFields} from '@/components/form/NameFields';
import {TextInputCustom} from '@/components/form/TextInputCustom';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {FormBones, LoadFailure} from '@/components/LoadStates';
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
  const insets = useSafeAreaInsets();
  const logout = useLogout();
  const profile = useProfileDetails();
  const {status, form, setAskingForEmail, SendOtp} = profile;
  const callingCode = useAppSelector(state => state.auth.userData.country_mobile_code ?? '');
  const emailField = useRef<TextField>(null);
  const [isDeleting, setDeleting] = useState(false);

  const renderForm = () => (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.fill}
        contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <View style={styles.number}>
            <CustomText color={colors.TextUnselected}>
              {text('mobile_number', 'Mobile number')}
            </CustomText>
            <CustomText type="P1_MEDIUM" color={colors.TextSelected}>
              {leftToRight(`${callingCode} ${form.mobile_number}`)}
            </CustomText>
          </View>
          <Form onSubmit={profile.hasChanged ? profile.UpdateUserProfile : undefined}>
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
          {text('Logout', 'Log out')}
        </ButtonV2>
        <ButtonV2 variant="danger" size="medium" onPress={() => setDeleting(true)}>
          {text('delete_account', 'Delete account')}
        </ButtonV2>
      </ScrollView>
      <View style={[styles.footer, {paddingBottom: Math.max(insets.bottom, hp(16))}]}>
        <ButtonV2
          disabled={!profile.hasChanged}
          isLoading={profile.isSaving}
          onPress={profile.UpdateUserProfile}>
          {text('SaveButton', 'Save')}
        </ButtonV2>
      </View>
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
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <TopNavbarV3 left="go_back" title={text('profile', 'Profile')} />
      {status === 'loading' && <FormBones />}
      {status === 'failed' && <LoadFailure message={profile.failure} onRetry={profile.retry} />}
      {status === 'ready' && renderForm()}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  fill: {flex: 1},
  content: {gap: hp(12), padding: wp(16)},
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
  footer: {
    paddingTop: hp(12),
    paddingHorizontal: wp(16),
    borderTopStartRadius: normalize(24),
    borderTopEndRadius: normalize(24),
    backgroundColor: colors.white,
  },
});

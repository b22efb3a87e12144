import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {DetailFields} from '@/components/form/DetailFields';
import {Form} from '@/components/form/Form';
import {NameFields} from '@/components/form/NameFields';
import {TextInputCustom} from '@/components/form/TextInputCustom';
import BackArrowButton from '@/components/headers/BackArrowButton';
import {useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageHeading} from '@/components/headers/PageHeading';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {AuthLayout} from './AuthLayout';
import {ReferralConfirmationSheet} from './ReferralConfirmationSheet';
import {Title} from './Title';
import {useRegistration} from './useRegistration';

export default function AuthProfile() {
  const text = useText();
  const paddingTop = useBarTop();
  const {form, wrong, isSending, isCodeValid, change, RegisterUser, ...question} =
    useRegistration();
  return (
    <AuthLayout
      header={
        <View style={[styles.header, {paddingTop}]}>
          <FocusedStatusBar barStyle="dark-content" />
          <BackArrowButton />
        </View>
      }
      bottom={
        <ButtonV2 isLoading={isSending && !question.confirmation} onPress={() => RegisterUser()}>
          {text('create_account', 'Create account')}
        </ButtonV2>
      }>
      <View style={styles.form}>
        <View style={styles.texts}>
          <PageHeading type="H1" color={colors.TextSelected}>
            {text('registration_title', 'Nice to meet you')}
          </PageHeading>
          <CustomText type="P1" color={colors.TextUnselected}>
            {text('registration_description', 'Tell us who we deliver to.')}
          </CustomText>
        </View>
        <Form needsButton onSubmit={() => RegisterUser()}>
          <NameFields form={form} wrong={wrong} onChange={change} />
          <Title label={text('about_you', 'About you')} isOptional />
          <DetailFields form={form} onChange={change} />
          <Title label={text('referral_code', 'Referral code')} isOptional />
          <TextInputCustom
            placeholder={text('referral_code_hint', 'Code of a friend')}
            text={form.referral_code}
            isInvalid={!isCodeValid}
            autoCapitalize="characters"
            onChangeText={referral_code => change({referral_code})}
          />
        </Form>
      </View>
      <ReferralConfirmationSheet
        confirmation={question.confirmation}
        isLoading={isSending}
        onConfirmPressed={() => RegisterUser(true)}
        onClose={question.closeConfirmation}
      />
    </AuthLayout>
  );
}

const styles = StyleSheet.create({
  header: {minHeight: hp(56), paddingBottom: hp(8), paddingHorizontal: wp(16)},
  form: {gap: hp(12)},
  texts: {gap: hp(8), marginBottom: hp(4)},
});

import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {haptic} from '@/device/haptics';
import {leaveAuth} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {AuthParams} from '@/navigation/params';
import type {Question} from '@/records/common';
import {
  authInitialValues,
  birthDateToSend,
  validateEmail,
  type WrongFields,
} from '@/screens/account/shared/profileForm';
import {useProfileForm} from '@/screens/account/shared/useProfileForm';
import AnalyticService from '@/services/analytics/AnalyticService';
import {registerAction} from '@/store/auth/signInRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {selectNotificationFlowReferralCode} from '@/store/services/servicesSlice';

import {reportSignedIn} from './signedInSteps';

type Form = typeof authInitialValues;

const wrongFieldsOf = ({first_name, last_name, email_id}: Form): WrongFields => ({
  first_name: first_name.trim() === '',
  last_name: last_name.trim() === '',
  // Whoever has none goes without.
  email_id: email_id.trim() !== '' && !validateEmail(email_id.trim()),
});

/** The form of a customer whose number has just been proved. */
export function useRegistration() {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const {MobileNumber, payload} = useRoute<RouteProp<AuthParams, 'AuthProfile'>>().params;
  const invitedBy = useAppSelector(selectNotificationFlowReferralCode);
  const {form, wrong, setWrong, change} = useProfileForm<Form>({
    ...authInitialValues,
    referral_code: String(invitedBy ?? '').trim(),
  });
  const [isSending, setSending] = useState(false);
  const [confirmation, setConfirmation] = useState<Question | null>(null);
  const [isCodeValid, setCodeValid] = useState(true);

  async function register(withoutCode: boolean) {
    setSending(true);
    const outcome = await dispatch(
      registerAction({
        country_mobile_code: payload.country_mobile_code,
        country_id: payload.country_id,
        firstname: form.first_name.trim(),
        lastname: form.last_name.trim(),
        mobile_number: MobileNumber,
        email: form.email_id.trim(),
        AppVersion: deviceInfo.appVersion,
        date_of_birth: birthDateToSend(form.selected_dob),
        nationality: form.selected_nationality?.id ?? null,
        gender: form.selected_gender_value,
        location_id: undefined,
        referral_code: withoutCode ? null : form.referral_code.trim(),
      }),
    );
    setSending(false);
    if (registerAction.rejected.match(outcome)) {
      setConfirmation(null);
      notice(outcome.error.message ?? '', {title: text('Sorry', 'Sorry')});
      return;
    }
    const {referralCodeConfirmation} = outcome.payload;
    if (referralCodeConfirmation) {
      setCodeValid(false);
      setConfirmation(referralCodeConfirmation);
      return;
    }
    setConfirmation(null);
    dispatch(setHomeIsLoading(true));
    leaveAuth();
    void reportSignedIn('registration');
  }

  return {
    form,
    wrong,
    isSending,
    confirmation,
    isCodeValid,
    closeConfirmation: () => setConfirmation(null),
    change: (part: Partial<Form>) => {
      change(part);
      setCodeValid(isCodeValid || 'referral_code' in part);
    },
    /** `withoutCode` registers although nobody has the referral code. */
    RegisterUser: async (withoutCode = false) => {
      haptic('impactLight');
      if (!withoutCode && form.referral_code) {
        AnalyticService.recordEvent('Entered Referral Code', null, {
          Screen: 'Registration',
          ReferralCode: form.referral_code,
        });
      }
      const found = wrongFieldsOf(form);
      setWrong(found);
      if (Object.values(found).includes(true)) {
        notice(text('fields_not_valid', 'Some fields are not valid.!'), {
          title: text('Sorry', 'Sorry'),
        });
        return;
      }
      await register(withoutCode);
    },
  };
}

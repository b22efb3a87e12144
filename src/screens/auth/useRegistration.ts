import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {
  authInitialValues,
  birthDateToSend,
  validateEmail,
  type WrongFields,
} from '@/components/form/profileForm';
import {useProfileForm} from '@/components/form/useProfileForm';
import {deviceInfo} from '@/device/deviceInfo';
import {haptic} from '@/device/haptics';
import {leaveAuth} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {AuthParams} from '@/navigation/params';
import type {Question} from '@/records/common';
import AnalyticService from '@/services/analytics/AnalyticService';
import {registerAction} from '@/store/auth/signInRequests';
import {withSessionSaved} from '@/store/auth/withSessionSaved';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {selectNotificationFlowReferralCode} from '@/store/services/servicesSlice';
import {setFavouriteList} from '@/store/splash/setFavouriteList';
import {typedCode} from '@/utils/digits';

import {GetLoadingDetails} from './registrationPosition';
import {nearLocation, reportSignedIn} from './signedInSteps';

/** For a form that was opened without the request for its code. */
const HOME_COUNTRY = {code: '+974', id: 1};

type Form = typeof authInitialValues;

const wrongFieldsOf = ({first_name, last_name, email_id}: Form): WrongFields => ({
  first_name: first_name.trim() === '',
  last_name: last_name.trim() === '',
  // The e-mail address is optional.
  email_id: email_id.trim() !== '' && !validateEmail(email_id.trim()),
});

/** The form of a customer whose number has just been proved. */
export function useRegistration() {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const {MobileNumber, payload} = useRoute<RouteProp<AuthParams, 'AuthProfile'>>().params;
  const usualCode = useAppSelector(state => state.splash.splashData.country_mobile_code);
  const invitedBy = useAppSelector(selectNotificationFlowReferralCode);
  const {form, wrong, setWrong, change} = useProfileForm<Form>(authInitialValues);
  const {send, isBusy} = useSend();
  const [confirmation, setConfirmation] = useState<Question | null>(null);
  const [isCodeValid, setCodeValid] = useState(true);

  useEffect(() => void dispatch(GetLoadingDetails()), [dispatch]);

  // Some look for the friend's link only when the form asks for a code.
  const takeCode = useEffectEvent(() => {
    if (invitedBy && !form.referral_code.trim()) {
      change({referral_code: invitedBy.trim()});
    }
  });
  useEffect(() => takeCode(), [invitedBy]);

  const toRegistration = (withoutCode: boolean) => ({
    country_mobile_code: payload?.country_mobile_code ?? (usualCode || HOME_COUNTRY.code),
    country_id: payload?.country_id ?? HOME_COUNTRY.id,
    firstname: form.first_name.trim(),
    lastname: form.last_name.trim(),
    mobile_number: MobileNumber,
    email: form.email_id.trim(),
    AppVersion: deviceInfo.appVersion,
    date_of_birth: birthDateToSend(form.selected_dob),
    nationality: form.selected_nationality?.id ?? null,
    gender: form.selected_gender_value,
    location_id: undefined,
    referral_code: withoutCode ? null : typedCode(form.referral_code),
  });

  const register = (withoutCode: boolean) =>
    send({
      request: () =>
        withSessionSaved(dispatch(registerAction(toRegistration(withoutCode))).unwrap()),
      keep: ({referralCodeConfirmation = null}) => {
        setConfirmation(referralCodeConfirmation);
        setCodeValid(!referralCodeConfirmation);
        if (!referralCodeConfirmation) {
          void dispatch(nearLocation());
          dispatch(setHomeIsLoading(true));
          void dispatch(setFavouriteList());
          leaveAuth();
          dispatch(reportSignedIn('registration'));
        }
      },
      onFailed: message => {
        setConfirmation(null);
        notice(message, {title: text('Sorry', 'Sorry')});
      },
    });

  return {
    form,
    wrong,
    isSending: isBusy,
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

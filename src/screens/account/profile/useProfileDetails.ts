import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useState} from 'react';

import {
  hasChanged,
  isReachable,
  toProfileUpdate,
  validateEmail,
  type WrongFields,
} from '@/components/form/profileForm';
import {useProfileForm} from '@/components/form/useProfileForm';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getUserProfile, updateUserProfile} from '@/store/profile/profileRequests';
import {
  ProfileDetailsState,
  selectProfile,
  toProfileForm,
  updateLoader,
} from '@/store/profile/profileSlice';

import {useEmailCode} from './useEmailCode';

/** The profile form. It shows only once the profile has loaded, so that no blank one is saved. */
export function useProfileDetails() {
  const text = useText();
  const notice = useNotice();
  const goBack = useGoBack();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const {params} = useRoute<RouteProp<PrivateParams, 'ProfileDetails'>>();
  const asksForEmail = useAppSelector(state => state.splash.splashData.enable_email_verify_profile);
  const saved = useAppSelector(selectProfile);
  const {form, setForm, wrong, setWrong, change} = useProfileForm(ProfileDetailsState);
  const {send, isBusy} = useSend();
  const emailCode = useEmailCode();
  const [isAskingForEmail, setAskingForEmail] = useState(false);

  const loading = useLoad(async signal => {
    try {
      const {data} = await dispatch(getUserProfile(undefined, {signal})).unwrap();
      setForm(toProfileForm(data));
      setAskingForEmail(
        Boolean(asksForEmail) && !data.is_email_verified && !params?.isFromHomeScreen,
      );
    } finally {
      dispatch(updateLoader(false));
    }
  });

  const refuse = (message: string) => notice(message, {title: text('Sorry', 'Sorry')});

  const UpdateUserProfile = async () => {
    haptic('impactLight');
    const update = toProfileUpdate(form);
    const found: WrongFields = {
      // Old accounts may lack a name, so an empty one is wrong only where there was one.
      first_name: !update.first_name && saved.first_name !== '',
      last_name: !update.last_name && saved.last_name !== '',
      email_id: !validateEmail(update.email_id ?? ''),
    };
    setWrong(found);
    if (found.email_id) {
      refuse(text('email_is_invalid', 'Email is invalid !'));
      return;
    }
    if (found.first_name || found.last_name) {
      refuse(text('fields_not_valid', 'Some fields are not valid.!'));
      return;
    }
    await send({
      request: () => dispatch(updateUserProfile(update)).unwrap(),
      keep: () => {
        AnalyticService.profileSet({
          FirstName: update.first_name,
          LastName: update.last_name,
          Name: `${update.first_name} ${update.last_name}`,
          Email: update.email_id?.toLowerCase(),
        });
        // Other pages fill their forms from the record in the store.
        void dispatch(getUserProfile());
      },
      onDone: ({message_en = ''}) => {
        notice(message_en, {isDismissible: true});
        goBack();
      },
      onFailed: refuse,
    });
  };

  const SendOtp = async () => {
    const email = form.email_id.trim();
    await emailCode.send(email, {
      onDone: () =>
        navigation.navigate('EmailVarificationScreen', {params: {email, isFromHomeScreen: true}}),
    });
    setAskingForEmail(false);
  };

  return {
    ...loading,
    form,
    wrong,
    change,
    hasChanged: hasChanged(form, saved),
    needsProof: isReachable(form.email_id.trim()) && form.email_id.trim() !== saved.verifiedEmail,
    isAskingForEmail,
    setAskingForEmail,
    UpdateUserProfile,
    isSaving: isBusy,
    SendOtp,
    isSendingOtp: emailCode.isSending,
  };
}

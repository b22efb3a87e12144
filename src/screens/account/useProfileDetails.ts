import type {SerializedError} from '@reduxjs/toolkit';
import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  type CustomerProfile,
  getUserProfile,
  updateUserProfile,
} from '@/store/profile/profileRequests';
import {
  ProfileDetailsState,
  type ProfileForm,
  toProfileForm,
  updateLoader,
} from '@/store/profile/profileSlice';

import {toProfileUpdate, validateEmail, type WrongFields} from './shared/profileForm';

type Status = 'loading' | 'failed' | 'ready';

/** The customer's own record: nothing can be saved before it has come. */
export function useProfileDetails() {
  const text = useText();
  const notice = useNotice();
  const goBack = useGoBack();
  const dispatch = useAppDispatch();
  const {params} = useRoute<RouteProp<PrivateParams, 'ProfileDetails'>>();
  const asksForEmail = useAppSelector(
    state => state.splash.splashData.enable_email_verify_profile === true,
  );
  const [status, setStatus] = useState<Status>('loading');
  const [attempt, setAttempt] = useState(1);
  const [failure, setFailure] = useState('');
  const [loaded, setLoaded] = useState<ProfileForm>(ProfileDetailsState);
  const [form, setForm] = useState<ProfileForm>(ProfileDetailsState);
  const [verifiedEmail, setVerifiedEmail] = useState<string | null>(null);
  const [wrong, setWrong] = useState<WrongFields>({});
  const [isSaving, setSaving] = useState(false);
  const [isAskingForEmail, setAskingForEmail] = useState(false);

  const take = useEffectEvent((data: CustomerProfile | undefined) => {
    const next = toProfileForm(data);
    setLoaded(next);
    setForm(next);
    setVerifiedEmail(data?.is_email_verified ? next.email_id : null);
    setAskingForEmail(!data?.is_email_verified && asksForEmail && !params?.isFromHomeScreen);
    setStatus('ready');
  });
  useEffect(() => {
    dispatch(getUserProfile())
      .unwrap()
      .then(({data}) => take(data))
      .catch(({message}: SerializedError) => {
        setFailure(message ?? '');
        setStatus('failed');
      })
      .finally(() => dispatch(updateLoader(false)));
  }, [dispatch, attempt]);

  // Back from the code page: the back end has taken the address over together with its proof.
  const isEmailUpdated = params?.isEmailUpdated === true;
  const [hasNotedEmail, setNotedEmail] = useState(false);
  if (isEmailUpdated && !hasNotedEmail) {
    setNotedEmail(true);
    setVerifiedEmail(form.email_id);
    setLoaded({...loaded, email_id: form.email_id});
  }

  const refuse = (message: string) => notice(message, {title: text('Sorry', 'Sorry')});

  const UpdateUserProfile = async () => {
    haptic('impactLight');
    const update = toProfileUpdate(form);
    const found: WrongFields = {
      first_name: !update.first_name,
      last_name: !update.last_name,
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
    setSaving(true);
    const outcome = await dispatch(updateUserProfile(update));
    setSaving(false);
    if (updateUserProfile.rejected.match(outcome)) {
      refuse(outcome.error.message ?? '');
      return;
    }
    AnalyticService.profileSet({
      FirstName: update.first_name,
      LastName: update.last_name,
      Name: `${update.first_name} ${update.last_name}`,
      Email: update.email_id?.toLowerCase(),
    });
    // Other pages fill their forms from the record in the store.
    void dispatch(getUserProfile());
    notice(outcome.payload.message_en ?? '', {isDismissible: true});
    goBack();
  };

  return {
    status,
    failure,
    retry: () => {
      setStatus('loading');
      setAttempt(attempt + 1);
    },
    form,
    wrong,
    change: (part: Partial<ProfileForm>) => {
      setForm({...form, ...part});
      setWrong(Object.fromEntries(Object.entries(wrong).filter(([field]) => !(field in part))));
    },
    hasChanged: JSON.stringify(form) !== JSON.stringify(loaded),
    isEmailVerified: form.email_id !== '' && form.email_id === verifiedEmail,
    isAskingForEmail,
    setAskingForEmail,
    UpdateUserProfile,
    isSaving,
  };
}

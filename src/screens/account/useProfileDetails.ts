import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';

import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getUserProfile, updateUserProfile} from '@/store/profile/profileRequests';
import {ProfileDetailsState, toProfileForm, updateLoader} from '@/store/profile/profileSlice';

import {hasChanged, toProfileUpdate, validateEmail, type WrongFields} from './shared/profileForm';
import {useLoad} from '@/hooks/useLoad';
import {useProfileForm} from './shared/useProfileForm';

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
  const saved = useAppSelector(state => state.profile);
  const {form, setForm, wrong, setWrong, change} = useProfileForm(ProfileDetailsState);
  const [isSaving, setSaving] = useState(false);
  const [isAskingForEmail, setAskingForEmail] = useState(false);

  const loading = useLoad(async () => {
    try {
      const {data} = await dispatch(getUserProfile()).unwrap();
      setForm(toProfileForm(data));
      setAskingForEmail(!data?.is_email_verified && asksForEmail && !params?.isFromHomeScreen);
    } finally {
      dispatch(updateLoader(false));
    }
  });

  const refuse = (message: string) => notice(message, {title: text('Sorry', 'Sorry')});

  const UpdateUserProfile = async () => {
    haptic('impactLight');
    const update = toProfileUpdate(form);
    const found: WrongFields = {
      // Old accounts may lack a name; nobody loses one by mistake.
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
    ...loading,
    form,
    wrong,
    change,
    hasChanged: hasChanged(form, saved),
    needsProof: ![saved.verifiedEmail, ''].includes(form.email_id.trim()),
    isAskingForEmail,
    setAskingForEmail,
    UpdateUserProfile,
    isSaving,
  };
}

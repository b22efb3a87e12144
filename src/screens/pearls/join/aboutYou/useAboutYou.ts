import {useState} from 'react';

import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useSend} from '@/hooks/useSend';
import {useFailureToast} from '@/screens/pearls/join/useFailureToast';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getUserProfile, updateUserProfile} from '@/store/profile/profileRequests';
import {type ProfileForm, selectProfile} from '@/store/profile/profileSlice';

export type Missing = {dateOfBirth: boolean; nationality: boolean};

/** The customer's choices laid over their profile. What neither has is left out of the update. */
export function useAboutYou() {
  const go = useGo();
  const dispatch = useAppDispatch();
  const tellFailure = useFailureToast();
  const {send, isBusy} = useSend();
  const profile = useAppSelector(selectProfile);
  const {status} = useLoad(signal => dispatch(getUserProfile(undefined, {signal})).unwrap());
  const [choices, setChoices] = useState<Partial<ProfileForm>>({});
  const [wasRefused, setRefused] = useState(false);
  const [isAlertShown, setAlertShown] = useState(false);

  const form = {...profile, ...choices};
  const {selected_dob, selected_nationality, selected_gender_value, first_name, last_name} = form;

  const handleNext = () => {
    if (!selected_dob || !selected_nationality?.id) {
      setRefused(true);
      setAlertShown(true);
      return;
    }
    // The form does not show the names: those of an earlier load would undo a change made since.
    const isFresh = status === 'ready';
    const update = {
      partial_update: true,
      date_of_birth: selected_dob,
      nationality: selected_nationality,
      ...(selected_gender_value && {gender: selected_gender_value}),
      ...(isFresh && first_name && {first_name}),
      ...(isFresh && last_name && {last_name}),
    };
    void send({
      request: () => dispatch(updateUserProfile(update)).unwrap(),
      // Bookings fill their forms from the record in the store.
      keep: () => void dispatch(getUserProfile()),
      onDone: () => {
        AnalyticService.recordEvent('loyalty_about_you_next_click');
        setAlertShown(false);
        go('PEARL_NAVIGATOR', 'PEARL_INTERESTS');
      },
      onFailed: (_, error) => tellFailure(error),
    });
  };

  const errors: Missing = {
    dateOfBirth: wasRefused && !selected_dob,
    nationality: wasRefused && !selected_nationality?.id,
  };
  return {
    isLoading: status === 'loading',
    form,
    change: (part: Partial<ProfileForm>) => setChoices(earlier => ({...earlier, ...part})),
    errors,
    isAlertShown,
    setAlertShown,
    handleNext,
    isSaving: isBusy,
  };
}

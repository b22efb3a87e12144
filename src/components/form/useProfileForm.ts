import {useState} from 'react';

import type {ProfileForm} from '@/store/profile/profileSlice';

import type {WrongFields} from './profileForm';

/** A profile form's values, and which of its fields were refused. */
export function useProfileForm<Form extends ProfileForm>(start: Form) {
  const [form, setForm] = useState(start);
  const [wrong, setWrong] = useState<WrongFields>({});
  return {
    form,
    setForm,
    wrong,
    setWrong,
    change: (part: Partial<Form>) => {
      // A phone's autofill changes several fields before the next drawing.
      setForm(current => ({...current, ...part}));
      setWrong(current =>
        Object.fromEntries(Object.entries(current).filter(([field]) => !(field in part))),
      );
    },
  };
}

import type {Day} from '@/i18n/days';
import {today} from '@/i18n/days';
import type {ProfileUpdate} from '@/store/profile/profileRequests';
import {ProfileDetailsState, type ProfileForm} from '@/store/profile/profileSlice';

/** Where the registration begins. */
export const authInitialValues = {...ProfileDetailsState, referral_code: ''};

export const validateEmail = (email: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email);

export type WrongFields = Partial<Record<'first_name' | 'last_name' | 'email_id', boolean>>;

/** A birth date as the back end takes it. */
export const birthDateToSend = (day: Day | null): Day | null => (day && day < today() ? day : null);

/** What a save sends. */
export const toProfileUpdate = (form: ProfileForm): ProfileUpdate => ({
  email_id: form.email_id.trim(),
  first_name: form.first_name.trim(),
  last_name: form.last_name.trim(),
  QMID: form.Zodaz_ID,
  date_of_birth: birthDateToSend(form.selected_dob),
  nationality: form.selected_nationality?.id ?? null,
  gender: form.selected_gender_value,
});

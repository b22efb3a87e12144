import type {Day} from '@/i18n/days';
import {today} from '@/i18n/days';
import type {ProfileUpdate} from '@/store/profile/profileRequests';
import {ProfileDetailsState, type ProfileForm} from '@/store/profile/profileSlice';
import {typedCode} from '@/utils/digits';

/** The empty registration form. */
export const authInitialValues = {...ProfileDetailsState, referral_code: ''};

export const validateEmail = (email: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email);

/** Whether a code can be sent there. The back end hides parts of some addresses behind stars. */
export const isReachable = (email: string): boolean => validateEmail(email) && !email.includes('*');

/** What a part of the form shows and changes. */
export type FieldsProps = {form: ProfileForm; onChange: (part: Partial<ProfileForm>) => void};

export type WrongFields = Partial<Record<'first_name' | 'last_name' | 'email_id', boolean>>;

/** A birth date as the back end takes it. */
export const birthDateToSend = (day: Day | null): Day | null => (day && day < today() ? day : null);

/** Whether there is anything to save. */
export const hasChanged = (form: ProfileForm, saved: ProfileForm): boolean =>
  (Object.keys(form) as (keyof ProfileForm)[]).some(
    field => JSON.stringify(form[field]) !== JSON.stringify(saved[field]),
  );

/** What a save sends. */
export const toProfileUpdate = (form: ProfileForm): ProfileUpdate => ({
  email_id: form.email_id.trim(),
  first_name: form.first_name.trim(),
  last_name: form.last_name.trim(),
  QMID: typedCode(form.Zodaz_ID),
  date_of_birth: birthDateToSend(form.selected_dob),
  nationality: form.selected_nationality?.id ?? null,
  gender: form.selected_gender_value,
});

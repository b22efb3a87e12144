import {useText} from '@/hooks/useText';
import {resolveLabel} from '@/screens/pearls/join/resolveLabel';
import {useJoinContent} from '@/screens/pearls/join/useJoinContent';

import type {Missing} from './useAboutYou';

const ERROR_MESSAGES = {
  firstName: 'First name is required',
  lastName: 'Last name is required',
  gender: 'Gender is required',
  dateOfBirth: 'Date of birth is required',
  nationality: 'Nationality is required',
};

export function useGenderOptions() {
  const text = useText();
  return [
    {id: 1, label: text('Male', 'Male')},
    {id: 2, label: text('Female', 'Female')},
  ] as const;
}

/** The step's texts as the club's content has them, else the app's own. */
export function useAboutYouTexts(errors: Missing) {
  const text = useText();
  const {title, subtitle, date_of_birth_message, alerts} =
    useJoinContent().content?.about_you ?? {};

  const getAlertMessage = () => {
    if (errors.dateOfBirth && errors.nationality) {
      return resolveLabel(
        alerts?.date_of_birth_and_citizenship,
        text('pearls_select_both', 'Select your Date of birth and Citizenship to continue'),
      );
    }
    if (errors.nationality) {
      return resolveLabel(
        alerts?.citizenship,
        text('pearls_select_citizenship', 'Select your Citizenship to continue'),
      );
    }
    return errors.dateOfBirth
      ? resolveLabel(
          alerts?.date_of_birth,
          text('pearls_select_birth_date', 'Select your Date of birth to continue'),
        )
      : '';
  };

  return {
    title: resolveLabel(title, text('pearls_about_title', 'Tell us a little about you')),
    subtitle: resolveLabel(
      subtitle,
      text('pearls_about_subtitle', 'The more we know, the more your rewards feel made for you'),
    ),
    dateHint: errors.dateOfBirth
      ? text('pearls_birth_date_required', ERROR_MESSAGES.dateOfBirth)
      : resolveLabel(
          date_of_birth_message,
          text('pearls_birth_date_hint', 'so we can send you a little something on your day'),
        ),
    alert: getAlertMessage(),
  };
}

/*
 * Keeps the number, its country and the input error, and hands a number that is long enough to
 * useCodeRequest. Any edit or change of country clears the error.
 */
import {useState} from 'react';
import {Keyboard} from 'react-native';

import {type Country, DEFAULT_COUNTRY} from './countries';
import {playNegativeHaptic} from './haptics';
import {useCodeRequest} from './useCodeRequest';

/** The number that a code is asked for, its country, and how asking for it goes. */
export function usePhoneEntry(opened: boolean, onSuccessShown: () => void) {
  const [phone, setPhone] = useState('');
  const [country, setCountry] = useState(DEFAULT_COUNTRY);
  const [inputError, setInputError] = useState<'empty' | 'invalid'>();
  const {submitting, result, send} = useCodeRequest(opened, onSuccessShown);

  const clearError = () => setInputError(undefined);
  const changePhone = (digits: string) => {
    setPhone(digits);
    clearError();
  };
  const selectCountry = (selected: Country) => {
    setCountry(selected);
    // A number typed for one country may have the wrong length for another.
    changePhone('');
  };
  const submit = () => {
    // For Qatar's 8 digits, no input gives "empty", 7 digits give "invalid" and 8 are sent.
    if (phone.length < country.phoneDigits) {
      setInputError(phone === '' ? 'empty' : 'invalid');
      playNegativeHaptic();
      return;
    }
    Keyboard.dismiss();
    clearError();
    send();
  };

  return {
    phone,
    country,
    inputError,
    submitting,
    result,
    clearError,
    changePhone,
    selectCountry,
    submit,
  };
}

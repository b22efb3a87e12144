import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useDialCodes} from '@/components/form/useDialCodes';
import type {DialCode} from '@/records/customer';
import {selectedCountry} from '@/store/app/appSlice';
import {
  countryNamed,
  findDialCode,
  HOME_PHONE_COUNTRY,
  type PhoneCountry,
  PHONE_COUNTRIES,
} from '@/store/app/phoneCountries';
import type {PhoneNumberEntry} from '@/store/auth/loginPayload';
import {useAppSelector} from '@/store/hooks';
import {digitsOf} from '@/utils/digits';

import {
  FIXED_LENGTHS,
  isValidNumber,
  isWholeNumber,
  MOST_DIGITS,
  withoutCallingCode,
} from './phoneNumber';

/** The length of a number whose country the back end's list lacks. */
const USUAL_DIGITS = 8;

/** As long as the list has not come, no digit is cut off: the rest would be somebody else's number. */
const digitsIn = (list: readonly DialCode[], country: PhoneCountry) =>
  findDialCode(list, country.callingCode, country)?.number_of_digits ??
  FIXED_LENGTHS[country.callingCode] ??
  (list.length > 0 ? USUAL_DIGITS : MOST_DIGITS);

const countryWithCode = (list: readonly DialCode[], callingCode: string) =>
  countryNamed(findDialCode(list, callingCode)?.country_name ?? '') ??
  PHONE_COUNTRIES.find(country => country.callingCode === callingCode);

/** Some codes begin with another: the longest counts, and none while a longer one may be meant. */
function callingCodeOf(digits: string): string | undefined {
  const codes = PHONE_COUNTRIES.map(({callingCode}) => callingCode);
  return codes.some(code => code !== digits && code.startsWith(digits))
    ? undefined
    : codes
        .filter(code => digits.startsWith(code))
        .sort((one, other) => other.length - one.length)[0];
}

/**
 * The digits after the "+" or "00" of an international number. In a field that `held` a national one,
 * only a new beginning or a whole number counts: "50012345" without its first digit is not abroad.
 */
function internationalDigits(text: string, held: string): string | undefined {
  const digits = /^\D*\+/.test(text) ? digitsOf(text) : /^00(\d*)/.exec(digitsOf(text))?.[1];
  if (!digits || /^(0?$|\+)/.test(held)) {
    return digits;
  }
  const code = callingCodeOf(digits);
  return code && isValidNumber(digits.slice(code.length)) ? digits : undefined;
}

/** Whether digits came between those that the field `held`. A whole number before them replaces them. */
function isInsertion(digits: string, held: string): boolean {
  const added = digits.length - held.length;
  const place = held.split('').findIndex((digit, index) => digit !== digits[index]);
  const isReplaced = added >= held.length && digits.endsWith(held);
  return added > 0 && place >= 0 && digits.endsWith(held.slice(place)) && !isReplaced;
}

/**
 * The national part of what was typed or pasted, perhaps with its calling code, or with the 0 that many
 * countries dial before it. Some have a 0 that belongs to the number: it goes only where it is too much.
 * A full field takes no digit in its middle, which would push out the last one, and none behind it. A number
 * that is too long as it comes stays so: it is from abroad, and its first digits would be somebody else's.
 */
function nationalNumber(text: string, callingCode: string, length: number, held: string): string {
  const digits = digitsOf(text);
  const isFull = held.length >= length && isInsertion(digits, held);
  const national =
    digits.length > length && !isFull ? withoutCallingCode(digits, callingCode) : digits;
  const own = national.length > length ? national.replace(/^0/, '') : national;
  if (isFull && own.length > length) {
    return held;
  }
  const isMore = held.length >= length && digits.includes(held);
  return own.slice(0, isMore ? held.length : MOST_DIGITS);
}

export type PhoneNumberOptions = {
  onChangeNumber: (entry: PhoneNumberEntry) => void;
  /** A number to start with; both may come later than the field. */
  initialCallingCode?: string;
  initialPhoneNumber?: string;
};

/** The number in a phone field. Its country follows the app's until the customer picks one. */
export function usePhoneNumber({
  onChangeNumber,
  initialCallingCode,
  initialPhoneNumber,
}: PhoneNumberOptions) {
  const list = useDialCodes();
  const market = useAppSelector(selectedCountry);
  const [picked, setPicked] = useState<PhoneCountry | null>(null);
  const [typed, setTyped] = useState<string | null>(null);

  const hasInitial = Boolean(initialCallingCode && initialPhoneNumber);
  const initial = hasInitial ? countryWithCode(list, initialCallingCode ?? '') : undefined;
  const country =
    picked ?? initial ?? countryNamed(market?.english_name ?? '') ?? HOME_PHONE_COUNTRY;
  const number = typed ?? (hasInitial ? (initialPhoneNumber ?? '') : '');

  const report = (mobile: string, {callingCode, ...others}: PhoneCountry) =>
    onChangeNumber({
      countryCode: callingCode,
      mobile,
      isValid: isWholeNumber(mobile, callingCode, digitsIn(list, {callingCode, ...others})),
    });

  // The initial number counts as valid: the back end accepted it when it was saved. What has been typed
  // may come back as one, from a page that keeps it.
  const hasReported = useRef(false);
  const reportInitial = useEffectEvent(() => {
    if (initialCallingCode && initialPhoneNumber && typed === null && !hasReported.current) {
      hasReported.current = true;
      onChangeNumber({countryCode: initialCallingCode, mobile: initialPhoneNumber, isValid: true});
    }
  });
  useEffect(() => reportInitial(), [hasInitial]);

  return {
    country,
    number,
    change: (text: string) => {
      const whole = internationalDigits(text, number);
      const code = whole && callingCodeOf(whole);
      if (whole !== undefined && !code) {
        // The calling code is still being typed: it stays in the field, and is no number yet.
        setTyped(`+${whole}`);
        report('', country);
        return;
      }
      const national = code ? whole.slice(code.length) : text;
      const abroad = code && code !== country.callingCode && countryWithCode(list, code);
      // Cut to the length of this country's numbers, a foreign one would be somebody else's.
      const mobile = abroad
        ? national
        : nationalNumber(national, country.callingCode, digitsIn(list, country), number);
      if (abroad) {
        setPicked(abroad);
      }
      setTyped(mobile);
      report(mobile, abroad || country);
    },
    pickCountry: (next: PhoneCountry) => {
      const mobile = number.startsWith('+') ? '' : number;
      setPicked(next);
      setTyped(mobile);
      report(mobile, next);
    },
  };
}

import {useState} from 'react';

import {FIXED_LENGTHS, isValidNumber} from '@/components/form/phone/phoneNumber';
import {validateEmail} from '@/components/form/profileForm';
import {useDialCodes} from '@/components/form/useDialCodes';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {findDialCode, HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import {selectUserData} from '@/store/auth/authSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  changeContact,
  type HotelContact,
  selectHotelBooking,
} from '@/store/hotelBooking/hotelBookingSlice';
import {unmaskedEmail} from '@/utils/unmaskedEmail';

const USUAL_DIGITS = 8;

export type ContactForm = ReturnType<typeof useContactForm>;

/** Who gets the confirmation; it starts as the customer, and outlasts a way back to the guests. */
export function useContactForm() {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const customer = useAppSelector(selectUserData);
  const changed = useAppSelector(selectHotelBooking).contact;
  const ownNumber = {
    Customer_mobile: customer.mobile_number ?? '',
    country_code: `+${customer.country_mobile_code?.replace('+', '') || HOME_PHONE_COUNTRY.callingCode}`,
  };
  const [contact, setContact] = useState<HotelContact>({
    title: 'Mr',
    name: customer.first_name ?? '',
    surName: customer.last_name ?? '',
    email: unmaskedEmail(customer.email_id, customer.email) ?? '',
    ...ownNumber,
    ...changed,
  });
  const [showsErrors, setShowsErrors] = useState(false);
  const dialCodes = useDialCodes();
  const callingCode = contact.country_code.slice(1);
  const dialCode = findDialCode(dialCodes, callingCode);
  const knownLength = dialCode?.number_of_digits ?? FIXED_LENGTHS[callingCode];
  const mobile_number_length = knownLength ?? USUAL_DIGITS;
  // The sign-in has proved it. The list has one length for each country, and some have several.
  const isOwnNumber =
    contact.Customer_mobile !== '' &&
    contact.Customer_mobile === ownNumber.Customer_mobile &&
    contact.country_code === ownNumber.country_code;
  const wrong = {
    name: contact.name.trim() === '',
    surName: contact.surName.trim() === '',
    email: !validateEmail(contact.email.trim()),
    mobile:
      knownLength === undefined && dialCodes.length === 0
        ? // The list has not come, and a number from abroad may have any length.
          !isValidNumber(contact.Customer_mobile)
        : contact.Customer_mobile.length !== mobile_number_length && !isOwnNumber,
  };

  function complaint() {
    if (wrong.name || wrong.surName || !contact.email.trim() || !contact.Customer_mobile) {
      return text('please_fill_all_the_reaquired_fields_for_saving_the_address');
    }
    if (wrong.email) {
      return text('please_enter_a_valid_email_id');
    }
    return wrong.mobile
      ? `${text('mobile_number_should_be')} ${mobile_number_length} ${text('digits')}`
      : undefined;
  }

  /** False after it has told what is missing. */
  function ensureContact() {
    const message = complaint();
    if (message !== undefined) {
      setShowsErrors(true);
      notice(message);
    }
    return message === undefined;
  }

  return {
    contact,
    country: dialCode?.country_name ?? '',
    wrong: showsErrors ? wrong : undefined,
    change: (fields: Partial<HotelContact>) => {
      setContact(now => ({...now, ...fields}));
      // The phone's field also tells what it begins with.
      if (JSON.stringify({...contact, ...fields}) !== JSON.stringify(contact)) {
        dispatch(changeContact(fields));
      }
    },
    ensureContact,
  };
}

import {useState} from 'react';

import {useText} from '@/hooks/useText';
import type {FormField, PassengerType} from '@/records/flight';

import {checkValue} from './checks';
import {type FormValues, inOrderShown, type PhoneData} from './definitions';
import {withTitleOfGender} from './titles';

export type FlightFormStart = {values: FormValues; phone: PhoneData; passportImage?: string};

export type FlightForm = ReturnType<typeof useFlightForm>;

/** The values and errors of a form that the back end draws up. */
export function useFlightForm(
  definitions: FormField[],
  start: () => FlightFormStart,
  traveller?: PassengerType,
) {
  const text = useText();
  const fields = inOrderShown(definitions);
  const [form, setForm] = useState(start);
  const [errors, setErrors] = useState<FormValues>({});
  /** What the phone field starts with. It keeps what is typed, so that another start is another field. */
  const [phoneStart, setPhoneStart] = useState({...form.phone, turn: 0});
  const {values, phone, passportImage} = form;

  const forget = (...keys: string[]) =>
    setErrors(now =>
      Object.fromEntries(Object.entries(now).filter(([key]) => !keys.includes(key))),
    );

  const errorOf = (field: FormField) => {
    const {type, key, label, required} = field;
    const value =
      type === 'phone' ? phone.mobile : type === 'passport_image' ? passportImage : values[key];
    if (!value?.trim()) {
      return required ? `${label} ${text('flights_is_required', 'is required')}` : '';
    }
    const complaint =
      type === 'passport_image' ? undefined : checkValue(field, value, {phone, traveller});
    return complaint ? text(...complaint) : '';
  };

  return {
    ...form,
    errors,
    phoneStart,
    handleFieldChange: (key: string, value: string) => {
      const isGender = fields.some(field => field.key === key && field.type === 'gender');
      setForm(now => {
        const values = {...now.values, [key]: value};
        // A title that is not shown is still the ticket's, but one that is shown comes first.
        const all = [...fields, ...definitions];
        return {...now, values: isGender ? withTitleOfGender(all, values) : values};
      });
      forget(key);
    },
    handlePhoneChange: (next: PhoneData) => {
      const key = fields.find(({type}) => type === 'phone')?.key;
      setForm(now => ({
        ...now,
        phone: next,
        values: key ? {...now.values, [key]: next.mobile} : now.values,
      }));
      forget(key ?? '', 'phone', 'ContactNumber');
    },
    setPassportImage: (image?: string) => {
      setForm(now => ({...now, passportImage: image}));
      forget(...fields.filter(({type}) => type === 'passport_image').map(({key}) => key));
    },
    /** Replaces everything that is typed, from a source of which nothing is wrong yet. */
    fill: (next: FlightFormStart) => {
      setForm(next);
      setPhoneStart(({turn}) => ({...next.phone, turn: turn + 1}));
      setErrors({});
    },
    /** Shows what is wrong; gives the first such field, or nothing. */
    validateAllFields: () => {
      const wrong = fields.map(field => [field.key, errorOf(field)] as const);
      const failing = wrong.filter(([, error]) => error !== '');
      setErrors(Object.fromEntries(failing));
      return {isValid: failing.length === 0, firstInvalidKey: failing[0]?.[0] ?? null};
    },
  };
}

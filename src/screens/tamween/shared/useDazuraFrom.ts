import {useEffect, useState} from 'react';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {secretStorage} from '@/device/secretStorage';
import {jsonText, needed, number, record, text} from '@/records/shape';
import {useAppSelector, useReadState} from '@/store/hooks';

const credentials = jsonText(
  record({card_number: needed(text), pin: needed(text), userId: number}),
);

/** Damaged or unreadable counts as none. */
const readCredentials = async () =>
  credentials.read(await secretStorage.getItem(STORAGE_KEYS.rationCard).catch(() => null));

const EMPTY = {card_number: '', pin: ''};

/** The card's form, filled with what this customer asked the phone to remember. */
export function useDazuraFrom() {
  const readState = useReadState();
  const userId = useAppSelector(state => state.auth.userData.id);
  const [values, setValues] = useState(EMPTY);
  const [errors, setErrors] = useState(EMPTY);
  const [rememberMe, setRememberMe] = useState(true);

  useEffect(() => {
    let isCurrent = true;
    void readCredentials().then(stored => {
      if (isCurrent && stored && (stored.userId === undefined || stored.userId === userId)) {
        const {card_number, pin} = stored;
        // What has been typed meanwhile stays.
        setValues(typed => (typed.card_number || typed.pin ? typed : {card_number, pin}));
      }
    });
    return () => {
      isCurrent = false;
    };
  }, [userId]);

  return {
    values,
    setValues,
    errors,
    setErrors,
    rememberMe,
    toggleRememberMe: () => setRememberMe(!rememberMe),
    setCredentials: (given: typeof EMPTY & {remember?: boolean}) =>
      keepCredentials(given, readState().auth.userData.id),
  };
}

/** Remembers the card, or forgets every record that this customer's form would be filled with. */
export async function keepCredentials(
  {card_number, pin, remember}: typeof EMPTY & {remember?: boolean},
  userId: number | undefined,
) {
  if (!card_number || !pin) {
    return;
  }
  if (remember) {
    const kept = JSON.stringify({card_number, pin, remember, userId});
    await secretStorage.setItem(STORAGE_KEYS.rationCard, kept);
    return;
  }
  const stored = await readCredentials();
  if (stored && (stored.userId === undefined || stored.userId === userId)) {
    await secretStorage.removeItem(STORAGE_KEYS.rationCard);
  }
}

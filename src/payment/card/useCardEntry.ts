import {useState} from 'react';

import {checkCardNumber} from '@/device/cardNumber';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {getCardType} from '@/payment/cardRules';
import type {TypedCard} from '@/payment/draft';
import {useAppSelector} from '@/store/hooks';
import {digitsOf, typedCode} from '@/utils/digits';

import {type CardEntry, DEFAULT_CARD_TYPE, type Expiry, isPast, readCard} from './cardEntry';

/** Pasted numbers may have dashes between their groups. */
const isNumeric = (typed: string) => /^[\d\s\p{Pd}]*$/u.test(typedCode(typed));

export type PayWithCard = (typed: TypedCard, tellRefusal: (words: string) => void) => unknown;

/** What is typed into the card sheet. It lives only as long as that sheet's form. */
export function useCardEntry(onPay: PayWithCard, savesCard = true) {
  const text = useText();
  const notice = useNotice();
  const config = useAppSelector(state => state.splash.splashData.newCardConfig);
  const types = {cardTypes: config?.cardTypes ?? [], default: config?.default ?? DEFAULT_CARD_TYPE};
  const [entry, setEntry] = useState<CardEntry>({digits: '', code: ''});
  const [isToBeSaved, setToBeSaved] = useState(savesCard);
  const [refused, setRefused] = useState<{entry: CardEntry; words: string}>();
  const type = getCardType(entry.digits, types);
  const {isPossible, brand} = checkCardNumber(entry.digits);

  function complain(field: 'number' | 'expiry' | 'code') {
    const messages = {
      number: text('invalid_card_number', 'Invalid card number'),
      expiry: text('Invalid_expiry_date', 'Invalid expiry date'),
      code: text('Enter_card_details', 'Enter card details'),
    };
    notice(messages[field], {title: text('title_for_card_details_entry_message', 'Card Details')});
  }

  function typeNumber(typed: string) {
    const digits = digitsOf(typed).slice(0, getCardType(digitsOf(typed), types).numDigits);
    if (isNumeric(typed) && digits !== entry.digits) {
      setEntry(now => ({...now, digits, code: ''}));
    }
  }

  function typeCode(typed: string) {
    if (isNumeric(typed)) {
      setEntry(now => ({...now, code: digitsOf(typed).slice(0, type.numCVV)}));
    }
  }

  /** False for a month that has passed. */
  function pickExpiry(expiry: Expiry) {
    if (isPast(expiry, new Date())) {
      complain('expiry');
      return false;
    }
    setEntry(now => ({...now, expiry}));
    return true;
  }

  const maySave = type.saveCard !== false;
  function checkValidationAndPay() {
    const card = readCard(entry, type);
    if (typeof card === 'string') {
      complain(card);
    } else {
      setRefused(undefined);
      onPay({card, brand, isToBeSaved: maySave && isToBeSaved}, words =>
        setRefused({entry, words}),
      );
    }
  }

  return {
    ...entry,
    type,
    isPossible,
    /** Why the vault has refused this entry; gone with the first change to it. */
    refusal: refused?.entry === entry ? refused.words : '',
    maySave,
    isToBeSaved,
    setToBeSaved,
    typeNumber,
    typeCode,
    pickExpiry,
    checkValidationAndPay,
  };
}

import {useEffect, useEffectEvent, useState} from 'react';

import {validateEmail} from '@/components/form/profileForm';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {selectUserData} from '@/store/auth/authSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  updateCardMessage,
  updateOthersMobileNumber,
} from '@/store/orderPlacing/orderPlacingSlice';
import type {RootState} from '@/store/store';

const USUAL_DIGITS = 8;

const selectMobileDigits = ({country, splash}: RootState) =>
  country.country_data?.count_of_mobile_digit ??
  splash.splashData.count_of_mobile_digit ??
  USUAL_DIGITS;

export type GiftDetails = {From: string; To: string; mobile: string; email: string};
export type Gift = ReturnType<typeof useGift>;

/** An order for somebody else: a gift, where the vendor wraps them. */
export function useGift() {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const {
    initaldata: reply,
    CardMessage: card,
    Others_Mobile_Number: mobile,
  } = useAppSelector(selectOrderPlacing);
  const customer = useAppSelector(selectUserData);
  const digits = useAppSelector(selectMobileDigits);
  const [chosen, choose] = useState<boolean>();
  const [typedEmail, setTypedEmail] = useState<string>();
  const [hidesSender, setHidesSender] = useState(false);
  const [isEditing, setEditing] = useState(false);

  const isYGGOrder = Boolean(reply?.isYGGOrder);
  const wrapsGifts = isYGGOrder || Boolean(reply?.have_gift_feature);
  const isOffered = wrapsGifts || Boolean(reply?.have_orderforothers_feature);
  // A recipient from an earlier visit to the checkout is kept. The customer's own number is only
  // what an abandoned `isYGGOrder` has filled in.
  const hasRecipient = mobile.length >= digits && mobile !== customer?.mobile_number;
  const itsGift = isOffered && (chosen ?? (isYGGOrder || hasRecipient));
  const email = typedEmail ?? (isYGGOrder ? (customer?.email_id ?? '') : '');
  const details: GiftDetails = {From: card.From, To: card.To, mobile, email};

  function keep({From, To, mobile: number}: Omit<GiftDetails, 'email'>) {
    dispatch(updateCardMessage({...card, From: From.trim(), To: To.trim()}));
    dispatch(updateOthersMobileNumber(number));
  }

  const prefill = useEffectEvent(() => {
    const name = customer?.customer_name ?? '';
    keep({From: name, To: name, mobile: customer?.mobile_number ?? ''});
  });
  useEffect(() => {
    if (isYGGOrder) {
      prefill();
    }
  }, [isYGGOrder]);

  const lacksNames = ({From, To}: GiftDetails) => !To.trim() || (!isYGGOrder && !From.trim());
  const emailFault = (given: GiftDetails) =>
    isYGGOrder &&
    !validateEmail(given.email.trim()) &&
    text('please_enter_a_valid_email_id', 'Please enter a valid email id');
  const mandatory = text(
    'please_enter_all_the_mandatory_fields_for_gift_movaro',
    'Please enter all the mandatory fields',
  );

  return {
    isOffered,
    wrapsGifts,
    isYGGOrder,
    itsGift,
    Send_Anonymously: itsGift && hidesSender,
    email_address: email.trim(),
    details,
    message: card.CardMessage,
    isEditing,
    setEditing,
    handleIndexChangeforsegment: (index: 0 | 1) => {
      choose(index === 1);
      setEditing(index === 1 && !mobile);
    },
    toggleAnonymous: () => setHidesSender(!hidesSender),
    setMessage: (CardMessage: string) => dispatch(updateCardMessage({...card, CardMessage})),
    confirmDetails: (given: GiftDetails) => {
      const fault =
        lacksNames(given) || given.mobile.length < digits ? mandatory : emailFault(given);
      if (fault) {
        notice(fault, {isDismissible: true});
        return;
      }
      keep(given);
      setTypedEmail(given.email);
      choose(true);
      setEditing(false);
    },
    /** False, after saying what is missing, when the order may not be paid yet. */
    ensureDetails: () => {
      const numberFault =
        mobile.length < digits &&
        text('Others_Phone_Number_Validation_Message', 'Please enter a Valide Mobile Number');
      const fault =
        itsGift && (numberFault || (lacksNames(details) && mandatory) || emailFault(details));
      if (fault) {
        notice(fault, {isDismissible: true, onOk: () => setEditing(true)});
      }
      return !fault;
    },
  };
}

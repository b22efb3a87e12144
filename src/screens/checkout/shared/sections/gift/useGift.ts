import {useEffect, useEffectEvent, useState} from 'react';

import {validateEmail} from '@/components/form/profileForm';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {selectUserData} from '@/store/auth/authSlice';
import {selectMobileDigits} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';
import {unmaskedEmail} from '@/utils/unmaskedEmail';

/** Who gets it from whom. The host keeps it, for the next visit too. */
export type GiftCard = {
  From: string;
  To: string;
  CardMessage: string;
  mobile: string;
  email?: string;
  hidesSender?: boolean;
};
export type GiftDetails = Pick<GiftCard, 'From' | 'To' | 'mobile'> & {email: string};
export type Gift = ReturnType<typeof useGift>;

type Host = {
  isOffered: boolean;
  /** It comes with a card. Otherwise it only goes to somebody else. */
  wrapsGifts?: boolean;
  /** It starts as a gift, with the customer's own details, and asks for an e-mail address. */
  isYGGOrder?: boolean;
  /** False where the recipient on the card was another order's, or the customer has gone back to "For me". */
  wasGift?: boolean;
  onChoose?: (isGift: boolean) => void;
  card: GiftCard;
  onChange: (card: GiftCard) => void;
};

/** An order for somebody else: a gift, where the vendor wraps them. */
export function useGift({
  isOffered,
  wrapsGifts = false,
  isYGGOrder = false,
  wasGift = true,
  ...host
}: Host) {
  const text = useText();
  const notice = useNotice();
  const {card} = host;
  const {From, To, mobile, hidesSender = false} = card;
  const customer = useAppSelector(selectUserData);
  const digits = useAppSelector(selectMobileDigits);
  const [chosen, setChosen] = useState<boolean>();
  const [isEditing, setEditing] = useState(false);

  // A recipient from an earlier visit to the checkout is kept. The customer's own number is only
  // what an abandoned `isYGGOrder` has filled in.
  const hasRecipient = mobile.length >= digits && mobile !== customer?.mobile_number;
  const itsGift = isOffered && (chosen ?? (wasGift && (isYGGOrder || hasRecipient)));
  const email = isYGGOrder ? (card.email ?? unmaskedEmail(customer?.email_id) ?? '') : '';
  const details: GiftDetails = {From, To, mobile, email};

  function choose(isGift: boolean) {
    setChosen(isGift);
    host.onChoose?.(isGift);
  }

  const prefill = useEffectEvent(() => {
    if (!To) {
      const name = customer?.customer_name?.trim() ?? '';
      const mobile = customer?.mobile_number ?? '';
      host.onChange({...card, From: name, To: name, mobile, email: undefined});
    }
  });
  useEffect(() => {
    if (isYGGOrder) {
      prefill();
    }
  }, [isYGGOrder]);

  const lacksNames = (given: GiftDetails) =>
    !given.To.trim() || (!isYGGOrder && !given.From.trim());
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
    toggleAnonymous: () => host.onChange({...card, hidesSender: !hidesSender}),
    setMessage: (CardMessage: string) => host.onChange({...card, CardMessage}),
    confirmDetails: (given: GiftDetails) => {
      const fault =
        lacksNames(given) || given.mobile.length < digits ? mandatory : emailFault(given);
      if (fault) {
        notice(fault, {isDismissible: true});
        return;
      }
      const names = {From: given.From.trim(), To: given.To.trim()};
      host.onChange({...card, ...names, mobile: given.mobile, email: given.email});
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

import {useRef, useState} from 'react';
import {Keyboard} from 'react-native';

import {useDialCodes} from '@/components/form/useDialCodes';
import {haptic} from '@/device/haptics';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {useWalletNavigation} from '@/screens/wallet/navigation';
import {getMobileCountryCodeListAction} from '@/store/app/appRequests';
import {findDialCode} from '@/store/app/phoneCountries';
import {useAppDispatch} from '@/store/hooks';
import {
  recordAccountCheckCompleted,
  recordFamilyContactAddSubmitted,
} from '@/store/wallet/walletAnalytics';
import {walletMessage} from '@/store/wallet/walletMessage';
import {checkWalletFamily, giftFriendVerification} from '@/store/wallet/walletRequests';
import {digitsOf} from '@/utils/digits';

type Recipient = {mobile: string; name: string; callingCode: string};
/** `open` goes on to the next screen; without it the number is no customer's. */
type Verdict = {open?: () => void; message?: string};

/** Asks whether a number is a customer's, and goes on to the amount, or to the new member's name. */
export function useRecipientCheck(isForFamily: boolean) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const navigation = useWalletNavigation();
  const dialCodes = useDialCodes();
  const {send, isBusy} = useSend();
  const [error, setError] = useState<string | null>(null);
  const [unknownContact, setUnknownContact] = useState<string | null>(null);
  // Who has corrected the number or tapped somebody else meanwhile must not find themselves paying the one before.
  const wanted = useRef<{number: string}>(undefined);
  const underWay = useRef(Promise.resolve());

  async function checkForTransfer({mobile, name, callingCode}: Recipient): Promise<Verdict> {
    // The same digits are another customer's in another country, so the country is never guessed.
    const known =
      dialCodes.length > 0 ? dialCodes : await dispatch(getMobileCountryCodeListAction()).unwrap();
    const countryId = findDialCode(known, digitsOf(callingCode))?.id;
    if (countryId === undefined) {
      return {};
    }
    const reply = await dispatch(
      giftFriendVerification({phone_number: mobile, country_id: countryId}),
    ).unwrap();
    const params = {mobile, countryId, callingCode, recipientName: name};
    return reply.status === 200
      ? {open: () => navigation.navigate('WalletTransferAmount', params)}
      : {message: walletMessage(reply)};
  }

  async function checkForFamily(recipient: Recipient): Promise<Verdict> {
    const mobile_number = recipient.callingCode + recipient.mobile;
    const reply = await dispatch(checkWalletFamily({mobile_number})).unwrap();
    return reply.status === 200 && reply.data?.is_registered
      ? {open: () => navigation.navigate('WalletAddFamilyMember', recipient)}
      : {message: walletMessage(reply)};
  }

  async function checkRecipient(
    phone: string,
    name: string,
    {callingCode, fromContact = false}: {callingCode: string; fromContact?: boolean},
  ) {
    haptic('impactLight');
    Keyboard.dismiss();
    const mobile = digitsOf(phone);
    if (mobile === '') {
      setError(text('Please_enter_the_friend_mobile_number', 'Please enter a mobile number'));
      return;
    }
    // Whoever taps one, another and the first again has two checks of one number waiting: only the last counts.
    const asked = {number: callingCode + mobile};
    const isWanted = () => wanted.current === asked;
    if (wanted.current?.number === asked.number) {
      return;
    }
    wanted.current = asked;
    await underWay.current;
    if (!isWanted()) {
      return;
    }
    underWay.current = send({
      request() {
        setError(null);
        if (isForFamily) {
          recordFamilyContactAddSubmitted(fromContact ? 'contact_list' : 'manual');
        }
        return (isForFamily ? checkForFamily : checkForTransfer)({mobile, name, callingCode});
      },
      onDone({open, message}) {
        recordAccountCheckCompleted(open ? 'exists' : 'not_exists');
        if (!isWanted()) {
          return;
        }
        if (open) {
          open();
        } else if (fromContact) {
          setUnknownContact(name);
        } else {
          setError(message || text('wallet_unverified', 'Not verified'));
        }
      },
      onFailed(message) {
        recordAccountCheckCompleted('error');
        if (isWanted()) {
          (fromContact ? notice : setError)(message);
        }
      },
    });
    await underWay.current;
    if (isWanted()) {
      wanted.current = undefined;
    }
  }

  return {
    checkRecipient,
    isBusy,
    error,
    onEdit() {
      wanted.current = undefined;
      setError(null);
    },
    unknownContact,
    dismissUnknownContact: () => setUnknownContact(null),
  };
}

import {FIXED_LENGTHS, isWholeNumber} from '@/components/form/phone/phoneNumber';
import {isEmail} from '@/screens/events/attendees/attendeeRules';

export type Friend = {mobile_code?: string; mobile_number?: string; email?: string};

const isEmpty = ({mobile_number, email}: Friend) => !mobile_number?.trim() && !email?.trim();

/** What is wrong with an entry. One without number and address is left out, and never wrong. */
export function faultsOf(friend: Friend) {
  const [number, email] = [friend.mobile_number?.trim() ?? '', friend.email?.trim() ?? ''];
  const code = friend.mobile_code?.replace('+', '') ?? '';
  return {
    phone: !isEmpty(friend) && !isWholeNumber(number, code, FIXED_LENGTHS[code] ?? 0),
    email: email !== '' && !isEmail(email),
  };
}

/** The friends as they are sent; null while an entry is wrong. */
export function invitedFriends(friends: Friend[]): Friend[] | null {
  const isWrong = friends.some(friend => Object.values(faultsOf(friend)).includes(true));
  return isWrong
    ? null
    : friends
        .filter(friend => !isEmpty(friend))
        .map(friend => ({...friend, ...(friend.email && {email: friend.email.trim()})}));
}

import {useText} from '@/hooks/useText';
import {typedCode} from '@/utils/digits';

const SHORTEST = 3;
const LONGEST = 49;

/** Gives the function that says what is wrong with a code; the empty text for one that may be sent. */
export function useCodeCheck() {
  const text = useText();
  return (typed: string) => {
    if (typed === '') {
      return text('please_enter_coupon_code', 'Please enter Coupon code');
    }
    const {length} = typedCode(typed);
    return length < SHORTEST || length > LONGEST
      ? text('please_enter_valid_coupon', 'Please enter valid coupon')
      : '';
  };
}

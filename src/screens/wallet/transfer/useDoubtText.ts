import {useText} from '@/hooks/useText';

/** For a transfer that got no clear answer: a bare "try again" would have it sent twice. */
export function useDoubtText() {
  const text = useText();
  return text(
    'wallet_transfer_in_doubt',
    'The money may have been sent. Check your transactions before you send it again.',
  );
}

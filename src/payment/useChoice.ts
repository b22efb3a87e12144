import {phoneWallet} from '@/device/phoneWallet';
import {showSystemAlert} from '@/device/systemAlert';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {Id} from '@/records/shape';

import {chosen, hasWallet, settle, withMeans, withWalletToggled} from './choice';
import type {AvailableCard} from './savedCards';
import {type Choice, Means, type PaymentHost} from './types';
import {useKept} from './useKept';

const isOnThisPhone = (means: Means) =>
  (means !== Means.APPLE_PAY || phoneWallet.kinds.includes('applePay')) &&
  (means !== Means.GOOGLE_PAY || phoneWallet.kinds.includes('googlePay'));

/** The customer's choice and the taps that change it; none counts while `isLocked`. `about` names what is bought. */
export function useChoice(host: PaymentHost, about: string[], isLocked: () => boolean) {
  const text = useText();
  const notice = useNotice();
  const {offer, rules, bill} = host;
  const means = offer.means.filter(one => rules.means.includes(one) && isOnThisPhone(one));
  const terms = {offer: {...offer, means}, rules, bill};

  // Until the customer chooses, the first offered means follows the replies.
  const [picked, setPicked] = useKept<Choice | undefined>(about, 'means', undefined);
  const settled = settle(picked, terms);
  // What an offer or a bill has ended stays ended. Else a tip that depends on the means, and a means
  // that depends on the tip, could chase each other.
  if (picked && settled !== picked && means.length > 0) {
    setPicked(settled);
  }

  /** False when the choice stays as it was. */
  function choose(next: Means, cardId?: Id) {
    if (isLocked() || host.mayChoose?.(next) === false) {
      return false;
    }
    setPicked(now => withMeans(settle(now, terms), next, cardId, terms));
    host.onChoose?.(next, cardId);
    return true;
  }

  function chooseCard({id, type}: AvailableCard) {
    const {ZiredUrudirCardStatus, ZiredUrudirCard: words} = offer.notice;
    if (type === 'new' && !ZiredUrudirCardStatus) {
      choose(Means.SAVED_CARD, id);
      return;
    }
    const button = words?.ZiredUrudirCardButton || text('OK', 'OK');
    showSystemAlert({
      title: words?.ZiredUrudirCardTitle,
      message: words?.ZiredUrudirCardMessage || text('Enter_card_details', 'Enter card details'),
      buttons: [{text: button, onPress: () => void choose(Means.NEW_CARD, id)}],
      cancellable: true,
    });
  }

  function toggleWallet() {
    if (isLocked()) {
      return;
    }
    if (!hasWallet(terms)) {
      notice(text('Insufficient_Wallet_Balance_Please_try_any_other_payment_option'), {
        title: text('WALLET'),
      });
      return;
    }
    setPicked(now => withWalletToggled(settle(now, terms), terms));
    host.onChoose?.(Means.WALLET);
  }

  return {terms, choice: chosen(settled, terms), choose, chooseCard, toggleWallet};
}

import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {CONFIRMED_PROMO_CODE} from '@/constants/buildSettings';
import {showSystemAlert} from '@/device/systemAlert';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {usePromoCode} from '@/screens/checkout/shared/sections/promo/usePromoCode';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {changeLoadingStatus, selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';
import type {VerifyRefusal} from '@/store/orderPlacing/verify';
import {wait} from '@/utils/wait';

const BEFORE_QUESTION_MS = 2000;
const AFTER_QUESTION_MS = 3000;
const SCREEN = {'Screen Name': 'Place Order'};

/** Verifies the order with a code ("" for none). After a failed request it alerts and gives `undefined`. */
type VerifyCode = (code: string) => Promise<{refusal?: VerifyRefusal; code?: string} | undefined>;

/** The order's code. One code is applied only after a question. */
export function useOrderPromo(verify: VerifyCode) {
  const dispatch = useAppDispatch();
  const text = useText();
  const isPresent = usePresence();
  const utmParams = useAppSelector(state => state.services.utmParams);
  const {appliedCode, openedLines: about} = useAppSelector(selectOrderPlacing);

  /** The screen is covered meanwhile, so that nothing is paid at the price without the code. */
  async function waitCovered(ms: number) {
    dispatch(changeLoadingStatus(true));
    await wait(ms);
    dispatch(changeLoadingStatus(false));
    return isPresent();
  }

  const ask = (code: string) =>
    new Promise<boolean>(answer =>
      showSystemAlert({
        title: code.toUpperCase(),
        message: text('USE_VOUCHER_CONFIRMATION', 'Are you sure you want to use this voucher ?'),
        buttons: [
          {text: text('CANCEL', 'Cancel'), style: 'cancel', onPress: () => answer(false)},
          {text: text('USE_VOUCHER', 'Use Code'), onPress: () => answer(true)},
        ],
        // Unanswered, it would leave the field busy.
        onDismiss: () => answer(false),
      }),
    );

  const isAgreed = async (code: string) =>
    (await waitCovered(BEFORE_QUESTION_MS)) &&
    (await ask(code)) &&
    (await waitCovered(AFTER_QUESTION_MS));

  return usePromoCode({
    async verify(code) {
      const needsYes = code.toLowerCase() === CONFIRMED_PROMO_CODE;
      return !needsYes || (await isAgreed(code)) ? verify(code) : undefined;
    },
    about,
    hasCoupon: appliedCode !== '',
    onEntered: typed =>
      AnalyticService.recordEvent('Enter promo code', ATTRIBUTION_TOKENS.enterPromoCode, {
        ...SCREEN,
        'Promo code': typed,
        ...utmParams,
      }),
    onTried: code =>
      AnalyticService.recordEvent('Available promo apply', null, {...SCREEN, 'Promo Code': code}),
  });
}

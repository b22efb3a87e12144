import {usePopUpAlert} from '@/components/feedback';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {CartCompatibility} from '@/store/multiCart/conflict';

export type ClearQuestion = {title: string; message: string; cancel: string; confirm: string};

/**
 * Gives the function that asks whether a cart may be emptied; `clearCartsFor` then does it. The
 * question belongs to the app, so it outlives the page that asked.
 */
export function useClearCart() {
  const text = useText();
  const {openAlert, closeAlert} = usePopUpAlert();

  return (
    {message = '', messageAr = message}: Pick<CartCompatibility, 'message' | 'messageAr'>,
    texts?: Partial<ClearQuestion>,
  ) =>
    new Promise<boolean>(resolve => {
      const answer = (isAgreed: boolean) => () => {
        closeAlert();
        resolve(isAgreed);
      };
      openAlert({
        title: texts?.title ?? text('Clear_Cart', 'Clear Cart'),
        message:
          texts?.message ??
          text(
            'This_item_from_new_vendor_therefore_you_need_to_clear_the_cart_first',
            isRTL() ? messageAr : message,
          ),
        footerType: 'horizontal',
        buttons: [
          {
            label: texts?.cancel ?? text('CANCEL', 'Cancel'),
            variant: 'secondary',
            onPress: answer(false),
          },
          {label: texts?.confirm ?? text('CLEAR', 'Clear'), onPress: answer(true)},
        ],
        onDismiss: () => resolve(false),
        onReplaced: () => resolve(false),
      });
    });
}

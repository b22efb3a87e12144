import {showSystemAlert} from '@/device/systemAlert';
import {offerSignIn} from '@/hooks/signInAgain';
import {text} from '@/store/splash/texts';

export type RefusedOrder = {status?: number | string; message: string};

/** Text keys of title and button by the refusal's status; the button of 302 is the back end's. */
const KEYS: Record<string, [title: string, button: string] | undefined> = {
  400: ['title_for_400', 'OK_lable_for_400'],
  302: ['title_for_302', 'OK_lable_for_301'],
};

/** Tells the customer why the back end did not take the order. */
export function showRefusedOrder({status, message}: RefusedOrder, onOk?: () => void) {
  if (String(status) === '401') {
    offerSignIn(message);
    return;
  }
  const [title, button] = KEYS[String(status)] ?? [undefined, 'OK'];
  showSystemAlert({
    title: title ? text(title, '') : '',
    message: message || 'Something went wrong.',
    buttons: [{text: text(button, 'OK'), onPress: onOk}],
  });
}

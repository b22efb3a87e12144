import {showSystemAlert} from '@/device/systemAlert';
import {signInAgain} from '@/hooks/signInAgain';
import {text} from '@/store/splash/texts';

export type RefusedOrder = {status?: number | string; message: string};

/** Text keys of title and button by the refusal's status; the button of 302 is the back end's. */
const KEYS: Record<string, [title: string, button: string] | undefined> = {
  401: ['title_for_401', 'OK_lable_for_401'],
  400: ['title_for_400', 'OK_lable_for_400'],
  302: ['title_for_302', 'OK_lable_for_301'],
};

/** Tells the customer why the back end did not take the order. */
export function showRefusedOrder({status, message}: RefusedOrder, onOk?: () => void) {
  const [title, button] = KEYS[String(status)] ?? [undefined, 'OK'];
  const hasEnded = String(status) === '401';
  showSystemAlert({
    title: title ? text(title, '') : '',
    message: message || 'Something went wrong.',
    buttons: [{text: text(button, 'OK'), onPress: hasEnded ? () => void signInAgain() : onOk}],
  });
}

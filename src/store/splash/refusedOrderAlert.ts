import {showSystemAlert} from '@/device/systemAlert';

import type {Locale} from './splashSlice';

export type RefusedOrder = {status?: number | string; message_en?: string};

/** Text keys of title and button by the refusal's status; the button of 302 is the back end's. */
const KEYS: Record<string, [title: string, button: string]> = {
  401: ['title_for_401', 'OK_lable_for_401'],
  400: ['title_for_400', 'OK_lable_for_400'],
  302: ['title_for_302', 'OK_lable_for_301'],
};

/** Tells the customer why the back end did not take the order. */
export function showRefusedOrder(refusal: RefusedOrder | undefined, texts: Locale = {}) {
  if (!refusal) {
    return;
  }
  const [title, button] = KEYS[String(refusal.status)] ?? [];
  const text = (key: string | undefined) => (key ? String(texts[key] ?? '') : '');
  showSystemAlert({
    title: text(title),
    message: refusal.message_en || 'Something went wrong.',
    buttons: [{text: text(button) || 'OK'}],
  });
}

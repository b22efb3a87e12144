import type {Context} from 'hono';
import type {ContentfulStatusCode} from 'hono/utils/http-status';

import {ENGLISH} from '@/constants/enumerations';
import type {Refusal} from '@/records/common';

import type {TownEnv} from './asked';
import {say, type Words} from './words';

/**
 * Says no in the words of the customer's language. 302 is an answer of the application ("not this
 * way"), so it names no other address that an HTTP client could follow.
 */
export function refuse(
  context: Context<TownEnv>,
  status: 302 | 400 | 401 | 403 | 404 | 503,
  words: Words,
  errorCode?: string,
) {
  const message = say(words, context.get('asked') ?? {language: ENGLISH});
  const refusal: Refusal = {
    message_en: message,
    message_ar: words[1],
    message,
    status,
    ...(errorCode && {errorCode}),
  };
  return context.json(refusal, status as ContentfulStatusCode);
}

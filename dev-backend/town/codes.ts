import {now, recordsOf, type World} from '@dev-backend/world';

import {sendMessage} from './messages';

/** Every code of the town, so that nobody has to look it up. */
const CODE = '123456';
const TRIES = 5;
const SECONDS = 300;

type SentCode = {sent_at: number; tries: number; is_confirmed: boolean};

/** One-time codes by what they open, such as "login +974 55000102". */
const codesIn = recordsOf('codes', (): Record<string, SentCode> => ({}));

export function sendCode(world: World, purpose: string, to: string) {
  codesIn(world)[`${purpose} ${to}`] = {
    sent_at: now(world).getTime(),
    tries: 0,
    is_confirmed: false,
  };
  sendMessage(world, to, `${CODE} is your code. It ends in ${SECONDS / 60} minutes.`);
}

const NONE = ['Ask for a new code first.', 'اطلب رمزاً جديداً أولاً.'] as const;
const ENDED = [
  'This code has ended. Ask for a new one.',
  'انتهت صلاحية الرمز. اطلب رمزاً جديداً.',
] as const;
const WRONG = ['This code is not right.', 'الرمز غير صحيح.'] as const;

/** Nothing when the code is right, else the reason. */
export function checkCode(world: World, purpose: string, to: string, code: string) {
  const sent = codesIn(world)[`${purpose} ${to}`];
  if (!sent) {
    return NONE;
  }
  sent.tries += 1;
  if (sent.tries > TRIES || now(world).getTime() - sent.sent_at > SECONDS * 1000) {
    return ENDED;
  }
  if (code !== CODE) {
    return WRONG;
  }
  sent.is_confirmed = true;
  return null;
}

/** Whether the last code sent there was typed in rightly; it counts once. */
export function useConfirmation(world: World, purpose: string, to: string): boolean {
  const codes = codesIn(world);
  const isConfirmed = codes[`${purpose} ${to}`]?.is_confirmed ?? false;
  delete codes[`${purpose} ${to}`];
  return isConfirmed;
}

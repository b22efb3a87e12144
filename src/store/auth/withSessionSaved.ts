import {persistedStore} from '@/store/store';

/**
 * Ends a sign-in only once its session is stored. Drawing the next page would hold the writing back,
 * and a reload meanwhile would find a guest.
 */
export async function withSessionSaved<Reply>(signingIn: Promise<Reply>): Promise<Reply> {
  const reply = await signingIn;
  await persistedStore.flush();
  return reply;
}

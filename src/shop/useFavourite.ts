import {useSnackbar} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {usePresence} from '@/hooks/usePresence';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {Flag} from '@/records/common';
import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {isOn} from '@/utils/isOn';

export type FavouriteTarget = {
  /** Tells hearts apart, such as "vendor 12": two quick taps send one request. */
  key: string;
  /** True, 1 and "1" are all a full heart. */
  isFavourite: unknown;
  /**
   * Asks the back end to add (1) or remove (0) it, with the vertical that the target's own lists know
   * it by. Must reject when refused; the lists change with the request's success.
   */
  send: (status: Flag) => Promise<unknown>;
};

/** The keys of the hearts whose request is under way. `useSend` would hold up all other hearts. */
const running = new Set<string>();

/**
 * Gives the function behind every heart. Guests are asked to sign in. It resolves with what was done,
 * or with null when nothing was.
 */
export function useFavourite() {
  const text = useText();
  const gate = useSignInGate();
  const isPresent = usePresence();
  const {openSnackbar} = useSnackbar();

  return async ({key, isFavourite, send}: FavouriteTarget): Promise<'added' | 'removed' | null> => {
    const message = text(
      'favourite_login_error',
      'Please login into the app to add item to favourite',
    );
    if (running.has(key) || !gate({ask: {message}})) {
      return null;
    }
    haptic('impactLight');
    running.add(key);
    const adds = !isOn(isFavourite);
    // The compiler keeps no function with a `finally` block, and lists would draw all their rows again.
    return send(adds ? 1 : 0)
      .then(
        () => (adds ? 'added' : 'removed'),
        (error: unknown) => {
          if (isPresent() && !isCancelled(error)) {
            openSnackbar({
              variant: 'error',
              message: replyText(error, text('something_went_wrong', 'Something went wrong')),
            });
          }
          return null;
        },
      )
      .finally(() => running.delete(key));
  };
}

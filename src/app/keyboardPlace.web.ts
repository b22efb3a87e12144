import {rootNavigationRef} from '@/navigation/rootReference';
import {UNREAD_MS} from '@/utils/secondPress';

/** A phone's keyboard would rise for a field, and a frame may hold one. */
const FIELDS = 'input, textarea, iframe';
const COVERED = '[aria-hidden=true]';
const PRESSES = ['Enter', ' '];

const frontPage = () =>
  (rootNavigationRef.isReady() && rootNavigationRef.getCurrentRoute()?.key) || '';

/**
 * A browser drops the focus when a page or a loader covers what has it, and when a button is disabled while it
 * works. Keyboards and screen readers get it back afterwards, unless something else has taken it. A finger or a
 * mouse leaves no place behind.
 */
export function followKeyboardPlace() {
  let isByHand = false;
  let latest: HTMLElement | undefined;
  /** By the page's key. What lies above the pages has none. */
  const places = new Map<string, HTMLElement>();

  let pressedAt = -Infinity;
  let timer: ReturnType<typeof setTimeout>;

  const begin = (event: Event) => {
    isByHand = event.type === 'pointerdown';
    if (isByHand) {
      latest = undefined;
      places.clear();
    } else if (PRESSES.includes((event as KeyboardEvent).key)) {
      pressedAt = performance.now();
    } else {
      // Tab goes on from the place.
      pressedAt = -Infinity;
      giveBack();
    }
  };
  const note = ({target}: FocusEvent) => {
    places.forEach((place, key) => place.isConnected || places.delete(key));
    if (isByHand || !(target instanceof HTMLElement)) {
      return;
    }
    latest = target;
    if (target.closest('[role=main]')) {
      places.set(frontPage(), target);
    }
  };

  const candidates = () => [latest, places.get(frontPage())];
  function giveBack() {
    // A second press, or a key that is held, is meant for what has gone: it must not reach Pay.
    clearTimeout(timer);
    const unreadFor = pressedAt + UNREAD_MS - performance.now();
    if (unreadFor > 0) {
      timer = setTimeout(giveBack, unreadFor);
      return;
    }
    for (const place of candidates()) {
      const {activeElement, body} = document;
      const isFree = activeElement === body || activeElement?.closest(COVERED);
      if (isFree && place && !place.matches(FIELDS) && !place.closest(COVERED)) {
        place.focus({preventScroll: true});
      }
    }
  }
  // A page that was covered is displayed a moment later, and takes no focus before.
  const sight = new ResizeObserver(giveBack);
  const changes = new MutationObserver(() => {
    sight.disconnect();
    candidates().forEach(place => place?.parentElement && sight.observe(place.parentElement));
  });
  const attributeFilter = ['aria-hidden', 'inert', 'disabled', 'open'];
  changes.observe(document.body, {subtree: true, attributeFilter});

  const begins = ['pointerdown', 'keydown'];
  begins.forEach(type => addEventListener(type, begin, true));
  addEventListener('focusin', note);
  return () => {
    begins.forEach(type => removeEventListener(type, begin, true));
    removeEventListener('focusin', note);
    changes.disconnect();
    sight.disconnect();
    clearTimeout(timer);
  };
}

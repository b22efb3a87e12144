import type {ListPlace, ListRef} from '@/components/list/types';

const GLIDE_MS = 1000;
/** After a message is sent, the answer waits until that message has arrived at its place. */
const SETTLED_MS = GLIDE_MS + 80;
/** Of the way to the end, so much is done in each frame. */
const FOLLOWED = 0.04;
const FOLLOWED_IN_CALL = 0.06;
const LEAST_STEP = 0.5;
const LEAST_STEP_IN_CALL = 0.35;
/** From here on a customer who scrolls back is left in peace. */
const AWAY = 220;
const NEAR_END = 120;
const REST_MS = 150;
const SETTLE_MS = 220;
const SETTLE_OFF = 1.5;

export const easeInOutCubic = (progress: number) =>
  progress < 0.5 ? 4 * progress ** 3 : 1 - (2 - 2 * progress) ** 3 / 2;

type Motion = 'glide' | 'follow' | null;

const endOf = ({contentLength, windowLength}: ListPlace) =>
  Math.max(0, contentLength - windowLength);

/**
 * Moves a conversation by itself: to a message that has been sent, and after an answer that grows.
 * The newest motion wins, and a finger ends them all. The list's free space lets its end stand for the
 * place of that message until the answer has filled the window.
 */
export function createChatScroller() {
  let list: ListRef | null = null;
  let isInCall = false;
  let motion: Motion = null;
  let generation = 0;
  let isHeld = false;
  let isAway = false;
  let quietUntil = 0;
  let rest: ReturnType<typeof setTimeout> | undefined;
  let settle: ReturnType<typeof setTimeout> | undefined;

  const measure = () => list?.measure();
  const moveTo = (offset: number) => list?.scrollToOffset({offset, animated: false});

  /** Runs once a frame until `step` has nothing left to do, or another motion begins. */
  function run(kind: Exclude<Motion, null>, step: (place: ListPlace) => boolean) {
    motion = kind;
    const own = ++generation;
    const frame = () => {
      const place = measure();
      if (own !== generation) {
        return;
      }
      if (place && step(place)) {
        requestAnimationFrame(frame);
      } else {
        motion = null;
      }
    };
    requestAnimationFrame(frame);
  }
  function stop() {
    generation++;
    motion = null;
    clearTimeout(settle);
  }

  function glide() {
    const start = measure()?.offset ?? 0;
    const begun = Date.now();
    run('glide', place => {
      const progress = Math.min(1, (Date.now() - begun) / GLIDE_MS);
      // The end moves while rows are measured.
      moveTo(start + (endOf(place) - start) * easeInOutCubic(progress));
      return progress < 1;
    });
  }

  function follow() {
    run('follow', place => {
      const way = endOf(place) - place.offset;
      if (Math.abs(way) < LEAST_STEP) {
        moveTo(endOf(place));
        return false;
      }
      const [share, least] = isInCall
        ? [FOLLOWED_IN_CALL * softened(way, place), LEAST_STEP_IN_CALL]
        : [FOLLOWED, LEAST_STEP];
      moveTo(place.offset + Math.sign(way) * Math.max(Math.abs(way) * share, least));
      return true;
    });
  }

  return {
    attach: (own: ListRef | null) => void (list = own),
    /** In a conversation by voice the list follows more softly. */
    setInCall: (isOn: boolean) => void (isInCall = isOn),
    /** The customer has sent something: it glides up, and its answer grows below it. */
    showSent: () => {
      stop();
      isAway = false;
      quietUntil = Date.now() + SETTLED_MS;
      glide();
    },
    /** The conversation has grown. */
    grow: () => {
      clearTimeout(settle);
      const followIf = (isOff: (way: number) => boolean) => {
        const place = measure();
        const mayMove = !isHeld && !isAway && Date.now() >= quietUntil;
        if (place && mayMove && motion === null && isOff(endOf(place) - place.offset)) {
          follow();
        }
      };
      followIf(way => way > LEAST_STEP);
      // Once it has come to rest, it may also have become shorter.
      const wait = Math.max(SETTLE_MS, quietUntil - Date.now());
      settle = setTimeout(() => followIf(way => Math.abs(way) > SETTLE_OFF), wait);
    },
    scrollToBottom: (animated = true, force = false) => {
      const place = measure();
      if (!place || (motion !== null && !force)) {
        return;
      }
      stop();
      isAway = false;
      if (animated) {
        glide();
      } else {
        moveTo(endOf(place));
      }
    },
    /** A finger, or a wheel, takes the list. */
    hold: () => {
      stop();
      isHeld = true;
    },
    /** Every movement, of the customer or our own. Tells how far the end is. */
    moved: () => {
      const place = measure();
      const distance = place ? endOf(place) - place.offset : 0;
      if (isHeld) {
        isAway = distance > AWAY || (isAway && distance > NEAR_END);
        clearTimeout(rest);
        rest = setTimeout(() => (isHeld = false), REST_MS);
      }
      return {distance, isHeld};
    },
    end: () => {
      stop();
      clearTimeout(rest);
    },
  };
}

const softened = (way: number, {windowLength}: ListPlace) => {
  const near = Math.min(1, Math.abs(way) / Math.max(0.35 * windowLength, 200));
  return 0.55 + 0.45 * easeInOutCubic(near);
};

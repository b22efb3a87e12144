/** Nobody has seen what came up and aimed at it sooner. */
const UNSEEN_MS = 400;
/** Nor read a price or a question: counted from the press before. */
export const UNREAD_MS = 1100;
/** Whoever presses again sooner presses on and on, and has not looked at all. */
const CALM_MS = 800;
/** How far a second press strays from the first: on a wide button, more to the sides. */
const STRAYS = {x: 80, y: 28};

type Place = {x: number; y: number};
/** `made` is by the clock of touches: a busy app hears of them late. */
type Press = Place & {at: number; made: number};

const isNear = (one: Place, other: Place) =>
  Math.abs(one.x - other.x) <= STRAYS.x && Math.abs(one.y - other.y) <= STRAYS.y;

let last: Press | undefined;
/** One that `lasts` stays for as long as somebody presses on and on there. */
let cover: {press: Press; until: number; lasts: boolean} | undefined;
let uncovering: ReturnType<typeof setTimeout>;
const listeners = new Set<() => void>();

export const coveredPress = () => cover?.press;

export function watchCoveredPress(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function change(next: typeof cover) {
  cover = next;
  listeners.forEach(tell => tell());
}

/** What was pressed while the app was busy arrives within this time after it, and has to find the cover yet. */
const ARRIVAL_MS = 100;

function uncoverAt(until: number) {
  const uncover = () => change(undefined);
  clearTimeout(uncovering);
  uncovering = setTimeout(() => {
    if (performance.now() - until > ARRIVAL_MS) {
      uncovering = setTimeout(uncover, ARRIVAL_MS);
    } else {
      uncover();
    }
  }, until - performance.now());
}

function coverLastPress(ms: number, lasts = false) {
  if (last) {
    const now = performance.now();
    const held = cover && isNear(cover.press, last) ? cover : undefined;
    const until = Math.max(held?.until ?? 0, now + ms);
    uncoverAt(until);
    change({press: last, until, lasts: lasts || Boolean(held?.lasts)});
  }
}

/** Where a press begins, counted from the window's edge. */
export function notePress(x: number, y: number, made = performance.now()) {
  last = {x, y, at: performance.now(), made};
  if (cover?.lasts && isNear(cover.press, last) && made - cover.press.made < CALM_MS) {
    coverLastPress(CALM_MS);
  }
}

/** Whoever drags a finger away from the covered place wants to scroll there, and has pressed nothing. */
export function noteDrag(x: number, y: number) {
  if (cover && !isNear(cover.press, {x, y})) {
    clearTimeout(uncovering);
    change(undefined);
  }
}

/** The box round a press, counted from the window's edge. */
export const boxRound = ({x, y}: Press) => ({
  left: x - STRAYS.x,
  top: y - STRAYS.y,
  width: 2 * STRAYS.x,
  height: 2 * STRAYS.y,
});

/**
 * What was pressed goes away, or something comes up under the finger: a second press at that place is
 * meant for what lay there before. Away from it, and a moment later, presses count.
 */
export const guardSecondPress = () => coverLastPress(UNSEEN_MS);

/**
 * The same for a button that leads away, and comes up between two heights. Elsewhere a second press
 * counts: it may be meant for the next plus, or for a tab.
 */
export function guardBetween(top: number, bottom: number) {
  if (last && last.y >= top && last.y < bottom) {
    coverLastPress(UNSEEN_MS, true);
  }
}

/** The same, for longer, for what has to be read first: until nobody presses on and on any more. */
export function guardUnread() {
  if (last) {
    coverLastPress(Math.max(UNSEEN_MS, last.at + UNREAD_MS - performance.now()), true);
  }
}

/** Nobody has seen what came up and aimed at it sooner. */
const UNSEEN_MS = 400;
/** Nor read a price or a question: counted from the press before. */
export const UNREAD_MS = 1100;
/** How far a second press strays from the first: on a wide button, more to the sides. */
const STRAYS = {x: 80, y: 28};

type Press = {x: number; y: number; at: number};

let last: Press | undefined;
let covered: Press | undefined;
let coveredUntil = 0;
let uncovering: ReturnType<typeof setTimeout>;
const listeners = new Set<() => void>();

export const coveredPress = () => covered;

export function watchCoveredPress(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function cover(press: Press | undefined) {
  covered = press;
  listeners.forEach(tell => tell());
}

function coverLastPress(ms: number) {
  if (last) {
    const now = performance.now();
    coveredUntil = Math.max(covered ? coveredUntil : 0, now + ms);
    clearTimeout(uncovering);
    uncovering = setTimeout(() => cover(undefined), coveredUntil - now);
    cover(last);
  }
}

/** Where a press begins, counted from the window's edge. */
export function notePress(x: number, y: number) {
  last = {x, y, at: performance.now()};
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

const unreadFor = ({at}: Press) => Math.max(UNSEEN_MS, at + UNREAD_MS - performance.now());

/** The same, for longer, for what has to be read first. */
export const guardUnread = () => last && coverLastPress(unreadFor(last));

/** For what lies above the app's own cover: the last press, and for how long its place has to be covered. */
export const unreadPress = () => last && {box: boxRound(last), ms: unreadFor(last)};

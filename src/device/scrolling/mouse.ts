import {isRTL} from '../direction';

/** A shorter move is a click by an unsteady hand. */
const DRAG_FROM = 6;
/** From here on a sheet follows the mouse. */
const PULL_FROM = 10;
/** A drag of this length turns a page. */
const TURN_FROM = 40;
/** A list that is let go runs on for as far as this time takes it at its last speed. */
const GLIDE_MS = 220;
const TURN_MS = 450;

const AXES = {
  x: {side: 'left', offset: 'scrollLeft', pointer: 'clientX'},
  y: {side: 'top', offset: 'scrollTop', pointer: 'clientY'},
} as const;
type Axis = keyof typeof AXES;

const rangeOf = (view: Element, axis: Axis) =>
  axis === 'x' ? view.scrollWidth - view.clientWidth : view.scrollHeight - view.clientHeight;

/** The nearest view round `target` that scrolls along the axis. */
function scrollerOf(target: EventTarget | null, axis: Axis) {
  for (let view = target instanceof Element ? target : null; view; view = view.parentElement) {
    if (view instanceof HTMLElement && rangeOf(view, axis) > 1) {
      const {overflowX, overflowY} = getComputedStyle(view);
      if (/auto|scroll/.test(axis === 'x' ? overflowX : overflowY)) {
        return view;
      }
    }
  }
  return undefined;
}

/** Pagers whose snapping is switched off while the mouse moves them: what it was, and the timer that restores it. */
const loosened = new WeakMap<HTMLElement, {snap: string; timer?: ReturnType<typeof setTimeout>}>();
const isPager = (view: HTMLElement) =>
  loosened.has(view) || getComputedStyle(view).scrollSnapType !== 'none';

/** From one page of a pager to the next. */
function stepOf(view: HTMLElement, axis: Axis) {
  const [first, second] = [...(view.firstElementChild?.children ?? [])].map(
    page => page.getBoundingClientRect()[axis],
  );
  return Math.abs((second ?? 0) - (first ?? 0)) || 1;
}

/** The click that follows the end of a drag is no tap on what lies under the mouse. */
export function swallowClick() {
  const moment = new AbortController();
  addEventListener('click', click => click.stopPropagation(), {
    capture: true,
    signal: moment.signal,
  });
  setTimeout(() => moment.abort());
}

/** Moves the view with the mouse until its button is let go. */
function drag(view: HTMLElement, axis: Axis, press: PointerEvent) {
  const {side, offset, pointer} = AXES[axis];
  const start = view[offset];
  const hasPages = isPager(view);
  const snap = loosened.get(view)?.snap ?? view.style.scrollSnapType;
  const held = new AbortController();
  let last = press;
  let speed = 0;
  if (hasPages) {
    clearTimeout(loosened.get(view)?.timer);
    loosened.set(view, {snap});
    view.style.scrollSnapType = 'none';
  }

  const move = (event: PointerEvent) => {
    speed = (last[pointer] - event[pointer]) / Math.max(event.timeStamp - last.timeStamp, 8);
    last = event;
    view[offset] = start + press[pointer] - event[pointer];
    getSelection()?.removeAllRanges();
  };
  const release = (event: PointerEvent) => {
    swallowClick();
    removeEventListener('pointermove', move);
    held.abort();
    if (hasPages) {
      const step = stepOf(view, axis);
      const moved = press[pointer] - last[pointer];
      const turned = Math.sign(moved) * Math.ceil(Math.max(Math.abs(moved) - TURN_FROM, 0) / step);
      // react-native-web gives its views a `scrollTo` that takes other arguments.
      view.scroll({[side]: (Math.round(start / step) + turned) * step, behavior: 'smooth'});
      const snapAgain = () => {
        loosened.delete(view);
        view.style.scrollSnapType = snap;
      };
      loosened.set(view, {snap, timer: setTimeout(snapAgain, TURN_MS)});
    } else if (event.timeStamp - last.timeStamp < 50) {
      view.scrollBy({[side]: speed * GLIDE_MS, behavior: 'smooth'});
    }
  };
  addEventListener('pointermove', move);
  addEventListener('pointerup', release, {signal: held.signal});
  addEventListener('pointercancel', release, {signal: held.signal});
}

/** A mouse drags sideways lists, and pagers of both directions. */
export function followDrag(signal: AbortSignal) {
  let press: PointerEvent | undefined;
  const onPress = (event: PointerEvent) => {
    const isField = event.target instanceof Element && event.target.closest('input, textarea');
    press = event.pointerType === 'mouse' && event.button === 0 && !isField ? event : undefined;
  };
  const onMove = (event: PointerEvent) => {
    if (!press || event.buttons !== 1) {
      return;
    }
    const across = Math.abs(event.clientX - press.clientX);
    const along = Math.abs(event.clientY - press.clientY);
    if (Math.max(across, along) >= DRAG_FROM) {
      const axis = across > along ? 'x' : 'y';
      const view = scrollerOf(press.target, axis);
      if (view && (axis === 'x' || isPager(view))) {
        drag(view, axis, press);
      }
      press = undefined;
    }
  };
  addEventListener('pointerdown', onPress, {capture: true, signal});
  addEventListener('pointermove', onMove, {capture: true, signal});
  // The browser would lift a picture out of its row.
  addEventListener('dragstart', event => event.preventDefault(), {signal});
}

/** A sheet takes its content along, so a mouse that has pulled it is let go over what it pressed. */
export function followPull(signal: AbortSignal) {
  let startY: number | undefined;
  let hasPulled = false;
  const onPress = ({pointerType, target, clientY}: PointerEvent) => {
    const isInSheet = target instanceof Element && target.closest('[role="dialog"]');
    startY = pointerType === 'mouse' && isInSheet ? clientY : undefined;
    hasPulled = false;
  };
  const onMove = ({clientY}: PointerEvent) => {
    hasPulled ||= startY !== undefined && Math.abs(clientY - startY) > PULL_FROM;
  };
  addEventListener('pointerdown', onPress, {capture: true, signal});
  addEventListener('pointermove', onMove, {capture: true, signal});
  addEventListener('pointerup', () => hasPulled && swallowClick(), {capture: true, signal});
}

/**
 * The upright wheel belongs to the page. Only where nothing round the mouse scrolls upright does it
 * move a sideways list; the sideways wheel and the wheel with Shift are the browser's own.
 */
export function followWheel(signal: AbortSignal) {
  const onWheel = ({target, deltaX, deltaY, ctrlKey, shiftKey}: WheelEvent) => {
    if (ctrlKey || shiftKey || Math.abs(deltaX) >= Math.abs(deltaY) || scrollerOf(target, 'y')) {
      return;
    }
    const view = scrollerOf(target, 'x');
    if (view && !isPager(view)) {
      view.scrollLeft += isRTL() ? -deltaY : deltaY;
    }
  };
  addEventListener('wheel', onWheel, {passive: true, signal});
}

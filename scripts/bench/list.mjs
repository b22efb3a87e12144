// How smoothly a list runs under a fast finger.
import {medians} from './timing.mjs';

const RUN = {pixelsPerMs: 3, forMs: 5000};
const SLOW_FRAME_MS = 25;
const LIMITS = {slow: 5, longest: 100, blank: 2, nodes: 2500};

/** In the page: moves the list down and up by the clock, and notes each frame. */
async function run(list, {pixelsPerMs, forMs}) {
  const SAMPLE_MS = 100;
  const view = list.getBoundingClientRect();
  /** A third of the window in one piece has neither text nor picture. */
  const isBlank = () => {
    const boxes = [...list.querySelectorAll('img, svg, video, [dir=auto]')]
      .map(piece => piece.getBoundingClientRect())
      .filter(({top, bottom}) => bottom > view.top && top < view.bottom)
      .sort((one, other) => one.top - other.top);
    let filledTo = view.top;
    return [...boxes, {top: view.bottom, bottom: view.bottom}].some(({top, bottom}) => {
      const gap = top - filledTo;
      filledTo = Math.max(filledTo, bottom);
      return gap > view.height / 3;
    });
  };

  const frames = [];
  const blanks = [];
  const start = await new Promise(requestAnimationFrame);
  let direction = 1;
  let nodes = 0;
  for (let last = start; last - start < forMs;) {
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    list.scrollTop += direction * pixelsPerMs * (now - last);
    if (list.scrollTop <= 0 || list.scrollTop >= list.scrollHeight - list.clientHeight - 1) {
      direction = list.scrollTop <= 0 ? 1 : -1;
    }
    if (now - start >= blanks.length * SAMPLE_MS) {
      blanks.push(isBlank());
      nodes = Math.max(nodes, document.getElementsByTagName('*').length);
    }
    last = now;
  }
  return {frames, blanks, nodes};
}

/** In the page: the upright list under the middle of the window. */
function findList() {
  let view = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  const scrolls = () =>
    view.scrollHeight > 2 * view.clientHeight &&
    /auto|scroll/.test(getComputedStyle(view).overflowY);
  while (view && !scrolls()) {
    view = view.parentElement;
  }
  return view;
}

const percent = (all, counts) => (100 * all.filter(counts).length) / all.length;

/** From the length of each frame in ms: the share of slow ones in percent, and the longest. */
export const smoothnessOf = frames => ({
  slow: percent(frames, ms => ms > SLOW_FRAME_MS),
  longest: Math.max(...frames),
});

/**
 * Flings the list that the page shows, and gives one line. Whatever else the machine does slows some
 * frames down, so it is the median of several flings; `prepare` comes before each.
 */
export async function measureList(page, prepare = async () => {}) {
  const found = await medians(async () => {
    await prepare();
    await page.waitForFunction(findList);
    // The page slides in and draws its first rows.
    await page.waitForTimeout(1500);
    const list = await page.waitForFunction(findList);
    const {frames, blanks, nodes} = await list.evaluate(run, RUN);
    return {...smoothnessOf(frames), blank: percent(blanks, Boolean), nodes};
  }, 3);
  const over = Object.keys(LIMITS).filter(name => found[name] > LIMITS[name]);
  return [
    `${found.slow.toFixed(1)} % slow frames`,
    `longest ${Math.round(found.longest)} ms`,
    `${found.blank.toFixed(1)} % blank`,
    `${found.nodes} nodes${over.length > 0 ? `  (over the limit: ${over.join(', ')})` : ''}`,
  ].join(', ');
}

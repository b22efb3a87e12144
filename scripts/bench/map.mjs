import {smoothnessOf} from './list.mjs';

const FOR_MS = 10_000;

export const PAN = {x: 195, y: 300, radius: 80, turnMs: 1500, forMs: 5000};

/** In the page: notes the length of each frame. */
async function noteFrames(forMs) {
  const frames = [];
  const start = await new Promise(requestAnimationFrame);
  for (let last = start; last - start < forMs;) {
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    last = now;
  }
  return frames;
}

/** Frames while nobody touches the map; also the page's own work, which a busy machine does not lengthen. */
export async function measureMap(page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable', {timeDomain: 'threadTicks'});
  const workSoFar = async () => {
    const {metrics} = await devTools.send('Performance.getMetrics');
    return metrics.find(({name}) => name === 'TaskDuration').value * 1000;
  };
  const before = await workSoFar();
  const {slow, longest} = smoothnessOf(await page.evaluate(noteFrames, FOR_MS));
  const work = ((await workSoFar()) - before) / (FOR_MS / 1000);
  return `${slow.toFixed(1)} % slow frames, longest ${Math.round(longest)} ms, ${Math.round(work)} ms of work a second`;
}

/** In the page: counts what is drawn anew on the map and beside it. */
export function watchChanges() {
  window.changes = {map: 0, panel: 0};
  new MutationObserver(changes => {
    for (const {target} of changes) {
      window.changes[target.parentElement?.closest('.maplibregl-map') ? 'map' : 'panel'] += 1;
    }
  }).observe(document.body, {subtree: true, childList: true, attributes: true});
}

/** Drags the map in circles, by the clock, and gives one line. */
export async function measurePan(page) {
  const {x, y, radius, turnMs, forMs} = PAN;
  // The streets and the logos come.
  await page.waitForTimeout(3000);
  await page.mouse.move(x, y);
  await page.mouse.down();
  const frames = page.evaluate(noteFrames, forMs);
  for (const start = performance.now(); performance.now() - start < forMs;) {
    const angle = (2 * Math.PI * (performance.now() - start)) / turnMs;
    await page.mouse.move(x + radius * Math.sin(angle), y + radius * (Math.cos(angle) - 1));
  }
  await page.mouse.up();
  const {slow, longest} = smoothnessOf(await frames);
  return `${slow.toFixed(1)} % slow frames, longest ${Math.round(longest)} ms`;
}

/** Lets the page run as on a slow phone. Gives its developer tools. */
export async function slowDown(page, rate = 4) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate});
  return devTools;
}

export async function secondsOf(steps) {
  const start = performance.now();
  await steps();
  return (performance.now() - start) / 1000;
}

/** Measures several times, one after the other, and gives the median of each value. */
export async function medians(measure, times = 5) {
  const runs = [];
  while (runs.length < times) {
    runs.push(await measure());
  }
  const median = name => runs.map(run => run[name]).sort((a, b) => a - b)[Math.floor(times / 2)];
  return Object.fromEntries(Object.keys(runs[0]).map(name => [name, median(name)]));
}

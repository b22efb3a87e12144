// A start with an empty browser on a slow phone, until the first question can be answered.
import {startScripts} from '../../startScripts.mjs';
import {medians, secondsOf, slowDown} from '../timing.mjs';

export const measureFirstRun = newPage =>
  medians(async () => {
    const page = await newPage();
    const devTools = await slowDown(page);
    const taken = await secondsOf(async () => {
      await page.goto('/');
      await page.getByRole('button', {name: 'English'}).click({trial: true});
    });
    await devTools.send('HeapProfiler.collectGarbage');
    const {usedSize} = await devTools.send('Runtime.getHeapUsage');
    await page.close();
    return {seconds: taken, heap: usedSize};
  });

export default async function start({newPage}) {
  const {seconds, heap} = await measureFirstRun(newPage);
  return {
    'First screen usable': `${seconds.toFixed(2)} s`,
    'Code of every start': `${(startScripts().bytes / 1e6).toFixed(2)} MB`,
    'Heap after the start': `${(heap / 1e6).toFixed(1)} MB`,
  };
}

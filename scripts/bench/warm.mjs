const STEP = 1200;

/** Goes down a whole list, so that every page of `path` has come and every picture is drawn and cached. */
export async function warm(page, list, path) {
  const isAwaited = request => request.resourceType() === 'image' || request.url().includes(path);
  const waiting = new Set();
  page.on('request', request => isAwaited(request) && waiting.add(request));
  page.on('requestfinished', request => waiting.delete(request));
  page.on('requestfailed', request => waiting.delete(request));
  const hasMoved = (view, by) => {
    const before = view.scrollTop;
    view.scrollTop += by;
    return view.scrollTop > before;
  };
  // A page may be asked for a moment after the end has been reached.
  for (let rests = 0; rests < 10;) {
    rests = (await list.evaluate(hasMoved, STEP)) ? 0 : rests + 1;
    do {
      await page.waitForTimeout(50);
    } while (waiting.size > 0);
  }
}

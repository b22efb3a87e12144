const REST_MS = 150;

/** Resolves once nothing on the page has scrolled for a moment. */
export const awaitRest = () =>
  new Promise<void>(resolve => {
    let timer = setTimeout(rest, REST_MS);
    function rest() {
      document.removeEventListener('scroll', waitAgain, true);
      resolve();
    }
    function waitAgain() {
      clearTimeout(timer);
      timer = setTimeout(rest, REST_MS);
    }
    // Scroll events do not bubble.
    document.addEventListener('scroll', waitAgain, true);
  });

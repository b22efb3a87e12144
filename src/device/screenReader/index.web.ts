/** Screen readers hear only of a change in a region that they know. */
const KNOWN_MS = 100;
/** By then every one of them has noticed the words. */
const HEARD_MS = 5000;

let region: ShadowRoot | undefined;

/** In a root of its own the words are no part of the page, which may show the same. */
function openRegion() {
  const host = document.createElement('div');
  host.setAttribute('aria-live', 'polite');
  host.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  document.body.append(host);
  return host.attachShadow({mode: 'closed'});
}

export function readOut(words: string) {
  region ??= openRegion();
  const line = document.createElement('p');
  line.textContent = words;
  setTimeout(() => region?.append(line), KNOWN_MS);
  setTimeout(() => line.remove(), HEARD_MS);
}

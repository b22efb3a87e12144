/** Only the page that was given the word of its card can speak to it. */
export const newWord = () => `${Math.random().toString(36).slice(2)}:`;

const MARK = 'link ';

/** Reads what a page has posted; null for what another page says. */
export function readPost(word: string, posted: unknown) {
  if (typeof posted !== 'string' || !posted.startsWith(word)) {
    return null;
  }
  const said = posted.slice(word.length);
  return said.startsWith(MARK) ? {link: said.slice(MARK.length)} : {message: said};
}

/** Links inside the page lead nowhere, because the card shows all of it. */
const scriptOf = (word: string, script: string) => `<script>(() => {
  document.currentScript.remove();
  const bridge = window.ReactNativeWebView;
  const post = message =>
    bridge ? bridge.postMessage('${word}' + message) : parent.postMessage('${word}' + message, '*');
  window.addEventListener('click', event => {
    const link = event.target.closest && event.target.closest('a[href]');
    if (link) {
      event.preventDefault();
      if (event.isTrusted) post('${MARK}' + link.getAttribute('href'));
    }
  });
  ${script}
})()</script>`;

const DOCTYPE = /^\s*(<!doctype[^>]*>)?/i;

/** The page with the app's script before everything of its own. */
export const withScript = (html: string, word: string, script = '') =>
  html.replace(DOCTYPE, start => start + scriptOf(word, script));

/** Without scripts this is the one way in which a page could leave by itself. */
export const withoutRefresh = (html: string) => html.replace(/<meta\b[^>]*http-equiv[^>]*>/gi, '');

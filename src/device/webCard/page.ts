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

/**
 * Links inside the page lead nowhere, because the card shows all of it. The page may replace whatever the
 * script calls later, and must not get the word by that: so the way to the app is taken now. An iPhone's
 * own `postMessage` would look for it anew each time.
 */
const scriptOf = (word: string, script: string) => `<script>(() => {
  'use strict';
  document.currentScript.remove();
  const {ReactNativeWebView: phone, webkit, parent} = window;
  const bridge = phone && (webkit?.messageHandlers?.ReactNativeWebView ?? phone);
  const tell = bridge ? bridge.postMessage.bind(bridge) : parent.postMessage.bind(parent);
  const post = message => bridge ? tell('${word}' + message) : tell('${word}' + message, '*');
  window.addEventListener('click', event => {
    const link = event.target.closest?.('a[href]');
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

/**
 * Without scripts these are the ways in which a page could leave by itself. A frame counts because Android
 * asks about its telephone number or app link as if the page itself went there. Links in a shadow root would be
 * hidden from a browser's card.
 */
export const withoutExits = (html: string) =>
  html
    .replace(/http-equiv|shadowrootmode/gi, 'data-off')
    .replace(/<(?=(i?frame|object|embed)\b)/gi, '<x-');

const NO_SCRIPTS = '<meta http-equiv="Content-Security-Policy" content="script-src \'none\'">';

/**
 * For a browser's frame: the page runs no script but the app's own, which stands before the policy. Nothing of the page
 * may stand before it: after most signs a browser heeds no policy. A frame's page needs no doctype, and a byte order
 * mark would become an empty line.
 */
export const withoutScripts = (html: string, script?: string) =>
  (script ? `<script>${script}</script>` : '') + NO_SCRIPTS + html.trimStart();

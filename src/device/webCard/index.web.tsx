import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {newWord, readPost, withoutExits, withoutScripts, withScript} from './page';
import type {WebCard as WebCardType} from './types';

const FILL = {
  display: 'block',
  width: '100%',
  height: '100%',
  border: 0,
  backgroundColor: 'transparent',
  // Otherwise a frame of another colour scheme than the app's gets a ground.
  colorScheme: 'normal',
} as const;

/** Until a page without scripts has come, the app hears no tap on its links: they would load inside the card. */
const AWAITED = {...FILL, pointerEvents: 'none'} as const;

/** A page without the app's origin reaches neither its storage nor its windows. */
const WITH_SCRIPTS = 'allow-scripts';
/**
 * Nothing runs, so the page may have our origin: that lets the app hear the taps on its links. Safari tells of none
 * where scripts are forbidden; there `withoutScripts` alone keeps the page from running any.
 */
const WITHOUT_SCRIPTS = /^Apple/.test(navigator.vendor)
  ? 'allow-same-origin allow-scripts'
  : 'allow-same-origin';
const SITE = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** The page of another host keeps that host's origin; one of the app's own would have the app's. */
function sandboxOf(uri: string) {
  const {origin} = Object.assign(document.createElement('a'), {href: uri});
  return origin === window.location.origin ? SITE : `${SITE} allow-same-origin`;
}

export const WebCard: WebCardType = ({
  source,
  title,
  hasScripts = true,
  script,
  onMessage,
  onLink,
  onLoad,
  canScroll = false,
}) => {
  const [word] = useState(newWord);
  const frame = useRef<HTMLIFrameElement>(null);
  const loads = useRef(0);
  const [hasLeft, setLeft] = useState(false);
  const [hasCome, setCome] = useState(false);
  const isOurs = 'html' in source;
  const runs = hasScripts && !hasLeft;

  const hear = useEffectEvent(({source: sender, data}: MessageEvent) => {
    const post = sender === frame.current?.contentWindow ? readPost(word, data) : null;
    if (post) {
      // The keys belong to what a tap has opened, not to the page that was tapped.
      frame.current?.blur();
    }
    if (post?.link !== undefined) {
      onLink(post.link);
    } else if (post) {
      onMessage?.(post.message);
    }
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const html = isOurs ? source.html : '';
  useEffect(() => {
    loads.current = 0;
  }, [html]);

  const loaded = (page: Document | null) => {
    loads.current += 1;
    if (isOurs && runs && loads.current > 1) {
      // It has sent itself elsewhere, and comes back without the means to do so again.
      setLeft(true);
      return;
    }
    // Null for the page of a site: a browser lets it go on within its frame.
    page?.addEventListener('click', event => {
      const target = event.target as Element;
      // Pictures have links too: an `area`, or the `xlink:href` of an SVG. A form's field may be named "closest".
      const link = Element.prototype.closest.call(target, ':any-link');
      // A picture may be named "querySelector".
      const find = Document.prototype.querySelector.bind(page);
      if (link) {
        event.preventDefault();
        onLink(link.getAttribute('href') ?? link.getAttribute('xlink:href') ?? '');
      } else if (target.localName === 'use' && find('svg :any-link')) {
        // What it repeats may hold a link, which it does not tell. Else it is an icon, such as that of a `summary`.
        event.preventDefault();
      }
    });
    setCome(true);
    onLoad?.();
  };

  return (
    <iframe
      key={String(hasLeft)}
      ref={frame}
      title={title}
      scrolling={canScroll ? 'auto' : 'no'}
      sandbox={isOurs ? (runs ? WITH_SCRIPTS : WITHOUT_SCRIPTS) : sandboxOf(source.uri)}
      onLoad={event => loaded(event.currentTarget.contentDocument)}
      style={isOurs && !runs && !hasCome ? AWAITED : FILL}
      {...(isOurs
        ? {srcDoc: runs ? withScript(html, word, script) : withoutScripts(withoutExits(html))}
        : {src: source.uri})}
    />
  );
};

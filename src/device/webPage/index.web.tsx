import {type RefObject, useEffect, useRef} from 'react';

import {trustedOrigin} from './origin';
import type {WebPage as WebPageType, WebPageProps} from './types';

type PageWindow = Window & {
  /** Not yet in the DOM types. */
  navigation?: {
    addEventListener: (
      type: 'navigate',
      listener: (event: Event & {destination: {url: string}}) => void,
    ) => void;
  };
  /** How pages reach the app, on phones too. */
  ReactNativeWebView?: {postMessage: (message: string) => void};
};

const FILL = {width: '100%', height: '100%', border: 0} as const;

/** Does to a loaded page what the app may do to its own. Pages of another host show no document. */
function takeHold(frame: HTMLIFrameElement, props: RefObject<WebPageProps>) {
  const page = frame.contentDocument;
  const view = frame.contentWindow as PageWindow | null;
  if (!page || !view) {
    return;
  }
  view.ReactNativeWebView = {postMessage: message => props.current.onMessage?.(message)};
  view.navigation?.addEventListener('navigate', event => {
    if (props.current.onRequest?.(event.destination.url) === false) {
      event.preventDefault();
    } else {
      props.current.onLoadStart?.();
    }
  });
  if (props.current.script) {
    const element = page.createElement('script');
    element.textContent = props.current.script;
    page.head.append(element);
  }
}

/** A page in a frame. */
export const WebPage: WebPageType = given => {
  const {source} = given;
  const frame = useRef<HTMLIFrameElement>(null);
  // A page stays while the screen around it changes its mind.
  const props = useRef(given);
  useEffect(() => {
    props.current = given;
  });

  useEffect(() => {
    props.current.onLoadStart?.();
    const hear = ({source: sender, origin, data}: MessageEvent) => {
      if (
        sender === frame.current?.contentWindow &&
        origin === trustedOrigin(props.current.source)
      ) {
        props.current.onMessage?.(String(data));
      }
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  const loaded = (loadedFrame: HTMLIFrameElement) => {
    takeHold(loadedFrame, props);
    given.onLoadProgress?.();
    given.onLoad?.();
  };

  return (
    <iframe
      ref={frame}
      title="page"
      style={FILL}
      onLoad={event => loaded(event.currentTarget)}
      {...('uri' in source ? {src: source.uri} : {srcDoc: source.html})}
    />
  );
};

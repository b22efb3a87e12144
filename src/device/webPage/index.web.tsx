import {type RefObject, useEffect, useRef} from 'react';

import {needed, record, text} from '@/records/shape';

import {watchFrame} from '../backRequest/index.web';
import {withoutScripts} from '../webCard/page';
import {originOf, trustedOrigin} from './origin';
import type {Announcement, WebPage as WebPageType, WebPageProps} from './types';

type PageWindow = Window & {
  /** Not yet in the DOM types. */
  navigation?: {
    addEventListener: (
      type: 'navigate',
      listener: (event: Event & {destination: {url: string}}) => void,
    ) => void;
  };
  /** How pages reach the app, on phones too. */
  ReactNativeWebView?: {postMessage: (message: unknown) => void};
};

const FILL = {width: '100%', height: '100%', border: 0} as const;

/** Does to a loaded page what the app may do to its own. Pages of another host show no document. */
function takeHold(frame: HTMLIFrameElement, props: RefObject<WebPageProps>) {
  const page = frame.contentDocument;
  const view = frame.contentWindow as PageWindow | null;
  if (!page || !view) {
    return;
  }
  view.ReactNativeWebView = {
    // As an iPhone does: a payment page may say the number 1.
    postMessage: message => props.current.onMessage?.(String(message), page.location.href),
  };
  props.current.onNavigate?.(page.location.href);
  // A page that comes as text has no address: "#" would leave it, and with it the payment.
  if (page.URL === 'about:srcdoc') {
    page.addEventListener('click', event => {
      const link = (event.target as Element).closest('a[href^="#"]');
      if (link) {
        event.preventDefault();
        const name = link.getAttribute('href')?.slice(1) ?? '';
        (page.getElementById(name) ?? page.getElementsByName(name)[0])?.scrollIntoView();
      }
    });
  } else if (props.current.script) {
    const element = page.createElement('script');
    element.textContent = props.current.script;
    page.head.append(element);
  }
  view.navigation?.addEventListener('navigate', event => {
    if (props.current.onRequest?.(event.destination.url) === false) {
      event.preventDefault();
    } else {
      props.current.onLoadStart?.();
    }
  });
}

const announcement = record({address: needed(text), message: text, link: text});

function follow({address, message, link}: Announcement, props: WebPageProps) {
  props.onNavigate?.(address);
  if (message !== undefined) {
    props.onMessage?.(message, address);
  }
  if (link !== undefined) {
    props.onRequest?.(link);
  }
}

/** A frame can only GET its address, so a page that sends the form stands in. */
function postingPage(action: string, body: string) {
  const form = Object.assign(document.createElement('form'), {method: 'post', action});
  for (const [name, value] of new URLSearchParams(body)) {
    form.append(Object.assign(document.createElement('input'), {type: 'hidden', name, value}));
  }
  return `${form.outerHTML}<script>document.forms[0].submit()</script>`;
}

/** As on phones, a page's relative addresses are those of `baseUrl`. The frame would take them for the app's. */
function withBase({html, baseUrl}: {html: string; baseUrl?: string}) {
  if (!baseUrl || /<base\s[^>]*\bhref/i.test(html)) {
    return html;
  }
  return Object.assign(document.createElement('base'), {href: baseUrl}).outerHTML + html;
}

function frameSource({source, script, onMessage}: WebPageProps) {
  if ('html' in source) {
    const html = withBase(source);
    // Its scripts could read the customer's session. Only a bank's page, which the app listens to, needs them.
    return {srcDoc: onMessage ? html : withoutScripts(html, script)};
  }
  return source.body ? {srcDoc: postingPage(source.uri, source.body)} : {src: source.uri};
}

/** A page in a frame. */
export const WebPage: WebPageType = given => {
  const frame = useRef<HTMLIFrameElement>(null);
  // A page stays while the screen around it changes its mind.
  const props = useRef(given);
  useEffect(() => {
    props.current = given;
  });

  useEffect(watchFrame, []);
  useEffect(() => {
    props.current.onLoadStart?.();
    const hear = ({source: sender, origin, data}: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || origin !== trustedOrigin(props.current)) {
        return;
      }
      const announced = announcement.read(data);
      if (!announced) {
        props.current.onMessage?.(String(data), origin);
      } else if (originOf(announced.address) === origin) {
        follow(announced, props.current);
      }
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  const loaded = (loadedFrame: HTMLIFrameElement) => {
    takeHold(loadedFrame, props);
    if (given.greeting) {
      // The browser itself keeps it from a page of another origin.
      loadedFrame.contentWindow?.postMessage(given.greeting(), trustedOrigin(given));
    }
    given.onLoadProgress?.();
    given.onLoad?.();
  };

  return (
    <iframe
      ref={frame}
      title="page"
      style={FILL}
      onLoad={event => loaded(event.currentTarget)}
      {...frameSource(given)}
    />
  );
};

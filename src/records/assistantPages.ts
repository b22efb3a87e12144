import {converted, either, record, text} from './shape';

/** Markup of an answer with elements that can be pressed. */
export const html = record({html: text});

const WEB = /^https?:\/\/\S+$/i;
const sourceOf = (address = '', markup = '') => {
  const uri = address.trim();
  return WEB.test(uri) ? {uri} : markup.trim() ? {html: markup} : undefined;
};

/** A web page by its address or its markup, bare or in a record. */
export const webview = either(
  converted(text, value => sourceOf(value, value)),
  converted(
    record({url: text, uri: text, html: text, content: text}),
    ({url, uri, html, content}) => sourceOf(url ?? uri, html ?? content),
  ),
);

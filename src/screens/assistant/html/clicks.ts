import {isRecord} from '@/records/shape';
import {isAppLink} from '@/services/links/appLink';

/** What a tap in a page of the assistant asks for. */
export type Click =
  | {kind: 'link'; address: string}
  | {kind: 'script'; code: string; source: string}
  | {kind: 'navigation'; target: Record<string, unknown>};

/** Addresses of the web, of this app, of phones and of letters; nothing else leaves the chat. */
export const isUrlLike = (text: string): boolean =>
  /^(https?:\/\/|tel:|mailto:)\S/i.test(text) || isAppLink(text);

const filled = (...values: unknown[]) =>
  values.find((value): value is string => typeof value === 'string' && value !== '');

function readObject(wish: Record<string, unknown>): Click | undefined {
  const {type, url, link, deep_link, code, js, script, navigation} = wish;
  const address = filled(url, link, deep_link);
  if (address !== undefined || type === 'link' || type === 'deep_link') {
    return {kind: 'link', address: address?.trim() ?? ''};
  }
  const text = filled(code, js, script);
  if (text !== undefined) {
    return {
      kind: 'script',
      code: text,
      source: type === 'script' && text === code ? 'script-object' : 'generic-code-key',
    };
  }
  // The object itself is no script: its text could not carry a signature.
  return navigation || type === 'navigation' ? {kind: 'navigation', target: wish} : undefined;
}

/** Reads the "data-onclick" of an element: an address, a script, or an object that says more. */
export function readClick(payload: unknown): Click | undefined {
  if (isRecord(payload)) {
    return readObject(payload);
  }
  const text = typeof payload === 'string' ? payload.trim() : '';
  if (isUrlLike(text)) {
    return {kind: 'link', address: text};
  }
  if (!/^[{[]/.test(text)) {
    return text ? {kind: 'script', code: text, source: 'string-direct'} : undefined;
  }
  try {
    const parsed: unknown = JSON.parse(text);
    return isRecord(parsed) ? readObject(parsed) : undefined;
  } catch {
    return {kind: 'script', code: text, source: 'string-parse-fallback'};
  }
}

/** What the page has posted: its height, or the "data-onclick" of an element that was tapped. */
export function readMessage(message: string): {height?: number; onClick?: unknown} {
  if (/^[{[]/.test(message)) {
    try {
      const parsed: unknown = JSON.parse(message);
      if (isRecord(parsed) && parsed.type === 'onClick' && parsed.onClick) {
        return {onClick: parsed.onClick};
      }
    } catch {
      // Nothing that the app knows.
    }
    return {};
  }
  const height = parseInt(message, 10);
  return height > 0 ? {height} : {};
}

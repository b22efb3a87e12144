import type {ToolResult} from '@/records/routes/assistantCall';
import {isRecord, jsonText, opaque} from '@/records/shape';
import {cardFields} from '@/screens/assistant/rows/cards';

/** A command of the assistant, as the chat's own history brings them too. */
export type AssistantAction = {
  id?: string;
  type: 'action';
  action: string;
  data: unknown;
  role: 'assistant';
};

/** A tool that works at the moment. */
export type ToolCall = {
  id: string;
  name: string;
  /** What is looked for, in words that can be shown. */
  hint?: string;
  isProductSearch: boolean;
};

const HINTS = [
  'query',
  'q',
  'search_query',
  'search',
  'keywords',
  'food',
  'item',
  'cuisine',
  'term',
  'text',
  'description',
  'location',
  'destination',
];

/** What a tool was asked to look for, or at least its name in plain words. */
export function parseToolArgumentsForSearchHint(written: unknown, name: unknown) {
  const given = jsonText(opaque).read(written) ?? {};
  for (const key of HINTS) {
    const value = given[key];
    const words: unknown = Array.isArray(value) ? value[0] : value;
    if (typeof words === 'string' && words.trim()) {
      return words.trim();
    }
  }
  return typeof name === 'string' && name ? name.replaceAll('_', ' ') : undefined;
}

const NO_SEARCH = /cart|navigation|wallet|webview|html/;
const SEARCH =
  /search_(products?|grocery|vendor|restaurant|menu|hotel)|(product|grocery|vendor|restaurant|menu|hotel)_search/;
const GOODS = /grocery|vendor|restaurant|food|product/;

export function isProductSearchToolName(name: unknown): boolean {
  const plain = typeof name === 'string' ? name.toLowerCase().replaceAll('-', '_') : '';
  return (
    !NO_SEARCH.test(plain) &&
    (SEARCH.test(plain) || (plain.includes('search') && GOODS.test(plain)))
  );
}

/** What the voice is told of a result. */
export function outputFor(result: ToolResult): string {
  try {
    return JSON.stringify(result.data ?? result.output ?? result);
  } catch (error) {
    const detail = error instanceof Error && error.message ? error.message : 'unknown';
    return JSON.stringify({error: 'Could not serialize tool result', detail});
  }
}

const CART_ACTIONS = ['add_to_cart', 'remove_from_cart', 'update_cart_quantity', 'clear_cart'];

type Done = {action?: AssistantAction; card?: object};

/** What the app does with a result: it may be a command, fill a card, or both. */
export function readToolResult(result: ToolResult, call_id?: string): Done {
  // A command is run once: without a name of its own it would be taken for one of an earlier call.
  const {type, data, id = call_id} = result;
  const fields = isRecord(data) ? data : {};
  const hasProducts = Array.isArray(fields.products) && fields.products.length > 0;
  const kind =
    result.component_type ||
    result.Component_type ||
    fields.component_type ||
    fields.Component_type ||
    (hasProducts && 'products');
  const name = result.action ?? '';
  const isAction = type === 'action';
  const action = {id, type: 'action', action: name, data, role: 'assistant'} as const;
  if (isAction && (name === 'navigation' || !kind)) {
    return {action};
  }
  return {
    action: isAction && CART_ACTIONS.includes(name) ? action : undefined,
    card: cardFields(typeof kind === 'string' ? kind : 'html', data ?? {}),
  };
}

import {readClick, readMessage} from './clicks';

const link = (address: string) => ({kind: 'link', address});
const script = (code: string, source: string) => ({kind: 'script', code, source});
const basket = {navigation: 'Common', screen: 'Cart'};

it.each([
  [' https://movaro.app/x ', link('https://movaro.app/x')],
  ['tel:+974 123', link('tel:+974 123')],
  ['javascript:alert(1)', script('javascript:alert(1)', 'string-direct')],
  ['{oops', script('{oops', 'string-parse-fallback')],
  [JSON.stringify(basket), {kind: 'navigation', target: basket}],
  [{...basket, link: 'https://a.example'}, link('https://a.example')],
  [{...basket, js: 'go()'}, script('go()', 'generic-code-key')],
  [{type: 'script', code: 'go()'}, script('go()', 'script-object')],
  [{type: 'link'}, link('')],
  ['[1]', undefined],
  [' ', undefined],
  [7, undefined],
])('reads a tap on %j', (payload, click) => {
  expect(readClick(payload)).toEqual(click);
});

it.each([
  ['320', {height: 320}],
  ['0', {}],
  ['tall', {}],
  ['{"type":"onClick","onClick":"tel:1"}', {onClick: 'tel:1'}],
  ['{"type":"other","onClick":"tel:1"}', {}],
  ['{', {}],
])('hears %s from a page', (message, said) => {
  expect(readMessage(message)).toEqual(said);
});

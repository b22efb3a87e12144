import {fireEvent, render, screen} from '@testing-library/react-native';

import {openOutside} from '@/device/links';

import {type Element, readMarkup} from './markup';
import {RichText} from './RichText';

jest.mock('@/device/links');

/** An element as "tag(children)", and texts as they are. */
const brief = (part: Element | string): string =>
  typeof part === 'string' ? part : `${part.tag}(${part.children.map(brief).join('|')})`;

test.each([
  ['<p>One<p>Two', 'body(p(One)|p(Two))'],
  ['<ul><li>A<ul><li>B</ul><li>C</ul>', 'body(ul(li(A|ul(li(B)))|li(C)))'],
  ['a &amp; b&nbsp;&#x41;&unknown; <br/> 1 < 2', 'body(a & b\u00a0A&unknown; |br()| 1 |<| 2)'],
  ['<b>open <i>both</b> rest', 'body(b(open |i(both))| rest)'],
  ['x<script>alert("<p>")</script><style>p{}</style><!-- no -->y', 'body(xy)'],
  ['</div></p>text', 'body(text)'],
])('reads %s as a browser would', (html, tree) => {
  expect(brief(readMarkup(html))).toBe(tree);
});

test('links open outside, whatever encloses them', () => {
  render(
    <RichText
      html={'<p>Read <b>the <a href="https://example.com/?a=1&amp;b=2">rules</a></b></p>'}
    />,
  );
  fireEvent.press(screen.getByRole('link', {name: 'rules'}));
  expect(openOutside).toHaveBeenCalledWith('https://example.com/?a=1&b=2');
});

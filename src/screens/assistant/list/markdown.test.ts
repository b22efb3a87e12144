import {textAsShown} from './markdown';

it.each([
  ['I know **food** and `code`.', true, 'I know food and code.'],
  ['I know **food**.', false, 'I know **food**.'],
  ['2 < 3', true, '2 < 3'],
  [
    '<p>You <b>can</b>:</p><ul>\n<li>cancel</li><li>pay &amp; go</li></ul>Bye<br>now',
    true,
    'You can:\n• cancel\n• pay & go\nBye\nnow',
  ],
])('copies %j as it is shown', (text, isMarkdownOn, shown) => {
  expect(textAsShown(text, isMarkdownOn)).toBe(shown);
});

import {parsePromoPriceSegments, parseSubscriptText, type Segment} from './markedTexts';

const written = (segments: Segment[]) =>
  segments.map(({text, strike}) => (strike ? `[${text}]` : text));

it.each([
  [' plain ', [' plain ']],
  ['', ['']],
  ['was -- 30 -- now ~~1\n5~~', ['was ', '[30]', ' now ', '[1\n5]']],
  ['~~A~~~~B~~', ['[A]', '[B]']],
  ['--  --', ['[]']],
  ['--A~~', ['--A~~']],
])('cuts the text %j', (text, segments) => {
  expect(written(parseSubscriptText(text))).toEqual(segments);
});

it.each([
  ['– –QAR 30– – QAR 15', ['[QAR 30]', ' QAR 15']],
  ['~~A~~~~B~~', ['[AB]']],
  ['-- --', []],
  [' plain ', ['plain']],
])('cuts the price line %j', (line, segments) => {
  expect(written(parsePromoPriceSegments(line))).toEqual(segments);
});

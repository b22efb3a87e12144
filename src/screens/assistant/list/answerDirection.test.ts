import {shouldUseRTL} from './answerDirection';

it.each([
  ['2 برجر', true],
  ['**Forno Rosso** لديه ما تريد', false],
  ['<p dir="auto">&nbsp;يمكنك إلغاء <b>any order</b></p>', true],
  ['1 < 2', false],
])('reads %s from right to left: %j', (text, expected) => {
  expect(shouldUseRTL(text)).toBe(expected);
});

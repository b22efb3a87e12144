/** The letters in the order of their drawn forms, and how many forms each of them has. */
const LETTERS = 'ءآأؤإئابةتثجحخدذرزسشصضطظعغفقكلمنهوىي';
const FORMS = '122224242444442222444444444444444224';
const FIRST_FORM = 0xfe80;
/** Lam joins these into one letter. */
const AFTER_LAM: Record<string, number> = {آ: 0xfef5, أ: 0xfef7, إ: 0xfef9, ا: 0xfefb};

const SHAPES = new Map<string, {first: number; forms: number}>();
Array.from(LETTERS).reduce((first, letter, index) => {
  const forms = Number(FORMS[index]);
  SHAPES.set(letter, {first, forms});
  return first + forms;
}, FIRST_FORM);

const joinsNext = (letter = '') => SHAPES.get(letter)?.forms === 4;
const joinsBefore = (letter = '') => (SHAPES.get(letter)?.forms ?? 0) > 1;

/**
 * An Arabic name as drawn letters from left to right, for map painters that neither join letters
 * nor know their direction.
 */
export function drawnArabic(name: string): string {
  const letters = Array.from(name);
  const drawn: string[] = [];
  for (let index = 0; index < letters.length; index += 1) {
    const letter = letters[index] ?? '';
    const shape = SHAPES.get(letter);
    const afterJoin = joinsBefore(letter) && joinsNext(letters[index - 1]);
    const pair = letter === 'ل' ? AFTER_LAM[letters[index + 1] ?? ''] : undefined;
    if (pair) {
      drawn.push(String.fromCodePoint(pair + (afterJoin ? 1 : 0)));
      index += 1;
    } else if (shape) {
      const beforeJoin = joinsNext(letter) && joinsBefore(letters[index + 1]);
      const form = (beforeJoin ? 2 : 0) + (afterJoin ? 1 : 0);
      drawn.push(String.fromCodePoint(shape.first + form));
    } else {
      drawn.push(letter);
    }
  }
  // Numbers keep their own direction.
  return drawn
    .reverse()
    .join('')
    .replaceAll(/\d+/g, digits => Array.from(digits).reverse().join(''));
}

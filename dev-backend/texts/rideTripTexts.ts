import type {Texts} from './textTable';

export const rideTripTexts: Texts = {
  look_again: ['Look again', 'ابحث مجدداً'],
  matching: ['Matching', 'نبحث عن سائق'],
  return: ['Return', 'رجوع'],
};

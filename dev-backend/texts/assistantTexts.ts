import type {Texts} from './textTable';

export const assistantTexts: Texts = {
  VIEW_ALL: ['View All', 'عرض الكل'],
};

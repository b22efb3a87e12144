import type {Texts} from './textTable';

export const searchTexts: Texts = {
  Recent: ['Recent searches', 'عمليات البحث الأخيرة'],
};

import type {Texts} from './textTable';

export const startTexts: Texts = {
  OK: ['OK', 'حسناً'],
  CANCEL: ['Cancel', 'إلغاء'],
  SEE_ALL: ['See all', 'عرض الكل'],
};

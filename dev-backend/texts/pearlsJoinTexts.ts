import type {Texts} from './textTable';

export const pearlsJoinTexts: Texts = {
  citizenship: ['Citizenship', 'الجنسية'],
  next: ['Next', 'التالي'],
  pearl_preferences_title: [
    'Select at least one category to continue',
    'اختر فئة واحدة على الأقل للمتابعة',
  ],
};

import type {Texts} from './textTable';

export const assistantCommandTexts: Texts = {
  Are_you_sure_you_want_to_clear_cart: [
    'Everything in your baskets will be removed.',
    'ستتم إزالة كل ما في سلالك.',
  ],
};

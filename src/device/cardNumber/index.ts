import {number} from 'card-validator';

/** Whether these digits can still become a card's number, and the brand that they show. */
export function checkCardNumber(digits: string) {
  const {isPotentiallyValid, card} = number(digits);
  return {isPossible: isPotentiallyValid, brand: card?.type ?? ''};
}

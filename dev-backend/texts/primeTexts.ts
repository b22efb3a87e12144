import type {Texts} from './textTable';

/** The prime vertical and its chefs. */
export const primeTexts: Texts = {
  delivery_from: ['Delivery from', 'توصيل من'],
  the_most_exclusive_restaurants: ['the most exclusive restaurants', 'أرقى المطاعم وأكثرها تميّزاً'],
  goToRestaurant: ['Go to restaurant', 'اذهب إلى المطعم'],
};

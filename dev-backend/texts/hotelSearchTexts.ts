import type {Texts} from './textTable';

export const hotelSearchTexts: Texts = {
  fully_booked: ['Fully booked', 'محجوز بالكامل'],
};

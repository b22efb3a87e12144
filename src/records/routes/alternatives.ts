import {
  type AlternativeItem,
  type MissingProduct,
  orderSuggestions,
  placedSuggestions,
  verifiedSuggestions,
} from '@/records/alternatives';
import {route, sends} from '@/records/route';
import {needed, record} from '@/records/shape';

/** The back end reads the quantity under either name. */
export type ChosenAlternative = AlternativeItem & {quantity: number; Quantity: number};

type Choices = {
  order_id: number | string;
  selected_products: ChosenAlternative[];
  removed_products: MissingProduct[];
};

export const suggestionsGet = route({
  method: 'POST',
  path: 'customer/orders/suggestions',
  body: sends<{order_id: number | string}>(),
  reply: record({data: needed(orderSuggestions)}),
});

export const suggestionsVerify = route({
  method: 'POST',
  path: 'customer/orders/suggestions/verify',
  body: sends<Choices & {final_verify: true}>(),
  reply: record({data: needed(verifiedSuggestions)}),
});

export const suggestionsPlace = route({
  method: 'POST',
  path: 'customer/orders/suggestions/place',
  body: sends<Choices & {useWalletBalance: boolean}>(),
  reply: record({data: placedSuggestions}),
});

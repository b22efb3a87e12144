import {PlatformType} from '@/constants/enumerations';
import {isOn} from '@/utils/isOn';

// These also read cart lines and the assistant's loose records, whose numbers may be texts.
type Loose = number | string | null;
type Stocked = {use_stock_system?: unknown; current_stock?: Loose; soldout?: unknown};

export const productId = <Id>(product: {id?: Id | null; product_id?: Id | null}) =>
  product.id ?? product.product_id ?? undefined;

export const hasOptions = (product: {has_options?: unknown}) => isOn(product.has_options);

/** It cannot be added unseen: it has options, or no price of its own that can be read. */
export const needsChoice = (product: {has_options?: unknown; product_price?: Loose}) =>
  hasOptions(product) || !(Number(product.product_price) > 0);

/** Suggestions and past orders may leave it out, which does not say that nothing is left. */
export const currentStock = (product: Stocked) => Number(product.current_stock ?? Infinity);

export const countsStock = (product: Stocked) => isOn(product.use_stock_system);

/** Kitchens and charities have no shelves: the product page ignores a stock that they send. */
export const verticalCountsStock = (platformId?: number) =>
  platformId !== PlatformType.RESTAURANT && platformId !== PlatformType.CHARITY;

/** The stock has no unit beyond the `held` ones. */
export const isStockExhausted = (product: Stocked, held = 0) =>
  countsStock(product) && currentStock(product) <= held;

export const isSoldOut = (product: Stocked) => isOn(product.soldout) || isStockExhausted(product);

/** The most units that one customer may order; nothing without a limit. */
export const offerLimit = (product: {per_customer_limit?: Loose}) =>
  Number(product.per_customer_limit) || undefined;

export const isAtOfferLimit = (quantity: number, limit?: Loose) =>
  Number(limit) > 0 && quantity >= Number(limit);

import {chunks} from '@/utils/chunks';

/** Products in rows of two. */
export const buildProductRows = <Item>(products: readonly Item[] = []) =>
  chunks(products, 2).map((items, position) => ({key: `row-${position}`, items}));

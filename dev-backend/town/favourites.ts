import type {Asked} from '@dev-backend/asked';
import {recordsOf} from '@dev-backend/world';

type Favourites = {vendors: number[]; products: number[]};

/** By customer, in the order in which they were added. */
export const favouritesIn = recordsOf('favourites', (): Record<number, Favourites> => ({
  102: {
    vendors: [1001, 1006, 1017, 2003, 5001, 11203],
    products: [1001002, 1012001, 5001007, 3002004, 11203003],
  },
}));

export function favouritesOf({world, account}: Asked): Favourites {
  return (account && favouritesIn(world)[account.id]) ?? {vendors: [], products: []};
}

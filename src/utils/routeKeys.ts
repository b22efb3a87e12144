/** Keys of a route's params that the navigation library obeys. */
const OBEYED = new Set(['screen', 'params', 'state', 'initial', 'path', 'pop', 'merge']);

/** A record from outside as params: none of its fields may steer the navigation. */
export const withoutRouteKeys = (record: object): Record<string, unknown> =>
  Object.fromEntries(Object.entries(record).filter(([key]) => !OBEYED.has(key)));

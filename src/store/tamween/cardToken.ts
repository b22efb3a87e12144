import type {TamweenCardLogin} from '@/records/tamween';

type WithCard = {tamween?: {user: TamweenCardLogin | null}};

/**
 * What the requests of a ration card's order carry besides the customer's own token, and no other
 * request. Read without the partition's file, so that a checkout does not load it.
 */
export const cardHeader = (state: object) => ({
  'tamween-authorization': (state as WithCard).tamween?.user?.token ?? '',
});

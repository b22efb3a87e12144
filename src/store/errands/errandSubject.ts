import type {Id} from '@/records/shape';

/** How a payment for a request, and what is chosen for it, name what they are about. */
export const errandSubject = (order_id: Id) => `errand ${order_id}`;

import {isRecord} from '@/records/shape';

const TYPES = ['order_again', 'reorder'];

/** The past orders in whatever a tool has sent. */
export function normalizeOrderAgainList(value: unknown): unknown[] {
  if (Array.isArray(value)) {
    return value;
  }
  const found = isRecord(value) ? (value.order_again ?? value.orders ?? value.reorders) : undefined;
  return Array.isArray(found) ? found : [];
}

const patch = (type: string | undefined, fields: () => object) =>
  TYPES.includes(type ?? '') ? fields() : null;

export const extraComponentDataPatch = (type: string | undefined, data: unknown, status?: string) =>
  patch(type, () => ({
    order_again: normalizeOrderAgainList(data),
    order_again_title: isRecord(data) ? (data.title ?? data.Title ?? null) : null,
    hasOrderAgainComponent: false,
    ...(status && {status}),
  }));

/** The card is announced, and its orders are on their way. */
export const extraComponentPlaceholderPatch = (type: string | undefined) =>
  patch(type, () => ({order_again: [], hasOrderAgainComponent: true}));

/** For a title that comes beside its orders. No screen uses it. */
export const extraComponentWebRTCPatch = (
  type: string | undefined,
  data: unknown,
  title: string | null,
) =>
  patch(type, () => ({
    order_again: normalizeOrderAgainList(data),
    order_again_title: title,
    hasOrderAgainComponent: false,
  }));

import {boolean, number, type Read, record, text} from './shape';

/** The customer's running challenge. */
export const giftInfo = record({
  /** An order of at least this amount is one step. */
  minimum_order_value: number,
  include_takeaway: boolean,
  alerts: record({
    /** "###" stands for the amount. */
    cart_progress: record({description: text, description_completed: text, image: text}),
  }),
});
export type GiftInfo = Read<typeof giftInfo>;

import {shownText} from './common';
import {boolean, list, needed, number, orElse, type Read, record, text} from './shape';

export const voucherEntry = record({
  type: text,
  title: shownText,
  message: shownText,
  display_details: shownText,
  isEnabled: boolean,
  iconName: text,
  /** Where it can be used. That page gets the whole entry as its parameters. */
  navigateTo: record({screen: needed(text), stack: text}),
  platform_id: number,
  code: text,
  source: text,
});
export type VoucherEntry = Read<typeof voucherEntry>;

const entries = orElse(list(voucherEntry), []);

export const voucherLists = record({active: entries, used: entries, expired: entries});
export type VoucherLists = Read<typeof voucherLists>;

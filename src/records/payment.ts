import {shownText} from './common';
import {boolean, list, needed, number, orElse, type Read, record, text} from './shape';

export const savedCard = record({
  id: needed(number),
  /** Masked but for its last four digits. */
  card_number: shownText,
  /** "001" is Visa, "002" Mastercard. */
  card_type: text,
  customer_name: shownText,
  token_version: orElse(number, 1),
  /** Of a vault card: 527 is 05/27. */
  expiry: number,
  /** Of an older card: "05-2027". */
  card_expiry_date: text,
  dibsy_token: text,
});
export type SavedCard = Read<typeof savedCard>;

/** `data` holds the older cards, which have to be entered again; `data2` those of the vault. */
export const savedCards = record({
  data: orElse(list(savedCard), []),
  data2: orElse(list(savedCard), []),
});
export type SavedCards = Read<typeof savedCards>;

/** What every checkout is told about older cards and about the safety of the vault. */
export const cardNotice = record({
  ZiredUrudirCardStatus: boolean,
  ZiredUrudirCard: record({
    ZiredUrudirCardTitle: shownText,
    ZiredUrudirCardMessage: shownText,
    ZiredUrudirCardButton: shownText,
  }),
  dibsy_security_title: text,
  dibsy_security_sub_title: text,
  dibsy_security_description: text,
});
export type CardNotice = Read<typeof cardNotice>;

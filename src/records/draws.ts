import {shownText, terms} from './common';
import {list, number, orElse, type Read, record, text} from './shape';

const draw = record({
  /** "weekly" or "monthly". */
  type: text,
  prizeVariant: text,
  title: text,
  nextDrawDate: text,
  drawDate: text,
  ticketsCount: number,
  icon: text,
  prizeLabel: text,
  bg_image: text,
  background_image: text,
  bgImage: text,
});
export type Draw = Read<typeof draw>;

const phase = record({startDate: text, endDate: text});
export type DrawPhase = Read<typeof phase>;

const winner = record({title: shownText, subtitle: shownText});
export type Winner = Read<typeof winner>;
const winners = orElse(list(winner), []);

const rules = record({
  title: shownText,
  description: shownText,
  list: orElse(
    list(record({id: text, title: shownText, subtitle: text, description: text, winners})),
    [],
  ),
});
export type DrawRules = Read<typeof rules>;

const pastDraw = record({
  type: shownText,
  prize: shownText,
  date: shownText,
  winner: shownText,
  winners,
});
export type PastDraw = Read<typeof pastDraw>;

export const drawInfo = record({
  widget_title: text,
  no_tickets_widget: record({title: text, image: text}),
  info: record({
    draws: list(draw),
    count: number,
    weekly_count: number,
    monthly_count: number,
    final_count: number,
    termsUrl: text,
    terms_and_conditions: terms,
  }),
  terms_and_conditions: terms,
  phase,
  rules,
  history: record({title: text, list: orElse(list(pastDraw), [])}),
  /** The vendors whose orders earn tickets. */
  target: record({platform_id: number, filter_id: number, category_slug: text}),
});
export type DrawInfo = Read<typeof drawInfo>;

import type {DrawInfo} from '@/records/draws';

export type Stat = {count: number; icon?: string};

/** One for each draw; older answers only count the week's and the month's tickets. */
export function ticketStats({info = {}}: DrawInfo): Stat[] {
  if (info.draws?.length) {
    return info.draws.map(({ticketsCount = 0, icon}) => ({count: ticketsCount, icon}));
  }
  return [info.weekly_count, info.monthly_count ?? info.final_count].flatMap(count =>
    count === undefined ? [] : {count},
  );
}

export const hasTickets = (draw: DrawInfo) =>
  (draw.info?.count ?? 0) > 0 || ticketStats(draw).some(({count}) => count > 0);

export const withPlainSpaces = (text = '') => text.replace(/[\u00a0\u202f\u2007]/g, ' ');

/** At most two lines; an amount of money begins the second. */
export function getStartTitleLines(title?: string): string[] {
  const text = withPlainSpaces(title).trim();
  if (/[\r\n]/.test(text)) {
    return text.split(/\s*[\r\n]\s*/).slice(0, 2);
  }
  const words = text.split(/\s+/);
  const money = words.findIndex((word, index) => index > 0 && /^QA?R/i.test(word));
  const cut = money > 0 ? money : Math.ceil(words.length / 2);
  return [words.slice(0, cut).join(' '), words.slice(cut).join(' ')].filter(Boolean);
}

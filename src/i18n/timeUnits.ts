import {isRTL} from '@/device/direction';

type Text = (key: string, english: string) => string;

/** Arabic has the plural after 3 to 10 only: "3 أيام", but "13 يوم". */
export const takesPlural = (count: number) =>
  isRTL() ? count % 100 >= 3 && count % 100 <= 10 : count !== 1;

type Unit = 'day' | 'hour' | 'minute' | 'ticket' | 'event';

/** "1 Item", "3 Items". Only Arabic has a word for two, which needs no figure. */
export const counted = (count: number, words: {one: string; two: string; many: string}) =>
  (count === 2 && words.two) || `${count} ${takesPlural(count) ? words.many : words.one}`;

/** "1 day", "13 days". The operator's table has a singular and a plural key for each unit. */
export const countOf = (count: number, unit: Unit, text: Text) =>
  counted(count, {
    one: text(unit, unit),
    two: text(`two_${unit}s`, ''),
    many: text(`${unit}s`, `${unit}s`),
  });

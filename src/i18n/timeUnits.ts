import {isRTL} from '@/device/direction';

type Text = (key: string, english: string) => string;

/** Arabic has the plural after 3 to 10 only: "3 أيام", but "13 يوم". */
export const takesPlural = (count: number) =>
  isRTL() ? count % 100 >= 3 && count % 100 <= 10 : count !== 1;

type Unit = 'day' | 'hour' | 'minute' | 'ticket' | 'event';

/** "1 day", "13 days". The operator's table has a singular and a plural key for each unit. */
export function countOf(count: number, unit: Unit, text: Text): string {
  const word = takesPlural(count) ? `${unit}s` : unit;
  return `${count} ${text(word, word)}`;
}

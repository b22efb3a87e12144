import {amountMissing, cents} from '@/utils/price/cents';

type Words = {description: string; description_completed: string};

/** What a total still lacks, in the place of "###"; or that it has reached the limit. */
export function progressText(total: number, limit: number, words: Words): string {
  const missing = amountMissing(total, limit);
  return missing > 0
    ? words.description.replace('###', String(missing))
    : words.description_completed;
}

/** Every `limit` of the total is one entry to the draw. */
export function drawProgress(total: number, limit: number) {
  const [held, step] = [cents(total), cents(limit)];
  const rest = held % step;
  return {entries: Math.floor(held / step), missing: (step - rest) / 100, share: rest / step};
}

import {arcPath, type Circle} from '../base/arc';

/** How much of the arc each segment covers, measured back from its head. */
export const SEGMENT_SHARES = Array.from(
  {length: 16},
  (_, index) => Math.round(Math.sqrt((index + 1) / 16) * 1000) / 1000,
);

const LONGEST_ARC = 0.75;

/** One segment's path while `progress` runs from 0 to 1: the head runs out, then the tail follows. */
export function spinnerPath(progress: number, share: number, circle: Circle): string {
  'worklet';
  const isGrowing = progress < 0.5;
  const time = isGrowing ? progress * 2 : (progress - 0.5) * 2;
  const travelled = LONGEST_ARC * time * time * (3 - 2 * time);
  const tail = isGrowing ? 0 : travelled;
  const head = isGrowing ? travelled : LONGEST_ARC;
  const start = tail + (1 - share) * (head - tail);
  return head - start < 0.005 ? 'M 0 0' : arcPath(circle, start, head);
}

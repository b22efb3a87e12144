import type {Asked} from '@dev-backend/asked';
import {recordsOf} from '@dev-backend/world';

const storyViewsIn = recordsOf('storyViews', (): Record<string, number[]> => ({}));

/** The ids of the vendor stories that this customer, or the guest, has watched. */
export const storiesViewedBy = ({world, account}: Pick<Asked, 'world' | 'account'>) =>
  (storyViewsIn(world)[account?.id ?? 'guest'] ??= []);

const MOST_STORIES = 10;
export const storyIdOf = (vendorId: number, number: number) => vendorId * MOST_STORIES + number;
export const vendorOfStory = (storyId: number) => Math.floor(storyId / MOST_STORIES);

import type {OpenStories} from './types';

let open: OpenStories | null = null;
const views = new Set<() => void>();

/** The stories that are open. A view of the app draws them over all screens. */
export const storyReader = {
  current: () => open,
  show: (stories: OpenStories | null) => {
    open = stories;
    views.forEach(draw => draw());
  },
  subscribe: (draw: () => void): (() => void) => {
    views.add(draw);
    return () => views.delete(draw);
  },
};

import type {Story, StoryPage} from '@/records/outside';

export type StoryLink = {data?: {url?: string; isDeeplink?: boolean}};

/** An answer that the customer gave inside a story. */
export type StoryWidgetEvent = {
  id?: number | string;
  feed?: string;
  name?: string;
  data?: unknown;
};

export type StoryEvents = {
  storyWidgetEvent: (event: StoryWidgetEvent) => void;
  storyReaderWillShow: () => void;
};

/** Buttons beside a story. The app's own reader has none of them. */
export type Appearance = Record<
  'hasLike' | 'hasLikeButton' | 'hasDislikeButton' | 'hasFavorites' | 'hasShare',
  false
>;

/** What the reader draws, and how it tells what the customer does. */
export type OpenStories = {
  stories: Story[];
  onClose: () => void;
  onLink: (url: string) => void;
  onAnswer: (story: Story, widget: NonNullable<StoryPage['widget']>, index: number) => void;
};

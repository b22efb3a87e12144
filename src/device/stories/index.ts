import axios from 'axios';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {type Story, story} from '@/records/outside';
import {list} from '@/records/shape';

import {storyReader} from './reader';
import type {Appearance, StoryEvents, StoryLink} from './types';

type ManagerOptions = {apiKey: string; userId: string; language: string; isMuted: true};

export type StoryManager = ReturnType<typeof createStoryManager>;

/** Fetches stories and shows them in the app's own reader. */
export function createStoryManager({apiKey, userId, language}: ManagerOptions) {
  const handlers: Partial<StoryEvents> = {};
  let user = userId;
  let onLink: (link: StoryLink) => void = () => {};

  async function ask(path: string, more?: Record<string, unknown>): Promise<unknown> {
    const params = {key: apiKey, user_id: user, lang: language, ...more};
    return (await axios.get<unknown>(`${SERVICE_HOSTS.outside}stories/${path}`, {params})).data;
  }

  function read(stories: Story[]) {
    handlers.storyReaderWillShow?.();
    storyReader.show({
      stories,
      onClose: () => storyReader.show(null),
      onLink: url => onLink({data: {url}}),
      onAnswer: ({id}, {name, options}, index) =>
        handlers.storyWidgetEvent?.({
          id,
          name,
          data: {selectedIndex: index, text: options[index]},
        }),
    });
  }

  return {
    setUserId(id: string) {
      user = id;
    },
    setLinkHandler(handler: typeof onLink) {
      onLink = handler;
    },
    on<Name extends keyof StoryEvents>(name: Name, handler: StoryEvents[Name]) {
      handlers[name] = handler;
    },
    /** Ends when the story has loaded, and fails when it has not. */
    async showStory(id: string, _appearance: Appearance) {
      const found = story.read(await ask(encodeURIComponent(id)));
      if (!found) {
        throw new Error('The story cannot be read');
      }
      read([found]);
    },
    /** The stories for a new customer, if there are any. */
    async showOnboardingStories(_appearance: Appearance, request: {feed: string; limit: number}) {
      const stories = list(story).read(await ask('', request)) ?? [];
      if (stories.length > 0) {
        read(stories);
      }
    },
    async closeStoryReader() {
      storyReader.show(null);
    },
  };
}
